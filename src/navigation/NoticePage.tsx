import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/common/Button';
import { Title } from '@/components/common/Title';
import { useTexts } from '@/localization/useTexts';
import { colors } from '@/theme/theme';
import { back, navigationRef } from './navigate';

type NoticePageProps = { title: string; isAlert?: boolean; children?: ReactNode };

/** Stands where a screen cannot: says why, and leads back. */
export function NoticePage({ title, isAlert = false, children }: NoticePageProps) {
  const { t } = useTexts();
  return (
    <View style={styles.page} role={isAlert ? 'alert' : undefined}>
      <Title label={title} />
      {children}
      {navigationRef.canGoBack() && (
        <Button kind="secondary" label={t('common_back')} onPress={() => back()} />
      )}
    </View>
  );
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
