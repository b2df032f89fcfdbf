import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/common/Button';
import { Title } from '@/components/common/Title';
import { useTexts } from '@/localization/useTexts';
import { recordError } from '@/services/crashReports';
import { colors } from '@/theme/theme';
import { back, navigationRef } from './navigate';

function Failed({ onRetry }: { onRetry: () => void }) {
  const { t } = useTexts();
  return (
    <View style={styles.page} role="alert">
      <Title label={t('common_error')} />
      <Button label={t('common_retry')} onPress={onRetry} />
      {navigationRef.canGoBack() && (
        <Button kind="secondary" label={t('common_back')} onPress={() => back()} />
      )}
    </View>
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

const styles = StyleSheet.create({
  page: {
    alignItems: 'center',
    backgroundColor: colors.white,
    flex: 1,
    gap: 16,
    justifyContent: 'center',
    padding: 30,
  },
});
