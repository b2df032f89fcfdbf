/** A part of a sentence that stays together on its line: a word, or a blank with its punctuation. */
export interface Piece {
  text: string;
  /** A space follows. */
  hasSpaceAfter: boolean;
}

const CLOSERS = '[.,;:!?%°€$)\\]”»’"\'…、。，．：；！？）」』ー]*';
/** Japanese and Chinese may go on in the next line after any letter. */
const LETTERS = '\\u3040-\\u30ff\\u3400-\\u9fff';

const pieces = new RegExp(
  `(?:[^#\\s${LETTERS}]*#\\d+|[${LETTERS}]|[^#\\s${LETTERS}]+|#)${CLOSERS}`,
  'g',
);

/** Splits a sentence into pieces between which a line may break; blanks ("#1") are pieces too. */
export function piecesOf(sentence: string): Piece[] {
  return sentence.split(/\s+/).flatMap((word) => {
    const texts = word.match(pieces) ?? [];
    return texts.map((text, index) => ({ text, hasSpaceAfter: index === texts.length - 1 }));
  });
}
