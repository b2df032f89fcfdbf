import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { dictionaries, type Language } from './languages';
import { en } from './texts/en';

const source = join(__dirname, '..');
const keys = Object.keys(en);

/** Texts whose screens are still to come: a family leaves the list with its screens. */
const TO_COME = new RegExp(
  `^(${[
    'auth_pseudo_(emailconfirm|newsletter)',
    'banner',
    'battle',
    'chatbot',
    'common_(cancel|fullscreen|pause|play|rating)',
    'common_(still_waiting|min_letters)',
    'common_(sent|saved|deleted|undo|undone)',
    'comparator',
    'DBManager',
    'daily_question',
    'ens_',
    'home_(bonus|selection|wheel)',
    'learning',
    'notif',
    'popup',
    'profile?_',
    'quiz',
    'ranking',
    'scan',
    'sponsor',
    'survey',
    'taxe_label',
    'teamchallenge',
    'toolbox',
    'user_',
  ].join('|')})`,
);

const code = (readdirSync(source, { recursive: true }) as string[])
  .filter((file) => /\.tsx?$/.test(file) && !/\.test\.|localization.texts./.test(file))
  .map((file) => readFileSync(join(source, file), 'utf8'))
  .join('\n');

function matches(pattern: RegExp): string[] {
  return [...code.matchAll(pattern)].map(([, found = '']) => found);
}

const placeholders = (text: string) => (text.match(/\{\{\w+\}\}/g) ?? []).sort().join();
const marks = (text: string) => `${text.split('**').length} ${text.split('\n').length}`;

it('has a text for every key that the code names', () => {
  const named = matches(/\bt\(\s*'([^']+)'/g);
  expect(named.length).toBeGreaterThan(20);
  expect(named.filter((key) => !keys.includes(key))).toEqual([]);
});

it('holds no text that nothing shows', () => {
  const words = new Set(matches(/'([\w.-]+)'/g));
  const beginnings = matches(/`(\w+_)\$\{/g);
  const unused = keys.filter((key) => {
    const plain = key.replace(/_plural$/, '');
    const isMade = beginnings.some((beginning) => key.startsWith(beginning));
    return !words.has(plain) && !isMade && !TO_COME.test(key);
  });
  expect(unused).toEqual([]);
});

it.each(Object.keys(dictionaries) as Language[])(
  'says the same in %s as in English',
  async (language) => {
    const { default: texts } = await dictionaries[language]();
    const differing = keys.filter((name) => {
      const key = name as keyof typeof en;
      const [ours, theirs] = [en[key], texts[key]];
      return placeholders(ours) !== placeholders(theirs) || marks(ours) !== marks(theirs);
    });
    expect(differing).toEqual([]);
    const encoded = Object.values(texts).filter((text) => /&\w+;/.test(text));
    expect(encoded).toEqual([]);
  },
);
