import { createContext, type ReactNode, useContext } from 'react';
import { Text as NativeText, type TextProps as NativeTextProps, StyleSheet } from 'react-native';
import { colors, fonts } from '@/theme/theme';
import { linkProps } from './text/linkProps';
import { useFitting } from './text/useFitting';
import { weightOf } from './text/weightOf';

type TextProps = Omit<NativeTextProps, 'adjustsFontSizeToFit' | 'onPress'> & {
  children?: ReactNode;
  oneLine?: boolean;
  /** A text with a line limit shrinks a little to fit it. `false`: it keeps its size and is cut. */
  fit?: boolean;
  /** Makes the text a link, also inside a sentence. */
  onPress?: () => void;
};

const InsideText = createContext(false);

/** Greek and East Asian scripts. */
const UPRIGHT = /[\u0370-\u03ff\u1f00-\u1fff\u2e80-\ud7ff\uf900-\uffef]/;

/**
 * The headings' slanted font lacks these scripts. Use an upright one for the whole text, or only
 * its Latin letters and digits would slant.
 */
function uprightFace(children: ReactNode, style: NativeTextProps['style']) {
  if (typeof children !== 'string' || !UPRIGHT.test(children)) return null;
  const { fontFamily } = StyleSheet.flatten(style) ?? {};
  return fontFamily === fonts.montserrat ? { fontFamily: fonts.gilroy.black } : null;
}

/** Draws every text of the app. A nested text inherits the look of the outer one. */
export function Text(props: TextProps) {
  const { oneLine, numberOfLines, fit = true, onPress, style, children, ...rest } = props;
  const inside = useContext(InsideText);
  const lines = numberOfLines || (oneLine ? 1 : undefined);
  const own = [!inside && styles.text, style];
  const fitting = useFitting(fit && lines !== undefined, children, own);
  const plain = inside || typeof children === 'string';
  return (
    <NativeText
      {...fitting}
      {...(onPress && linkProps(onPress))}
      {...rest}
      numberOfLines={lines}
      style={[
        !inside && styles.text,
        inside && onPress && styles.link,
        style,
        uprightFace(children, style),
        weightOf(children, style),
      ]}
    >
      {plain ? children : <InsideText.Provider value>{children}</InsideText.Provider>}
    </NativeText>
  );
}

const styles = StyleSheet.create({
  // Within a sentence, nothing else marks a link.
  link: { textDecorationLine: 'underline' },
  text: { color: colors.profil, fontFamily: fonts.gilroy.regular, fontSize: 16 },
});
