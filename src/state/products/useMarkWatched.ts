import { actions } from '@/state/domains';
import { remember } from '@/state/products/remember';
import { useAppDispatch } from '@/state/store';

/** Notes on this device that the video of a lesson was seen to its end. */
export function useMarkWatched(idlesson: number | undefined) {
  const dispatch = useAppDispatch();
  return () => {
    if (idlesson === undefined) return;
    dispatch(actions.products.seeVideo({ id: idlesson }));
    void remember('seenvideos', idlesson);
  };
}
