export { TITLE_MARGIN } from '@/components/common/useTitleWidth';

/** What the feed keeps free at the sides of the screen. */
export const GUTTER = 20;

/** Between two sections. */
export const SECTION_GAP = 32;

/** Between two tiles of a row. */
export const TILE_GAP = 14;

/** On a wide screen the feed stands in the middle: its pictures are drawn for phones. */
export const MAX_WIDTH = 520;

/** What stands there, as wide as it may be. */
export const column = { alignSelf: 'center', maxWidth: MAX_WIDTH, width: '100%' } as const;
