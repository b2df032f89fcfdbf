import type { StoreSettings } from '@/records/settings/storeSettings';
import { quizColors } from '@/theme/quizColors';

/** How an answer stands: chosen or not and, once the choice is final, how it was. */
export type AnswerMark = 'open' | 'chosen' | 'right' | 'wrong' | 'missed';

const pairs = { chosen: 'selected', right: 'correct', missed: 'correct', wrong: 'wrong' } as const;

/** The colours of one answer of a quiz, the company's where it has chosen any. */
export function quizColorGenerator(mark: AnswerMark, settings?: StoreSettings['quiz'] | null) {
  if (mark === 'open') return settings?.neutre ?? quizColors.base;
  return settings?.[pairs[mark]] ?? quizColors[pairs[mark]];
}
