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
  /** Keeps the tile narrow, so that the next one is visible. */
  words: { maxWidth: 110 },
  /** Looks half transparent, but keeps the text readable. */
  faded: { backgroundColor: shades.milk },
});
