import { StyleSheet } from 'react-native';
import { colors } from '@/theme/theme';

const HALF_WHITE = 'rgba(255, 255, 255, 0.5)';

/** What the tiles of the linked accounts have in common. */
export const tile = StyleSheet.create({
  frame: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: 10,
    height: 139,
    paddingHorizontal: 6,
    paddingTop: 12,
    width: 104,
  },
  /** Half see-through, while its words stay readable. */
  faded: { backgroundColor: HALF_WHITE },
});
