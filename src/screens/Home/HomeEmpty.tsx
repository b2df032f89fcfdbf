import { StyleSheet } from 'react-native';
import { EmptyState } from '@/components/common/EmptyState';
import { FailureState } from '@/components/common/FailureState';
import { useTexts } from '@/localization/useTexts';
import type { Failed } from '@/state/framework/operation';
import { pictures } from '@/theme/pictures';

type HomeEmptyProps = {
  /** Whether the server has sent a feed at all. */
  isKnown: boolean;
  fault: Failed | undefined;
  onRetry: () => void;
};

/** Shown if there are no blocks. */
export function HomeEmpty({ isKnown, fault, onRetry }: HomeEmptyProps) {
  const { t } = useTexts();
  if (!isKnown) {
    return <FailureState fault={fault} onRetry={onRetry} style={styles.page} />;
  }
  return (
    <EmptyState
      picture={pictures.wheel_lesson}
      title={t('home_welcome')}
      text={t('onboarding_bubbles_home_description')}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({ page: { paddingTop: 80 } });
