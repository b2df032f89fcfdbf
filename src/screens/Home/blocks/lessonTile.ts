/** A square picture, two lines for the lesson's name and one for its brand. */
export const LESSON_TILE = { width: 130, height: 188 };
