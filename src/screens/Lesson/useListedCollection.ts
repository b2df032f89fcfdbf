import { useCollection } from '@/database/useRows';
import { useOnFocus } from '@/navigation/useOnFocus';
import { actions } from '@/state/domains';
import { useAppDispatch } from '@/state/store';

/**
 * A collection from the stored catalogue, which is refreshed if it lacks the collection or has
 * another number of `reviews`.
 */
export function useListedCollection(id: number | undefined, reviews?: number) {
  const dispatch = useAppDispatch();
  const collection = useCollection(id);
  const isMissing = id !== undefined && collection === null;
  const listed = collection?.collections_comments ?? 0;
  const isBehind = Boolean(collection) && reviews !== undefined && reviews !== listed;
  useOnFocus(() => {
    if (isMissing || isBehind) void dispatch(actions.products.getCategories());
  }, `${isMissing} ${isBehind}`);
  return collection ?? undefined;
}
