import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/common/Button';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { Tour } from '@/components/organisms/Onboarding/Tour';
import { useTexts } from '@/localization/useTexts';
import { colors } from '@/theme/theme';
import { back, navigationRef } from './navigate';

/** Not among the texts: it goes before the app reaches a member. */
const STILL_TO_COME = 'This screen is still to come';

/** Names and ids, not whole records: enough to see what a tap has handed over. */
function summary(params: object): string {
  const entries = Object.entries(params).map(([name, value]) => {
    const { id, title, name: label } = Object(value) as Record<string, unknown>;
    return `${name}: ${typeof value === 'object' ? (title ?? label ?? id ?? '…') : String(value)}`;
  });
  return entries.join('\n');
}

/** Stands in for a screen that is still to come, and says so. */
export function Placeholder() {
  const { t } = useTexts();
  const { name, params } = useRoute();
  return (
    <View style={styles.page}>
      <Title label={STILL_TO_COME} />
      <Text style={styles.detail}>{name}</Text>
      {params && <Text style={styles.detail}>{summary(params)}</Text>}
      {navigationRef.canGoBack() && <Button label={t('common_back')} onPress={() => back()} />}
      <Tour />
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
  detail: { textAlign: 'center' },
});
