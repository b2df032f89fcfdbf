import RenderHtml, { type MixedStyleDeclaration } from '@native-html/render';
import { marked } from 'marked';
import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { colors, fonts } from '@/theme/theme';
import { openAddress } from '@/utils/openAddress';
import type { HtmlTextProps } from '../HtmlText';
import { maxFontScale } from './fontScale';
import { withoutCode } from './simpleText';

const { light, regular, bold, black } = fonts.gilroy;
const FACES = [light, regular, bold, black, fonts.montserrat];

/** Tags that could run code, embed a page, or ask for input in the app's name. */
const IGNORED = [
  ...['link', 'meta', 'base', 'title', 'iframe', 'frame', 'object', 'embed'],
  ...['form', 'input', 'button', 'select', 'textarea', 'svg', 'math', 'video', 'audio', 'template'],
];

/** Phones only need the bold font. Browsers need the weight for scripts that it lacks. */
const fontWeight = Platform.OS === 'web' ? '700' : 'normal';
const BOLD = { fontFamily: bold, fontWeight } as const;
const heading = (fontSize: number) => ({
  ...BOLD,
  fontSize,
  lineHeight: fontSize + 6,
  marginBottom: 8,
  marginTop: 16,
});
const LIST = { marginBottom: 8, marginTop: 0, paddingLeft: 26 };
const CELL = { paddingRight: 12, paddingVertical: 6 };
const TAGS = {
  b: BOLD,
  h1: heading(22),
  h2: heading(20),
  h3: heading(18),
  h4: heading(16),
  li: { marginBottom: 4 },
  ol: LIST,
  p: { marginBottom: 8, marginTop: 0 },
  strong: BOLD,
  td: CELL,
  th: { ...CELL, ...BOLD },
  ul: LIST,
} as const;

const MARKER = { markerBoxStyle: { paddingRight: 8 } };

/**
 * Turns HTML into React Native views, never into markup of the page: event handlers and styles have
 * no effect, and links go through `openAddress`.
 */
export function HtmlRenderer({ children, format, style }: HtmlTextProps) {
  const [width, setWidth] = useState(0);
  const own = StyleSheet.flatten(style) as MixedStyleDeclaration | undefined;
  // On a company's background, only the text's own colour is readable.
  const color = own?.color ?? colors.challenge;
  const link = { color, textDecorationColor: color, textDecorationLine: 'underline' } as const;
  const fontSize = Number(own?.fontSize ?? 16);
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
          fontSize,
          lineHeight: Math.round(fontSize * 1.45),
          ...own,
        }}
        tagsStyles={{ ...TAGS, a: link }}
        systemFonts={FACES}
        defaultTextProps={{
          maxFontSizeMultiplier: maxFontScale(fontSize),
          // Members can select this text in browsers, like all other text there.
          selectable: Platform.OS === 'web',
        }}
        ignoredDomTags={IGNORED}
        enableCSSInlineProcessing={false}
        renderersProps={{
          a: { onPress: (_event, address) => void openAddress(address) },
          ol: MARKER,
          ul: MARKER,
        }}
      />
    </View>
  );
}
