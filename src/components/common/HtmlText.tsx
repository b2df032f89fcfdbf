import { useEffect, useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { fonts } from '@/theme/theme';
import { Text } from './Text';
import { boldRuns, plainText } from './text/simpleText';

export type HtmlTextProps = {
  children: string;
  format: 'html' | 'markdown';
  /** Size, colour, font and alignment. Headings and links take the colour. */
  style?: StyleProp<TextStyle>;
};

type Renderer = typeof import('./text/HtmlRenderer')['HtmlRenderer'];

let loaded: Renderer | undefined;

/** Preloads the HTML renderer: loading it late would visibly change the first text. */
export async function prepareHtml(): Promise<Renderer> {
  loaded ??= (await import('./text/HtmlRenderer')).HtmlRenderer;
  return loaded;
}

/**
 * Draws HTML or Markdown from servers and companies, without its scripts and styles. The renderer
 * is large and loads with the first text that needs it; until then, or offline, plain text shows.
 */
export function HtmlText({ children: sent, format, style }: HtmlTextProps) {
  // The server may send a text of digits as a number.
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
    const bare = format === 'markdown' ? children.replace(/\*\*|^#+ +/gm, '') : children;
    return <Text style={style}>{plainText(bare)}</Text>;
  }
  return (
    <Renderer format={format} style={style}>
      {children}
    </Renderer>
  );
}
