/** Colours and shadows that companies can't change. */
export const shades = {
  /** Lightens the colour under it a little. */
  glaze: 'rgba(255, 255, 255, 0.1)',
  /** A translucent white area on a colour. */
  milk: 'rgba(255, 255, 255, 0.5)',
  /** Darkens the colour under it a little. */
  tint: 'rgba(0, 0, 0, 0.1)',
  /** Placeholder text on a company's colour. */
  hint: 'rgba(255, 255, 255, 0.75)',
  /** Background of the green or red of a result, which some pages would make unreadable. */
  judged: 'rgba(0, 0, 0, 0.88)',
  /** The green and red of a result on a white page. */
  accepted: '#00805A',
  refused: '#C81E4A',
  /** Darkens a picture under a text, a button or a spinner. */
  veil: 'rgba(0, 0, 0, 0.5)',
  /** Covers the screen behind a dialog. */
  backdrop: 'rgba(0, 0, 0, 0.68)',
  /** Colour of a flat card beside raised ones. */
  sunk: 'rgba(0, 0, 0, 0.05)',
  /** Light grey, for fields, tracks and figures. */
  chip: '#EFEFEF',
  /** Colour of a neutral card among coloured ones. */
  ash: '#E8E8E8',
  /** Background of unread news. */
  unread: '#EFE5FF',
  /** Colour of the placeholders for loading content. */
  bone: 'rgba(0, 0, 0, 0.08)',
  /** Colour of buttons that archive. */
  archive: '#0080FF',
  /** Colour of buttons that delete for good. */
  trash: '#FC1D7B',
  /** As `trash`, but readable as a text on white and on `abandonGround`. */
  abandon: '#B8004F',
  abandonGround: '#FFE6F0',
  cardShadow: '5px 5px 10px rgba(0, 0, 0, 0.2)',
  avatarShadow: '2px 1px 6px rgba(0, 0, 0, 0.2)',
} as const;
