import { decodeHtml } from './decodeHtml';

test.each([
  ['Players&apos; average score &colon;', "Players' average score :"],
  ['&lbrace;&lbrace;count&rcub;&rcub;', '{{count}}'],
  ['&#233;t&#xe9; &nosuchname;', 'été &nosuchname;'],
  ['https://host/a.png?id=1&copy=2&timestamp=3', 'https://host/a.png?id=1&copy=2&timestamp=3'],
  [12, 12],
  [null, null],
])('decodes the HTML references in %j', (value, decoded) => {
  expect(decodeHtml<unknown>(value)).toBe(decoded);
});
