/** Begins a new page. */
const PAGE = '\f';

/**
 * In each paper the first line is the title, and the empty second line is the place where
 * `drawPaper` puts the subtitle. A text inserted there would be overwritten.
 */
const PAPERS: Record<string, string[]> = {
  terms: [
    'Terms of use',
    '',
    'Quorvel is a game for learning, played by the people of your company.',
    'You play in your own name, and you keep your password to yourself.',
    'Your points, medals and ranking can be seen by your colleagues, unless you choose a private or an anonymous profile.',
    'You can have your account deleted at any time, from your profile.',
  ],
  charter: [
    'Charter',
    '',
    'We write to others as we would speak to them in the shop.',
    'We review products honestly, and we respect those who think otherwise.',
    'We collect only what the game needs.',
  ],
  guide: [
    'Quick start guide',
    '',
    'Take everything out of the box and charge it once.',
    'Press the main button for three seconds.',
    'Follow the light: blue means ready, red means charging.',
    PAGE,
    'Care',
    '',
    'A dry, soft cloth is all it needs.',
    'Keep it away from radiators and from bathtubs.',
    'Charge it once every three months when nobody uses it.',
    PAGE,
    'If something goes wrong',
    '',
    'Press the main button for ten seconds: everything starts afresh.',
    'Still wrong? Bring it to any of our shops. Most repairs take a day.',
    'Keep this guide. It carries the guarantee.',
  ],
  refund: [
    'Money back',
    '',
    'Buy it in one of our shops before the offer ends, and keep the receipt.',
    'Fill in this form and send it to the maker with a copy of the receipt.',
    'The money arrives within four weeks.',
    '',
    'Name:  ______________________________',
    '',
    'Account (IBAN):  _____________________',
    '',
    'Bought on:  ____________  in:  _________',
  ],
  returns: [
    'Returns, step by step',
    '',
    '1. Ask what went wrong before you ask for the receipt.',
    '2. Within 30 days: money back or another one, as the customer likes.',
    '3. Within two years: it is repaired. Lend them one of ours meanwhile.',
    '4. Opened software, ear tips and razors stay with the customer.',
    PAGE,
    'Without a receipt',
    '',
    'Look the purchase up by the bank card or by the telephone number.',
    'Nothing found? The department lead decides, and decides at once.',
  ],
  memo: [
    'To keep in your pocket',
    '',
    '1. Ask before you show.',
    '2. Listen until the end.',
    '3. Show one thing, not five.',
    '4. Say what happens after the sale.',
  ],
};

/** Characters per line, so that the text is legible when the page is as wide as a phone. */
const LETTERS = 46;

/**
 * Takes as many characters as fit, but ends only before a space or at the end of the line. An
 * empty line matches nothing and becomes one empty part, which keeps the gap between paragraphs.
 */
const broken = (line: string) =>
  line.match(new RegExp(`\\S.{0,${LETTERS - 1}}(?=\\s|$)`, 'g')) ?? [''];

/**
 * Parentheses enclose a PDF string and a backslash escapes, so "(IBAN)" must be written as
 * "\(IBAN\)".
 */
const escaped = (line: string) => line.replace(/[\\()]/g, '\\$&');

function drawPage(lines: string[]): string {
  const [title = '', ...rest] = lines;
  // `Td` moves relative to the start of the previous line, so the steps add up: the title is at
  // 750, the next line at 712. A new line moves down by 38, the continuation of a broken one by
  // only 27.
  const shown = rest.flatMap((line) =>
    broken(line).map((part, index) => `0 ${index ? -27 : -38} Td (${escaped(part)}) Tj`),
  );
  const content = `BT 64 750 Td /F 32 Tf (${escaped(title)}) Tj /F 20 Tf ${shown.join('\n')} ET`;
  // `Length` must be in bytes. Counting characters works because the file is written as Latin-1,
  // one byte for each.
  return `<</Length ${content.length}>>stream\n${content}\nendstream`;
}

/** A PDF of plain lines. The first line of each page is large; `about` is the subtitle. */
export function drawPaper(name: string, about = ''): Buffer | undefined {
  // `with` returns a copy, so the subtitle of one request doesn't stay in `PAPERS`.
  const text = PAPERS[name]?.with(1, about);
  if (!text) return undefined;
  const pages = text.join('\n').split(`\n${PAGE}\n`);
  const drawn = pages.map((page) => drawPage(page.split('\n')));
  // Objects are numbered from 1, and the first three are the catalogue, the page list and the
  // font. Each page then takes two numbers, itself and its content: 4 and 5, 6 and 7. The three
  // pages of `guide` are 4, 6 and 8.
  const kids = drawn.map((_, index) => `${4 + 2 * index} 0 R`);
  // The position in this list decides an object's number, so a new object before the pages would
  // shift the references to them.
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    `<</Type/Pages/Kids[${kids.join(' ')}]/Count ${kids.length}>>`,
    '<</Type/Font/Subtype/Type1/BaseFont/Helvetica/Encoding/WinAnsiEncoding>>',
    ...drawn.flatMap((content, index) => [
      `<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Contents ${5 + 2 * index} 0 R/Resources<</Font<</F 3 0 R>>>>>>`,
      content,
    ]),
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    // The table needs the offset at which each object starts, so it is read before the object is
    // appended. The header has 9 characters, so the first offset is 0000000009.
    const place = file.length;
    file += `${index + 1} 0 obj${object}endobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join('')}`;
  // `file` doesn't contain the table yet, so its length is the offset where the table begins.
  const trailer = `trailer<</Size ${objects.length + 1}/Root 1 0 R>>\nstartxref\n${file.length}\n%%EOF`;
  return Buffer.from(file + table + trailer, 'latin1');
}
