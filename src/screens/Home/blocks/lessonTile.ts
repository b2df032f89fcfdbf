import { scaledFontSize } from '@/components/common/text/fontScale';

/** Three lines for a lesson's name and one for its brand, as tall as the phone draws them. */
export const CAPTION_HEIGHT = Math.ceil((67 * scaledFontSize(13)) / 13);

/** A square picture, and the words under it. */
export const LESSON_TILE = { width: 130, height: 138 + CAPTION_HEIGHT };
