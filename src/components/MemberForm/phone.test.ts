import { formatPhone, parsePhone, parseTypedPhone, phoneOf } from './phone';

test.each([
  ['as at home', '06 12 34 56 78', 'FR', '0612345678', true],
  ['whole, as phones fill it in', '+33 6 12 34 56 78', 'FR', '0612345678', true],
  ['whole, with zeros for the plus', '0033612345678', 'FR', '0612345678', true],
  ['whole, without any plus', '33612345678', 'FR', '0612345678', true],
  ['of another country', '+32 470 12 34 56', 'BE', '0470123456', true],
  ['too short', '0612', 'FR', '0612', false],
  ['whole, but not written to its end', '+336123', 'FR', '+336123', false],
  ['nothing', '', 'FR', '', false],
])('a number written %s', (_how, typed, countryCode, number, isValid) => {
  expect(parseTypedPhone('FR', typed)).toMatchObject({ countryCode, number, isValid });
});

test('a number is judged by the country that it is said to belong to', () => {
  expect(phoneOf('FR', '0612345678').isValid).toBe(true);
  expect(phoneOf('ES', '0612345678')).toMatchObject({ callingCode: '34', isValid: false });
});

test.each([
  ['whole', '+33612345678', '+33612345678'],
  ['with the zero that belongs at home', '+330612345678', '+33612345678'],
  ['of another country', '+32470123456', '+32470123456'],
  ['as at home', '06 12 34 56 78', '+33612345678'],
  ['not at all', '', ''],
])('a number that the server holds %s', (_how, held, written) => {
  const phone = parsePhone(held);
  expect(formatPhone(phone)).toBe(written);
  expect(phone.isValid).toBe(written !== '');
});
