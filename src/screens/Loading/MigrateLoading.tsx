import { LoadingPage } from '@/components/layout/LoadingPage';

/** For the time that a former version's data would take to move. None does, so nothing opens it. */
export function MigrateLoading() {
  return <LoadingPage />;
}
