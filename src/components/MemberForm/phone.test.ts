import { formatPhone, parsePhone, parseTypedPhone, phoneOf } from './phone';

test.each([
  ['in national format', '06 12 34 56 78', 'FR', '0612345678', true],
  ['in full, as phones fill it in', '+33 6 12 34 56 78', 'FR', '0612345678', true],
  ['in full, with 00 for the plus', '0033612345678', 'FR', '0612345678', true],
  ['in full, without a plus', '33612345678', 'FR', '0612345678', true],
  ['with the code of another country', '+32 470 12 34 56', 'BE', '0470123456', true],
  ['too short', '0612', 'FR', '0612', false],
  ['in full, but not to the end', '+336123', 'FR', '+336123', false],
  ['not at all', '', 'FR', '', false],
])('a number typed %s', (_how, typed, countryCode, number, isValid) => {
  expect(parseTypedPhone('FR', typed)).toMatchObject({ countryCode, number, isValid });
});

test('a number is checked by the rules of the country chosen', () => {
  expect(phoneOf('FR', '0612345678').isValid).toBe(true);
  expect(phoneOf('ES', '0612345678')).toMatchObject({ callingCode: '34', isValid: false });
});

test.each([
  ['in full', '+33612345678', '+33612345678'],
  ['with the zero of its national format', '+330612345678', '+33612345678'],
  ['with the code of another country', '+32470123456', '+32470123456'],
  ['in national format', '06 12 34 56 78', '+33612345678'],
  ['not at all', '', ''],
])('a number saved %s', (_how, held, written) => {
  const phone = parsePhone(held);
  expect(formatPhone(phone)).toBe(written);
  expect(phone.isValid).toBe(written !== '');
});
