import RenderHtml, { type MixedStyleDeclaration } from '@native-html/render';
import { marked } from 'marked';
import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { colors, fonts } from '@/theme/theme';
import { openAddress } from '@/utils/openAddress';
import type { HtmlTextProps } from './HtmlText';
import { withoutCode } from './simpleText';

const { light, regular, bold, black } = fonts.gilroy;
const FACES = [light, regular, bold, black, fonts.montserrat];

/** What could run, load a page into ours, or ask for something in the app's name. */
const IGNORED = [
  ...['link', 'meta', 'base', 'title', 'iframe', 'frame', 'object', 'embed'],
  ...['form', 'input', 'button', 'select', 'textarea', 'svg', 'math', 'video', 'audio', 'template'],
];

/** Phones look a heavier face up by itself; browsers need the weight for other scripts. */
const fontWeight = Platform.OS === 'web' ? '700' : 'normal';
const BOLD = { fontFamily: bold, fontWeight } as const;
const HEADING = { ...BOLD, marginBottom: 8, marginTop: 16 };
const TAGS = {
  a: { color: colors.challenge, textDecorationLine: 'underline' },
  b: BOLD,
  h1: { ...HEADING, fontSize: 22 },
  h2: { ...HEADING, fontSize: 20 },
  h3: { ...HEADING, fontSize: 18 },
  h4: { ...HEADING, fontSize: 16 },
  p: { marginBottom: 8, marginTop: 0 },
  strong: BOLD,
} as const;

/**
 * Turns HTML into the app's own views, so nothing of it ever becomes part of a web page: attributes
 * such as handlers and styles have no meaning here, and links go through `openAddress`.
 */
export function HtmlRenderer({ children, format, style }: HtmlTextProps) {
  const [width, setWidth] = useState(0);
  const html =
    format === 'markdown' ? marked.parse(children, { async: false, breaks: true }) : children;
  return (
    <View onLayout={(event) => setWidth(event.nativeEvent.layout.width)}>
      <RenderHtml
        source={{ html: withoutCode(html) }}
        contentWidth={width}
        baseStyle={{
          color: colors.profil,
          fontFamily: regular,
          fontSize: 16,
          ...(StyleSheet.flatten(style) as MixedStyleDeclaration),
        }}
        tagsStyles={TAGS}
        systemFonts={FACES}
        ignoredDomTags={IGNORED}
        enableCSSInlineProcessing={false}
        renderersProps={{ a: { onPress: (_event, address) => void openAddress(address) } }}
      />
    </View>
  );
}
