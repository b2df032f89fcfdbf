import { BATTLE_STATUS } from '@/constants/enums';

/**
 * What the result of a battle shows, by its status: the picture's name under `pictures.battles`,
 * and the ends of the text keys `battle_selected_title_…` and `battle_selected_description_…`.
 */
export const battleSelectedConfig = {
  [BATTLE_STATUS.WIN]: { icons: 'modal_success', titles: 'success', descriptions: 'success' },
  [BATTLE_STATUS.WAITING]: { icons: 'modal_wait', titles: 'standby', descriptions: 'standby' },
  [BATTLE_STATUS.LOST]: { icons: 'modal_defeat', titles: 'defeat', descriptions: 'defeat' },
} as const;
