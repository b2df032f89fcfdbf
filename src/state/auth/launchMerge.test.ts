import type { LaunchAnswer } from '@/records/launch';
import { initialLaunch } from './data';
import { mergedLaunch } from './launchMerge';

const answer = (response: object) => ({ response, timestamp: 1 }) as unknown as LaunchAnswer;

const held = mergedLaunch(
  initialLaunch,
  answer({
    lessons: [
      { idlesson: 1, status: 'on' },
      { idlesson: 2, status: 'in_progress' },
    ],
    settings: { bt_1: 'AA0000', bt_2: '00BB00' },
    language_settings: { home_welcome: 'Salut' },
    languages: [{ idlanguage: 1 }],
    categories: { brands: [{ idbrand: 1 }], products_parents: [{ idcategory: 1 }] },
  }),
);

it('keeps everything that a later launch leaves empty', () => {
  const nothing = {
    ...{ lessons: [], settings: {}, language_settings: {}, languages: [] },
    categories: { products_parents: [] },
  };
  expect(held.lessons).toHaveLength(2);
  expect(mergedLaunch(held, answer(nothing))).toEqual(held);
});

it('merges changed entries and settings one by one', () => {
  const changes = { lessons: [{ idlesson: 1, status: 'off' }], settings: { bt_2: '0000CC' } };
  expect(mergedLaunch(held, answer(changes))).toEqual({
    ...held,
    lessons: [{ idlesson: 2, status: 'in_progress' }],
    settings: { bt_1: 'AA0000', bt_2: '0000CC' },
  });
});

it('removes entries that a full launch lacks', () => {
  const all = { lessons: [{ idlesson: 2, status: 'on' }] };
  const lessons = (isFull: boolean) =>
    mergedLaunch(held, answer(all), isFull).lessons?.map(({ idlesson }) => idlesson);
  expect(lessons(false)).toContain(1);
  expect(lessons(true)).toEqual([2]);
});

it.each([
  ['fr', {}, { home_welcome: 'Salut' }],
  ['fr', { home_title: 'Accueil' }, { home_welcome: 'Salut', home_title: 'Accueil' }],
  ['de', {}, null],
  ['de', { home_title: 'Start' }, { home_title: 'Start' }],
])('drops the French texts with the language: %s %j', (language, sent, texts) => {
  const launch = (spoken: string, language_settings: object) => ({
    ...answer({ member: { profile: { language: spoken } }, language_settings }),
    member_key_points: {} as LaunchAnswer['member_key_points'],
  });
  // Before the first launch, the texts are in the device's language: English.
  expect(mergedLaunch(held, launch('fr', {})).language_settings).toBeNull();
  expect(mergedLaunch(held, launch('us', {})).language_settings).toBe(held.language_settings);
  const french = mergedLaunch(held, launch('fr', { home_welcome: 'Salut' }));
  expect(mergedLaunch(french, launch(language, sent)).language_settings).toEqual(texts);
});
