import { scaledFontSize } from '@/components/common/text/fontScale';

/** Height of three lines for a lesson's name and one for its brand, at the phone's font size. */
export const CAPTION_HEIGHT = Math.ceil((67 * scaledFontSize(13)) / 13);

/** Size of a tile with a square picture and a caption. */
export const LESSON_TILE = { width: 130, height: 138 + CAPTION_HEIGHT };
