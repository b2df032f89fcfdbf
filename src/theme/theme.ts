/**
 * The default look. For colours that a company can change, screens use `useBrand` instead.
 *
 * The built-in pictures are in `pictures.ts`, so that the first screen does not load them.
 */
export const colors = {
  challenge_opacity: 'rgba(118, 0, 255, 0.5)',
  challenge: '#7600FF',
  battle: '#00FFB2',
  live: '#FF3969',
  defi: '#FFC700',
  bonus: '#FF8A00',
  profil: '#383838',
  inactive: 'rgba(245,244,245,1)',
  black: '#000000',
  white: '#FFFFFF',
  grey: '#6D6D6D',
  /** Colour of links to a partner's pages. */
  partner: '#5362FF',
  input: 'rgba(250, 250, 250, 0.2)',
  placeholder: 'rgba(255, 255, 255, 0.4)',
  tags: '#FAFAFA',
  waiting: '#FFA451',
  win: '#4EFF7F',
  defeat: '#FF6B6B',
  gold: '#FFC700',
  silver: '#D7D7D7',
  bronze: '#FF9E75',
  /** Colours of the toolbox by tile. */
  toolbox: {
    chatbot: '#006ADC',
    dashboard: '#1F7A5C',
    app: '#3B4A6B',
    scan: '#7600FF',
    comparator: '#FFC700',
    promo: '#FC1D7B',
    forms: '#00FFB2',
    challenge: '#1DE1FC',
    link: '#FF8A00',
    faq: '#ff8786',
    contact: '#d900fe',
    sponsor: '#7600FF',
  },
} as const;

/** The family names under which `fontFiles.ts` loads the faces. */
export const fonts = {
  montserrat: 'Montserrat',
  gilroy: {
    light: 'GilroyLight',
    regular: 'GilroyRegular',
    bold: 'GilroyBold',
    black: 'GilroyExtraBold',
  },
} as const;

export const theme = {
  colors,
  fonts,
  /** Space for the tab bar at the bottom of screens. */
  bottomNav: { height: 75 },
  shadow: '3px 5px 10px rgba(0, 0, 0, 0.1)',
} as const;
