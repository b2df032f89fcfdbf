import type { StoreSettings } from '@/records/settings/storeSettings';
import { quizColors } from '@/theme/quizColors';

/** State of an answer. `missed`: right, but not chosen. */
export type AnswerMark = 'open' | 'chosen' | 'right' | 'wrong' | 'missed';

const pairs = { chosen: 'selected', right: 'correct', missed: 'correct', wrong: 'wrong' } as const;

export const builtInColors = (mark: AnswerMark) =>
  quizColors[mark === 'open' ? 'base' : pairs[mark]];

/** The colours of a quiz answer: the company's, or else ours. */
export const quizColorGenerator = (mark: AnswerMark, settings: StoreSettings['quiz'] | null) =>
  settings?.[mark === 'open' ? 'neutre' : pairs[mark]] ?? builtInColors(mark);
