import { drawnSize } from '@/components/common/text/growth';

/** Three lines for a lesson's name and one for its brand, as tall as the phone draws them. */
export const TILE_WORDS = Math.ceil((67 * drawnSize(13)) / 13);

/** A square picture, and the words under it. */
export const LESSON_TILE = { width: 130, height: 138 + TILE_WORDS };
