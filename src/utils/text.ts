/** Folds a text for searching and comparing: no accents, no capitals. */
export function normalize<T>(value: T): T {
  if (typeof value !== 'string') return value;
  return value
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase() as T;
}

/** Returns a test for texts that contain the query. Keyboards add a space to it: trim it. */
export function matcher(query: string) {
  const wanted = normalize(query.trim());
  // The server sends some names as numbers.
  return (text: unknown) => wanted === '' || normalize(String(text ?? '')).includes(wanted);
}

/** Splits a title after its first word, for titles in two colours; `end` keeps its space. */
export function getFirstWord(text: string | number | null | undefined) {
  const whole = String(text ?? '');
  const [firstWord = ''] = whole.split(' ', 1);
  return { firstWord, end: whole.slice(firstWord.length) };
}

/** Splits a title before its last word, for titles in two colours; drops the space between. */
export function getLastWord(text: string | number | null | undefined) {
  const words = String(text ?? '').split(' ');
  const lastWord = words.pop() ?? '';
  return { title: words.join(' '), lastWord };
}

/** Turns the two line breaks of the server, `&NewLine;` and `<br />`, into real ones. */
export function formatNewLine<T>(value: T): T {
  if (typeof value !== 'string') return value;
  if (value.includes('&NewLine;')) return value.replaceAll('&NewLine;', '\n') as T;
  return (value.includes('<br />') ? value.replace(/<br[^>]*>/g, '\n') : value) as T;
}

/** Escapes a name for a Markdown text: a colleague's name must not become a link. */
export function escapeMarkdown(text: string): string {
  // The server sends some names as numbers. A space at the end would keep a name from being bold.
  return String(text ?? '')
    .trim()
    .replace(/[\\`*_[\]<>#|~]/g, '\\$&');
}
