import { StyleSheet } from 'react-native';

/** The card at the top of a profile leaves the company's colour at its sides. */
export const head = StyleSheet.create({
  card: { alignSelf: 'center', maxWidth: 400, minWidth: 260, width: '67%' },
});
