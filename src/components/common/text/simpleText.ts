import { decodeHtml } from '@/utils/decodeHtml';

type TextRun = { text: string; bold: boolean };

const MORE_THAN_BOLD = /[<[\]`|~_\\]|(?<!\*)\*(?!\*)|^\s*([-+>]|\d+\.)\s/m;

/**
 * The runs of a Markdown text that has nothing but bold words and headings, as nearly all texts of
 * the app and its companies. Undefined when there is more to it.
 */
export function boldRuns(markdown: string): TextRun[] | undefined {
  if (MORE_THAN_BOLD.test(markdown)) return undefined;
  return decodeHtml(markdown)
    .replace(/^#+ +(.*)$/gm, '**$1**')
    .split('**')
    .map((text, at) => ({ text, bold: at % 2 === 1 }))
    .filter(({ text }) => text !== '');
}

/** Takes out what is no text, though it stands between tags as if it were. */
export function withoutCode(html: string): string {
  return html.replace(/<(script|style)\b.*?(<\/\1\s*>|$)/gis, '');
}

/** The words of an HTML text alone. */
export function plainText(html: string): string {
  const lines = withoutCode(html).replace(/<br[^>]*>/gi, '\n');
  return decodeHtml(lines.replace(/<[^>]*>/g, '')).trim();
}
