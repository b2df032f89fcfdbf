import { actions } from '@/state/domains';
import { remember } from '@/state/products/remember';
import { useAppDispatch, useAppSelector } from '@/state/store';

/** Whether the video of a lesson was seen to its end on this device, and the way to say that it was. */
export function useWatched(idlesson: number | undefined) {
  const dispatch = useAppDispatch();
  const isWatched = useAppSelector(
    (state) => idlesson !== undefined && state.products.data.videos.includes(idlesson),
  );
  function watched() {
    if (idlesson === undefined) return;
    dispatch(actions.products.seeVideo({ id: idlesson }));
    void remember('seenvideos', idlesson);
  }
  return { isWatched, watched };
}
