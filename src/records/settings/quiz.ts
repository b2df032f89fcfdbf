import { color, colorOr, constant, picture } from '@/records/settings/kinds';
import { quizColors } from '@/theme/quizColors';

const { base, selected, correct, wrong } = quizColors;

/** Without colours of the company's own, right and wrong answers must still look different. */
export const quiz = {
  neutre: {
    backgroundColor: constant(base.backgroundColor),
    color: colorOr('qz_neutre_txt_color', base.color),
  },
  selected: {
    backgroundColor: colorOr('qz_select', selected.backgroundColor),
    color: colorOr('qz_select_txt_color', selected.color),
  },
  correct: {
    backgroundColor: colorOr('qz_right', correct.backgroundColor),
    color: colorOr('qz_select_txt_color', correct.color),
  },
  wrong: {
    backgroundColor: colorOr('qz_wrong', wrong.backgroundColor),
    color: colorOr('qz_select_txt_color', wrong.color),
  },
  images: {
    gold: picture('medal_gold'),
    silver: picture('medal_silver'),
    bronze: picture('medal_bronze'),
  },
  quiz_info_text: color('qz_info_txt_color'),
};
