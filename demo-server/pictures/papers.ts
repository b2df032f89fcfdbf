const PAPERS: Record<string, string[]> = {
  terms: [
    'Terms of use',
    '',
    'Quorvel is a game for learning, played by the people of your company.',
    'You play in your own name, and you keep your password to yourself.',
    'Your points, medals and ranking can be seen by your colleagues,',
    'unless you choose a private or an anonymous profile.',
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
    'Keep this guide. It also carries the number for repairs.',
  ],
};

const escaped = (line: string) => line.replace(/[\\()]/g, '\\$&');

/** A one-page PDF of plain lines, the first of them large. */
export function drawPaper(name: string): Buffer | undefined {
  const lines = PAPERS[name];
  if (!lines) return undefined;
  const shown = lines.map((line, index) =>
    index === 0 ? `/F 24 Tf (${escaped(line)}) Tj /F 12 Tf` : `0 -22 Td (${escaped(line)}) Tj`,
  );
  const content = `BT 64 760 Td ${shown.join('\n')} ET`;
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    '<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Contents 4 0 R/Resources<</Font<</F 5 0 R>>>>>>',
    `<</Length ${content.length}>>stream\n${content}\nendstream`,
    '<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>',
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj${object}endobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join('')}`;
  const trailer = `trailer<</Size ${objects.length + 1}/Root 1 0 R>>\nstartxref\n${file.length}\n%%EOF`;
  return Buffer.from(file + table + trailer, 'latin1');
}
