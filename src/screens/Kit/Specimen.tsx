import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/common/Text';
import { colors, fonts } from '@/theme/theme';

type SpecimenProps = { name: string; children: ReactNode; dark?: boolean };

/** A component in one or several states under its name; on the sign-in colour when `dark`. */
export function Specimen({ name, children, dark = false }: SpecimenProps) {
  return (
    <View style={[styles.specimen, dark && styles.dark]}>
      <Text style={[styles.name, dark && styles.nameOnDark]}>{name}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  specimen: { gap: 15, padding: 20 },
  dark: { backgroundColor: colors.challenge },
  name: { color: colors.grey, fontFamily: fonts.gilroy.bold, fontSize: 13 },
  nameOnDark: { color: colors.white },
});
