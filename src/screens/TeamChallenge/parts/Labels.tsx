/*
 * Shows strings as wrapping tags in the selection colour of the challenge look, with a text colour
 * adapted to that background. Each label is also its key, so the same label must not occur twice
 * in one list.
 */
import { StyleSheet, View } from 'react-native';
import { legible } from '@/components/common/legible';
import { Tag } from '@/components/common/Tag';
import { colors } from '@/theme/theme';
import { useChallengeLook } from '../frame/useChallengeLook';

/** Tags that name the scope of a challenge. */
export function Labels({ labels }: { labels: readonly string[] }) {
  const { selection } = useChallengeLook();
  return (
    <View style={styles.tags}>
      {labels.map((label) => (
        <Tag
          key={label}
          label={label}
          wraps
          color={legible(colors.profil, selection, 4.5)}
          backgroundColor={selection}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
