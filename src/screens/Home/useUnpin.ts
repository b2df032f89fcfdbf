import { useNotice } from '@/components/common/useNotice';
import { faultText } from '@/localization/failureText';
import { actions } from '@/state/domains';
import { useAppDispatch } from '@/state/store';

/**
 * Takes a lesson off the member's list, and resolves once the server has answered. The rows follow
 * with the answers of the launch and the feed; a lesson that could not go stays, and the member is
 * told. Several lessons may go at once, unlike with `useRequest`.
 */
export function useUnpin() {
  const dispatch = useAppDispatch();
  const notice = useNotice();
  return async (idlesson: number) => {
    const ending = await dispatch(actions.products.deleteLessonsTodos({ idlesson }));
    if (ending.status === 'refused' || ending.status === 'failed') notice(faultText(ending));
  };
}
