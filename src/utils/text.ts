/** Folds a text for searching and comparing: no accents, no capitals. */
export function normalize<T>(value: T): T {
  if (typeof value !== 'string') return value;
  return value
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase() as T;
}

/** Tells whether a text holds what a member looks for. Keyboards put a blank behind a word. */
export function matcher(query: string) {
  const wanted = normalize(query.trim());
  // The server sends some names as numbers.
  return (text: unknown) => wanted === '' || normalize(String(text ?? '')).includes(wanted);
}

/** Splits a title after its first word, for titles in two colours; `end` keeps its blank. */
export function getFirstWord(text: string | number | null | undefined) {
  const whole = String(text ?? '');
  const [firstWord = ''] = whole.split(' ', 1);
  return { firstWord, end: whole.slice(firstWord.length) };
}

/** Splits a title before its last word, for titles in two colours; the blank between is dropped. */
export function getLastWord(text: string | number | null | undefined) {
  const words = String(text ?? '').split(' ');
  const lastWord = words.pop() ?? '';
  return { title: words.join(' '), lastWord };
}

/** Makes the server's two spellings of a line break real ones. */
export function formatNewLine<T>(value: T): T {
  if (typeof value !== 'string') return value;
  if (value.includes('&NewLine;')) return value.replaceAll('&NewLine;', '\n') as T;
  return (value.includes('<br />') ? value.replace(/<br[^>]*>/g, '\n') : value) as T;
}

/** Lets a name stand in a Markdown text as it is: a colleague's must not become a link. */
export function escapeMarkdown(text: string): string {
  // The server sends some names as numbers. A blank at its end would keep a name from being bold.
  return String(text ?? '')
    .trim()
    .replace(/[\\`*_[\]<>#|~]/g, '\\$&');
}
