/*
 * Checks which tools are left for a member, given the profile and the company's switches. Each
 * case compares the keys joined by spaces, so the order of the tools is tested along with the
 * choice.
 */
import type { Profile } from '@/records/profile';
import { brandOf } from '@/theme/useBrand';
import { toolsFor } from './tools';

/**
 * Must list the keys in the order of the tools table. The cases below cut names out together with
 * their trailing space.
 */
const keys = 'chatbot sponsor dashboard scan comparator promo forms challenge link faq contact app';
const all = Object.fromEntries(['live', ...keys.split(' ')].map((key) => [key, true]));

/**
 * Builds just the two fields that the conditions read; the cast lets it pass as a whole profile.
 */
const member = (type: string, ...rights: string[]) =>
  ({ type, key_points: Object.fromEntries(rights.map((right) => [right, true])) }) as never;
const every = ['is_chatbot_available', 'can_be_sponsor', 'is_manager'];

test.each<[string, Profile | null, object, string]>([
  ['every right', member('public', ...every), all, keys],
  ['no name', member('anonymous', ...every), all, keys.replace('forms challenge ', '')],
  ['no right', member('private'), all, keys.replace('chatbot sponsor dashboard ', '')],
  ['no profile yet', null, all, keys.replace('chatbot sponsor dashboard ', '')],
  ['a company that switches most off', null, { scan: true, faq: true, promo: false }, 'scan faq'],
  ['a company that says nothing', null, brandOf(null)((s) => s.toolbox.available, {}), ''],
])('the tools of a member with %s', (_, profile, available, left) => {
  expect(
    toolsFor(profile, available)
      .map(({ key }) => key)
      .join(' '),
  ).toBe(left);
});
