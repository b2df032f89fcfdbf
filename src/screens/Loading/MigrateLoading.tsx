import { LoadingPage } from '@/components/layout/LoadingPage';

/** For migrations of older data that take time. None does, so nothing opens this page. */
export function MigrateLoading() {
  return <LoadingPage />;
}
