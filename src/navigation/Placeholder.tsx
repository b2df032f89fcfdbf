import { useRoute } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { Text } from '@/components/common/Text';
import { Tour } from '@/components/Tour/Tour';
import { NoticePage } from './NoticePage';

/** Not among the texts: it goes before the app reaches a member. */
export const STILL_TO_COME = 'This screen is still to come';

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
  const { name, params } = useRoute();
  return (
    <>
      <NoticePage title={STILL_TO_COME}>
        <Text style={styles.detail}>{name}</Text>
        {params && <Text style={styles.detail}>{summary(params)}</Text>}
      </NoticePage>
      <Tour />
    </>
  );
}

const styles = StyleSheet.create({ detail: { textAlign: 'center' } });
