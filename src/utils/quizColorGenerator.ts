import type { StoreSettings } from '@/records/settings/storeSettings';
import { quizColors } from '@/theme/quizColors';

/** How an answer stands: chosen or not and, once the choice is final, how it was. */
export type AnswerMark = 'open' | 'chosen' | 'right' | 'wrong' | 'missed';

const pairs = { chosen: 'selected', right: 'correct', missed: 'correct', wrong: 'wrong' } as const;

export const builtInColors = (mark: AnswerMark) =>
  quizColors[mark === 'open' ? 'base' : pairs[mark]];

/** The colours of one answer of a quiz, the company's where it has chosen any. */
export const quizColorGenerator = (mark: AnswerMark, settings: StoreSettings['quiz'] | null) =>
  settings?.[mark === 'open' ? 'neutre' : pairs[mark]] ?? builtInColors(mark);
