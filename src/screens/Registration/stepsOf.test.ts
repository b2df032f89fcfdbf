import { type Mode, stepsOf } from './stepsOf';

const plain: Mode = { isNew: true, isSSO: false, choosesCompany: false, hasSponsors: false };

test.each<[string, Partial<Mode>, string]>([
  ['a new member', {}, 'city workplace identity credentials avatar pseudo'],
  [
    'a new member who chooses a company, not a shop',
    { choosesCompany: true, hasSponsors: true },
    'society identity credentials other_society avatar pseudo sponsor',
  ],
  ['a member whom the company has registered', { isNew: false }, 'credentials avatar pseudo'],
  [
    'a registered member who chooses a company',
    { isNew: false, choosesCompany: true },
    'credentials other_society avatar pseudo',
  ],
  [
    'a member with single sign-on, who has no password',
    { isNew: false, isSSO: true, hasSponsors: true },
    'language avatar pseudo sponsor',
  ],
])('%s', (_who, mode, steps) => {
  expect(stepsOf({ ...plain, ...mode }).join(' ')).toBe(steps);
});
