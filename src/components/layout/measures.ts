export { TITLE_MARGIN } from '@/components/common/useTitleWidth';

/** Margin of the feed at the sides of the screen. */
export const GUTTER = 20;

export const SECTION_GAP = 32;

/** Space between two tiles of a row. */
export const TILE_GAP = 14;

/** Wide screens centre the content in this width: its pictures are made for phones. */
export const MAX_WIDTH = 520;

/** Centres content of up to `MAX_WIDTH`. */
export const column = { alignSelf: 'center', maxWidth: MAX_WIDTH, width: '100%' } as const;
