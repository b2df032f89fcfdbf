import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { fonts } from '@/theme/theme';
import { Image } from './Image';
import { Text } from './Text';

type RoundedTextIconProps = {
  children: ReactNode;
  size: number;
  backgroundColor?: string;
  color?: string;
  fontSize?: number;
  source: number;
};

/** A value and its picture in a disc. */
export function RoundedTextIcon({ children, size, source, ...props }: RoundedTextIconProps) {
  const { backgroundColor, color, fontSize } = props;
  const disc = { backgroundColor, borderRadius: size, height: size, width: size };
  return (
    <View style={[styles.disc, disc]}>
      <Text oneLine style={[styles.text, { color, fontSize }]}>
        {children}
      </Text>
      <Image source={source} contentFit="contain" style={{ height: size / 2, width: size / 3 }} />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', flexDirection: 'row', justifyContent: 'center' },
  text: { flexShrink: 1, fontFamily: fonts.montserrat },
});
