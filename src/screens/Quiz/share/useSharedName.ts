import { useCollection } from '@/database/useRows';
import { useLesson } from '@/state/products/useProduct';
import type { Shared } from './useSharing';

/** What a lesson or a collection is called, as far as the device knows it. */
export function useSharedName(shared: Shared): { name?: string; brandName?: string } {
  const lesson = useLesson('idlesson' in shared ? shared.idlesson : undefined);
  const collection = useCollection('idcollection' in shared ? shared.idcollection : undefined);
  if ('idlesson' in shared) return { name: lesson?.name, brandName: lesson?.brand?.name };
  return { name: collection?.title };
}
