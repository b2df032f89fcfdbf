import { Component, type ReactNode } from 'react';
import { Button } from '@/components/common/Button';
import { useTexts } from '@/localization/useTexts';
import { recordError } from '@/services/crashReports';
import { NoticePage } from './NoticePage';

function Failed({ onRetry }: { onRetry: () => void }) {
  const { t } = useTexts();
  return (
    <NoticePage isAlert title={t('common_error')}>
      <Button label={t('common_retry')} onPress={onRetry} />
    </NoticePage>
  );
}

interface ScreenBoundaryProps {
  children: ReactNode;
}

/** Keeps a screen's failure to itself, and shows a way on. */
export class ScreenBoundary extends Component<ScreenBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    recordError(error);
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return <Failed onRetry={() => this.setState({ hasFailed: false })} />;
  }
}
