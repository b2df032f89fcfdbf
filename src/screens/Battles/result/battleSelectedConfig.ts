import { BATTLE_STATUS } from '@/constants/enums';

const standby = {
  image: 'waiting',
  picture: 'modal_wait',
  title: 'battle_selected_title_standby',
  description: 'battle_selected_description_standby',
  view: 'battle_result_waiting',
} as const;

/**
 * Content of the result page by status: the company's picture (`image`) or ours (`picture`), the
 * texts, and the page's name in usage reports (`view`).
 */
export const battleSelectedConfig = {
  [BATTLE_STATUS.WIN]: {
    image: 'win',
    picture: 'modal_success',
    title: 'battle_selected_title_success',
    description: 'battle_selected_description_success',
    view: 'battle_result_win',
  },
  [BATTLE_STATUS.LOST]: {
    image: 'defeat',
    picture: 'modal_defeat',
    title: 'battle_selected_title_defeat',
    description: 'battle_selected_description_defeat',
    view: 'battle_result_lost',
  },
  [BATTLE_STATUS.WAITING]: standby,
  [BATTLE_STATUS.TODO]: standby,
} as const;
