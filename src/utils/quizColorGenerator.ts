import type { Correction } from '@/records/question';
import type { StoreSettings } from '@/records/settings/storeSettings';
import { quizColors } from '@/theme/quizColors';

type AnswerState = {
  /** The answer's id. */
  id: number;
  /** The ids that the member has chosen. */
  selected: readonly number[];
  corrections: Correction['answers'];
  /** The choice is final and the correction shows. */
  confirm: boolean;
  settings?: StoreSettings['quiz'];
  /** In matching questions `corrections` and `response` hold pairs. */
  isConnect?: boolean;
  response?: readonly (readonly [number, number])[];
};

type ColorPair = { backgroundColor: string; color: string };

/** A company that left the ground to us gets our text colour on it too. */
function pairOf(settings: AnswerState['settings'], state: 'selected' | 'correct' | 'wrong') {
  const ours = quizColors[state];
  const theirs = settings?.[state];
  return theirs && theirs.backgroundColor !== ours.backgroundColor ? theirs : ours;
}

/** The colours of one answer of a quiz. */
export function quizColorGenerator(answer: AnswerState): ColorPair {
  const { id, selected, corrections, confirm, settings, isConnect } = answer;
  const isSelected = selected.includes(id);
  if (isConnect) {
    if (!isSelected) return quizColors.base;
    if (!confirm) return pairOf(settings, 'selected');
    return pairOf(settings, isWellPaired(answer) ? 'correct' : 'wrong');
  }
  if (confirm && corrections.includes(id)) return pairOf(settings, 'correct');
  if (isSelected) return pairOf(settings, confirm ? 'wrong' : 'selected');
  return settings?.neutre ?? quizColors.base;
}

/** An answer without a partner has nothing wrong about it. */
function isWellPaired({ id, corrections, response = [] }: AnswerState): boolean {
  const made = response.find((pair) => pair.includes(id)) ?? [];
  const right = corrections.find((pair) => Array.isArray(pair) && pair.includes(id));
  return made.every((other) => Array.isArray(right) && right.includes(other));
}
