import { useCollection } from '@/database/useRows';
import { useOnFocus } from '@/navigation/useOnFocus';
import { actions } from '@/state/domains';
import { useAppDispatch } from '@/state/store';

/**
 * A collection as the catalogue holds it. One that Home or a message has announced may be newer than
 * that: then the catalogue is asked for.
 */
export function useListedCollection(id: number | undefined) {
  const dispatch = useAppDispatch();
  const collection = useCollection(id);
  const isMissing = id !== undefined && collection === null;
  useOnFocus(() => {
    if (isMissing) void dispatch(actions.products.getCategories());
  }, isMissing);
  return collection ?? undefined;
}
