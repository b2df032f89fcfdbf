import { useCollection } from '@/database/useRows';
import { useLesson } from '@/state/products/useProduct';
import type { Shared } from './useSharing';

/** What a lesson or a collection is called, as far as the device knows it. */
export function useSharedName(shared: Shared): { name?: string; brandName?: string } {
  const isCollection = 'idcollection' in shared;
  const lesson = useLesson(isCollection ? undefined : shared.idlesson);
  const collection = useCollection(isCollection ? shared.idcollection : undefined);
  if (isCollection) return { name: collection?.title };
  return { name: lesson?.name, brandName: lesson?.brand?.name };
}
