/** Light, medium and dark colour of each background. */
const TONES = [
  ['#f1edff', '#cfc2ff', '#8f7bf2'],
  ['#fff3dc', '#ffd48a', '#f5a524'],
  ['#e3f6ff', '#a9dcf9', '#4fa9e0'],
  ['#ffe9ec', '#ffbcc8', '#f2718d'],
  ['#e4f9ef', '#a8e6c8', '#43b583'],
  ['#eef1f6', '#c9d2e0', '#7f8da6'],
  ['#fbeaff', '#e6b8f7', '#b565d9'],
  ['#fff0e6', '#ffc7a3', '#f08449'],
] as const;

/**
 * Tones start again after the last: 9 gives the second row. NaN and negative numbers find no row
 * and get the first.
 */
export const toneOf = (tone: number) => TONES[tone % TONES.length] ?? TONES[0];

/**
 * Belongs inside `<defs>`; shapes use it as `url(#s)`.
 */
export const SHADOW = `<radialGradient id="s"><stop offset="0" stop-color="#1b1640" stop-opacity=".38"/>
<stop offset="1" stop-color="#1b1640" stop-opacity="0"/></radialGradient>`;
