import { fileName } from './fileName';

it.each([
  ['Quick start guide', 'Quick start guide.pdf'],
  ['Prices 2/2: "all"', 'Prices 2 2 all.pdf'],
  ['../../etc/passwd', 'etc passwd.pdf'],
  ['..', 'document.pdf'],
  ['説明書', '説明書.pdf'],
])('makes "%s" a safe file name', (name, expected) => {
  expect(fileName(name, 'pdf')).toBe(expected);
});
