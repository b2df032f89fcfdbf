import { color, colorOr, constant, picture } from '@/records/settings/kinds';
import { quizColors } from '@/theme/quizColors';

const { base, selected, correct, wrong } = quizColors;

/**
 * Right and wrong answers must look different even if the company sets no colours. Text colours
 * have no default here: the screen picks one that is readable on the background.
 */
export const quiz = {
  neutre: {
    backgroundColor: constant(base.backgroundColor),
    color: color('qz_neutre_txt_color'),
  },
  selected: {
    backgroundColor: colorOr('qz_select', selected.backgroundColor),
    color: color('qz_select_txt_color'),
  },
  correct: {
    backgroundColor: colorOr('qz_right', correct.backgroundColor),
    color: color('qz_select_txt_color'),
  },
  wrong: {
    backgroundColor: colorOr('qz_wrong', wrong.backgroundColor),
    color: color('qz_select_txt_color'),
  },
  images: {
    gold: picture('medal_gold'),
    silver: picture('medal_silver'),
    bronze: picture('medal_bronze'),
  },
  quiz_info_text: color('qz_info_txt_color'),
};
