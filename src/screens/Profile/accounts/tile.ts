import { StyleSheet } from 'react-native';
import { shades } from '@/components/common/shades';
import { colors } from '@/theme/theme';

/** What the tiles of the linked accounts have in common. */
export const tile = StyleSheet.create({
  frame: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: 10,
    boxShadow: shades.cardShadow,
    flexDirection: 'row',
    gap: 8,
    height: 64,
    paddingHorizontal: 10,
  },
  /** No wider than it takes, so that the next tile is seen. */
  words: { maxWidth: 110 },
  /** Half see-through, while its words stay readable. */
  faded: { backgroundColor: shades.milk },
});
