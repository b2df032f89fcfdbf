/** Veils and shadows that belong to no brand. */
export const shades = {
  /** Lightens the colour under it a little. */
  glaze: 'rgba(255, 255, 255, 0.1)',
  /** A disc on a colour, through which it shines. */
  milk: 'rgba(255, 255, 255, 0.5)',
  /** Darkens the colour under it a little. */
  tint: 'rgba(0, 0, 0, 0.1)',
  /** What an empty field asks for, where the colour under it is a company's. */
  hint: 'rgba(255, 255, 255, 0.75)',
  /** Behind the colours of a judgement, which are lost on white and on the sign-in colour. */
  judged: 'rgba(0, 0, 0, 0.88)',
  /** The same judgement on a white page, which needs no ground of its own. */
  accepted: '#00805A',
  refused: '#C81E4A',
  /** Over a picture that is being loaded. */
  veil: 'rgba(0, 0, 0, 0.5)',
  /** Over the screen behind a dialog. */
  backdrop: 'rgba(0, 0, 0, 0.68)',
  /** A card that lies lower than those beside it. */
  sunk: 'rgba(0, 0, 0, 0.05)',
  /** A figure on a grey card. */
  chip: '#EFEFEF',
  /** The quiet one among coloured cards. */
  ash: '#E8E8E8',
  /** News that has not been read. */
  unread: '#EFE5FF',
  /** In the place of what is being loaded. */
  bone: 'rgba(0, 0, 0, 0.08)',
  /** What puts something away, to be found again. */
  archive: '#0080FF',
  /** What takes something away for good. */
  trash: '#FC1D7B',
  /** The same for words, on white or on the pale ground beside it. */
  abandon: '#B8004F',
  abandonGround: '#FFE6F0',
  cardShadow: '5px 5px 10px rgba(0, 0, 0, 0.2)',
  avatarShadow: '2px 1px 6px rgba(0, 0, 0, 0.2)',
} as const;
