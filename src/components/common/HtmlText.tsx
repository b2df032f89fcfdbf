import { useEffect, useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { fonts } from '@/theme/theme';
import { Text } from './Text';
import { boldRuns, plainText } from './text/simpleText';

export type HtmlTextProps = {
  children: string;
  /** How the text is written. */
  format: 'html' | 'markdown';
  /** Size, colour, face and alignment; headings and links follow from them. */
  style?: StyleProp<TextStyle>;
};

type Renderer = typeof import('./text/HtmlRenderer')['HtmlRenderer'];

let loaded: Renderer | undefined;

/** Loads what draws these texts before the first of them opens: it would be seen to change. */
export async function prepareHtml(): Promise<Renderer> {
  loaded ??= (await import('./text/HtmlRenderer')).HtmlRenderer;
  return loaded;
}

/**
 * Draws a text that is written in HTML or Markdown, as servers and companies send them. Nothing in
 * it can run or bring a look of its own. The large part of this is loaded with the first text that
 * needs it; until then, and without a connection, the bare words show.
 */
export function HtmlText({ children: sent, format, style }: HtmlTextProps) {
  // A text of nothing but digits may come as a number.
  const children = String(sent);
  const runs = format === 'markdown' ? boldRuns(children) : undefined;
  const isPlain = runs !== undefined || (format === 'html' && !/[<&]/.test(children));
  const [Renderer, setRenderer] = useState(() => loaded);
  useEffect(() => {
    if (isPlain || Renderer) return;
    prepareHtml().then(
      (renderer) => setRenderer(() => renderer),
      () => {},
    );
  }, [isPlain, Renderer]);

  if (runs) {
    return (
      <Text style={style}>
        {runs.map(({ text, bold }, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the runs of a text have no other name
          <Text key={at} style={bold && { fontFamily: fonts.gilroy.bold }}>
            {text}
          </Text>
        ))}
      </Text>
    );
  }
  if (isPlain || !Renderer) {
    const bare = format === 'markdown' ? children.replaceAll('**', '') : children;
    return <Text style={style}>{plainText(bare)}</Text>;
  }
  return (
    <Renderer format={format} style={style}>
      {children}
    </Renderer>
  );
}
