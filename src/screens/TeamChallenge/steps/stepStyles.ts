import { StyleSheet } from 'react-native';
import { fonts } from '@/theme/theme';

export const stepStyles = StyleSheet.create({
  /** Introduction at the top of a step. */
  lead: {
    fontFamily: fonts.gilroy.light,
    fontSize: 15,
    lineHeight: 20,
    marginBottom: 18,
    textAlign: 'center',
  },
});
