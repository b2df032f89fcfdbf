import type { CurrentMember } from '@/state/auth/selectors';
import { changeForm, emptyForm, passwordFault, usernameOf } from './form';
import { completionOf, registrationOf } from './requests';

const hugo = {
  firstname: 'Hugo',
  lastname: 'Marchand',
  username: 'hugo.m',
  email: 'hugo@shop.example',
  store: { id: 3 },
  job: { id: 5 },
  ispreregistered: true,
  firstConnect: true,
} as CurrentMember;

const empty = emptyForm(null, undefined, null);
const paris = {
  city: 'Paris',
  zipcode: '75011',
  cc2: 'FR',
  label: 'PARIS (75011)',
  value: 'Paris',
};
const otherParis = { ...paris, zipcode: '75012', label: 'PARIS (75012)' };
const shop = { id: 7 } as NonNullable<typeof empty.store>;

test('another city clears the shop, the same city again keeps it', () => {
  const chosen = { ...empty, city: paris, store: shop };
  expect(changeForm(chosen, { city: { ...paris } }).store).toBe(shop);
  expect(changeForm(chosen, { city: otherParis }).store).toBeNull();
});

test('editing a field only clears its own error', () => {
  const judged = { ...empty, passwordValid: false as const, phoneValid: false as const };
  const { password, phone } = judged;
  expect(changeForm(judged, { password })).toMatchObject({
    passwordValid: null,
    phoneValid: false,
  });
  expect(changeForm(judged, { phone })).toMatchObject({ passwordValid: false, phoneValid: null });
});

test('the user name follows the names until the member types one', () => {
  const named = changeForm(empty, { firstname: 'Élodie ', lastname: 'Durand ' });
  expect(usernameOf(named, null)).toBe('elodie.durand');
  // Phone keyboards add a space after a suggested word.
  expect(registrationOf(named)).toMatchObject({ firstname: 'Élodie', lastname: 'Durand' });
  expect(usernameOf(changeForm(named, { lastname: 'Roy' }), null)).toBe('elodie.roy');
  const own = changeForm(named, { username: 'elo' });
  expect(usernameOf(changeForm(own, { lastname: 'Roy' }), null)).toBe('elo');
  expect(usernameOf(changeForm(own, { username: '' }), null)).toBe('');
  expect(usernameOf(empty, hugo)).toBe('hugo.m');
  // A member whose names aren't known has to write one.
  expect(usernameOf(empty, { ...hugo, username: '' })).toBe('');
});

test.each([
  ['an e-mail address', 'hugo@home.example', {}, 'hugo@home.example', ''],
  ['a registration number', 'V10244', {}, 'hugo@shop.example', ''],
  [
    'a password of their own',
    'hugo@home.example',
    { firstConnect: false },
    'hugo@home.example',
    'pw1234',
  ],
])('a member who signed in with %s', (_with, typed, more, email, base) => {
  const credentials = { email: typed, password: 'pw1234' };
  const form = emptyForm({ ...hugo, ...more }, credentials, null);
  expect(form).toMatchObject({ email, password: { base, confirm: base } });
});

test('a registration names the shop, or else the company that was chosen', () => {
  const phone = {
    countryCode: 'FR',
    callingCode: '33',
    number: '0612345678',
    isValid: true,
  } as const;
  const company = { ...shop, id: 9 };
  const chosen = { ...empty, posSociety: company, posOtherSociety: [shop], phone };
  expect(registrationOf(chosen)).toMatchObject({
    idstore_pos: 9,
    others_store_pos: [7],
    // Keep the first zero: the server stores numbers like this.
    phone: '+330612345678',
  });
  expect(registrationOf({ ...empty, store: shop })).toMatchObject({ idstore_pos: 7, phone: '' });
});

test('a password keeps the spaces inside it, but not those around it', () => {
  const password = { base: ' my secret ', confirm: 'my secret' };
  expect(passwordFault(password)).toBeNull();
  expect(registrationOf({ ...empty, password }).password).toBe('my secret');
  expect(passwordFault({ base: 'abc   ', confirm: 'abc   ' })).toMatch('feedback');
});

test('completing an account keeps what the company knows, except a job chosen here', () => {
  const form = emptyForm(hugo, undefined, null);
  const job = { id: 8, name: 'Lead', label: 'Lead', value: 'Lead' };
  expect(completionOf(form, hugo)).toMatchObject({ idstore_pos: 3, idjob_store: 5 });
  expect(completionOf({ ...form, job }, hugo)).toMatchObject({ idjob_store: 8 });
});
