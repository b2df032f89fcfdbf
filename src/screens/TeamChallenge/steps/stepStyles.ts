import { StyleSheet } from 'react-native';
import { fonts } from '@/theme/theme';

/** How the steps speak. */
export const stepStyles = StyleSheet.create({
  /** What a step is about, at its top. */
  lead: {
    fontFamily: fonts.gilroy.light,
    fontSize: 15,
    lineHeight: 20,
    marginBottom: 18,
    textAlign: 'center',
  },
});
