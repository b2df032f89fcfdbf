import { colors } from '@/theme/theme';

/** The colours of an answer in a quiz, by its state. */
export const quizColors = {
  base: { backgroundColor: '#f7f7f7', color: colors.grey },
  selected: { backgroundColor: colors.challenge, color: colors.defi },
  correct: { backgroundColor: colors.battle, color: colors.profil },
  wrong: { backgroundColor: colors.live, color: colors.white },
} as const;
