/** A part of a sentence that stays together on its line: a word, or a blank with its punctuation. */
export interface Piece {
  text: string;
  /** A space follows. */
  isApart: boolean;
}

const CLOSERS = '[.,;:!?%°€$)\\]”»’"\'…、。，．：；！？）」』ー]*';
/** Japanese and Chinese may go on in the next line after any letter. */
const LETTERS = '\\u3040-\\u30ff\\u3400-\\u9fff';

const pieces = new RegExp(
  `(?:[^#\\s${LETTERS}]*#\\d+|[${LETTERS}]|[^#\\s${LETTERS}]+|#)${CLOSERS}`,
  'g',
);

/** Cuts a sentence into what can be laid out in lines, blanks ("#1") included. */
export function piecesOf(sentence: string): Piece[] {
  return sentence.split(/\s+/).flatMap((word) => {
    const texts = word.match(pieces) ?? [];
    return texts.map((text, index) => ({ text, isApart: index === texts.length - 1 }));
  });
}
