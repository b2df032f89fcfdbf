import { useNotice } from '@/components/common/useNotice';
import { faultText } from '@/localization/failureText';
import { actions } from '@/state/domains';
import { useAppDispatch } from '@/state/store';

/**
 * Removes lessons from the member's list, or tells the member that it failed. The rows change with
 * the launch and feed answers that follow.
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
