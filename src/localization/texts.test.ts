import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { dictionaries, type Language } from './languages';
import { en } from './texts/en';

const source = join(__dirname, '..');
const keys = Object.keys(en);

/** A company's names for things. Ours are never shown: they only list what it can name. */
const COMPANY_WORDS = /^ens_/;

/** In these texts the count is a limit that a company need not set. */
const COUNT_IS_OPTIONAL = /^battle-ko-daily-limit/;

const code = (readdirSync(source, { recursive: true }) as string[])
  .filter((file) => /\.tsx?$/.test(file) && !/\.test\.|localization.texts./.test(file))
  .map((file) => readFileSync(join(source, file), 'utf8'))
  .join('\n');

function matches(pattern: RegExp): string[] {
  return [...code.matchAll(pattern)].map(([, found = '']) => found);
}

function placeholders(key: string, text: string): string {
  const found = text.match(/\{\{\w+\}\}/g) ?? [];
  const counted = found.filter((name) => name !== '{{count}}' || !COUNT_IS_OPTIONAL.test(key));
  return counted.sort().join();
}
const marks = (text: string) => `${text.split('**').length} ${text.split('\n').length}`;

it('has no unused text', () => {
  const words = new Set(matches(/['"]([\w.-]+)['"]/g));
  // `Filters` builds its text keys from `source`.
  const beginnings = matches(/(?:`|source=")([\w-]+[_-])(?:\$\{|")/g);
  const isMade = (key: string) =>
    beginnings.some((beginning) => {
      // After a feature's name alone ("ranking_"), only one more word may follow.
      const isFamily = /^[^_-]+.$/.test(beginning);
      const rest = key.slice(beginning.length);
      return key.startsWith(beginning) && !(isFamily && rest.includes('_'));
    });
  const unused = keys.filter((key) => !words.has(key.replace(/_plural$/, '')) && !isMade(key));
  expect(unused.filter((key) => !COMPANY_WORDS.test(key))).toEqual([]);
});

it.each(Object.keys(dictionaries) as Language[])(
  '%s has the placeholders and formatting of the English texts',
  async (language) => {
    const { default: texts } = await dictionaries[language]();
    const differing = keys.filter((name) => {
      const key = name as keyof typeof en;
      const [ours, theirs] = [en[key], texts[key]];
      return placeholders(key, ours) !== placeholders(key, theirs) || marks(ours) !== marks(theirs);
    });
    expect(differing).toEqual([]);
    const encoded = Object.values(texts).filter((text) => /&\w+;/.test(text));
    expect(encoded).toEqual([]);
  },
);
