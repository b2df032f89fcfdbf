import { useNotice } from '@/components/common/useNotice';
import { faultText } from '@/localization/failureText';
import { actions } from '@/state/domains';
import { useAppDispatch } from '@/state/store';

/**
 * Takes lessons off the member's list, and resolves once the server has answered. The rows follow
 * with the answers of the launch and the feed; a lesson that could not go stays, and the member is
 * told.
 */
export function useUnpin() {
  const dispatch = useAppDispatch();
  const notice = useNotice();
  return async (...idlessons: readonly number[]) => {
    const endings = await Promise.all(
      idlessons.map((idlesson) => dispatch(actions.products.deleteLessonsTodos({ idlesson }))),
    );
    const fault = endings.find(
      (ending) => ending.status === 'refused' || ending.status === 'failed',
    );
    if (fault) notice(faultText(fault));
  };
}
