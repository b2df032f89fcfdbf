import { StyleSheet } from 'react-native';
import { colors } from '@/theme/theme';

const HALF_WHITE = 'rgba(255, 255, 255, 0.5)';

/** What the tiles of the linked accounts have in common. */
export const tile = StyleSheet.create({
  frame: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: 10,
    flexDirection: 'row',
    gap: 8,
    height: 64,
    paddingHorizontal: 10,
  },
  /** No wider than it takes, so that the next tile is seen. */
  words: { maxWidth: 110 },
  /** Half see-through, while its words stay readable. */
  faded: { backgroundColor: HALF_WHITE },
});
