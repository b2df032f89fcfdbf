import { decodeHtml } from '@/utils/decodeHtml';

type TextRun = { text: string; bold: boolean };

const MORE_THAN_BOLD = /[<[\]`|~_\\]|(^|[^*])\*(?!\*)|^\s*([-+>]|\d+\.)\s/m;

/**
 * Splits a Markdown text that has only bold words and headings, as nearly all have. Undefined:
 * there is other markup.
 */
export function boldRuns(markdown: string): TextRun[] | undefined {
  if (MORE_THAN_BOLD.test(markdown)) return undefined;
  return decodeHtml(markdown)
    .replace(/^#+ +(.*)$/gm, '**$1**')
    .split('**')
    .map((text, at) => ({ text, bold: at % 2 === 1 }))
    .filter(({ text }) => text !== '');
}

/** Removes scripts and styles, whose code would show as text. */
export function withoutCode(html: string): string {
  return html.replace(/<(script|style)\b.*?(<\/\1\s*>|$)/gis, '');
}

/** Strips an HTML text of its tags. */
export function plainText(html: string): string {
  const lines = withoutCode(html).replace(/<br[^>]*>/gi, '\n');
  return decodeHtml(lines.replace(/<[^>]*>/g, '')).trim();
}
