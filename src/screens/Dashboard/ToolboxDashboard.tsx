import { FailureState } from '@/components/common/FailureState';
import { AppLayout } from '@/components/layout/AppLayout';
import { back } from '@/navigation/navigate';
import { DashboardHeader } from './DashboardHeader';
import { DashboardSkeleton } from './DashboardSkeleton';
import { ShopPage } from './ShopPage';
import { useDashboard } from './useDashboard';

/** How a manager's shop is doing, and everybody in its team. */
export default function ToolboxDashboard() {
  const dashboard = useDashboard();
  const { stats, fault, load, isLoading } = dashboard;
  return (
    <AppLayout isEdgeToEdge onClose={() => back()}>
      {stats ? (
        <ShopPage stats={stats} dashboard={dashboard} />
      ) : (
        <>
          <DashboardHeader since={null} />
          {fault ? (
            <FailureState
              fault={fault}
              refusal="common_no_access"
              onRetry={load}
              isTrying={isLoading}
            />
          ) : (
            <DashboardSkeleton />
          )}
        </>
      )}
    </AppLayout>
  );
}
