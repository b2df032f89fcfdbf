import { Component, type ReactNode } from 'react';
import { recordError } from '@/services/crashReports';
import { FailedPage } from './FailedPage';

interface ScreenBoundaryProps {
  children: ReactNode;
}

/** Catches the errors of one screen, and offers a retry. */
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
    return <FailedPage onRetry={() => this.setState({ hasFailed: false })} />;
  }
}
