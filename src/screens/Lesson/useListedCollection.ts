import { useCollection } from '@/database/useRows';
import { useOnFocus } from '@/navigation/useOnFocus';
import { actions } from '@/state/domains';
import { useAppDispatch } from '@/state/store';

/**
 * A collection as the catalogue holds it. One that Home or a message has announced may be newer than
 * that, and so may its reviews: then the catalogue is asked for.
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
