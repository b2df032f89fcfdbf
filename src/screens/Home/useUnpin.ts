import { actions } from '@/state/domains';
import { useAppDispatch } from '@/state/store';

/**
 * Takes a lesson off the member's list, and resolves once the server has answered. The rows follow
 * with the answers of the launch and the feed. Several lessons may go at once, unlike with
 * `useRequest`.
 */
export function useUnpin() {
  const dispatch = useAppDispatch();
  return async (idlesson: number) => {
    const { status } = await dispatch(actions.products.deleteLessonsTodos({ idlesson }));
    if (status !== 'answered') return;
    dispatch(actions.auth.launch({ clean_lastUpdate: true }));
    dispatch(actions.feeds.getFeeds());
  };
}
