import { color, flag, number, picture } from '@/records/settings/kinds';

export const battle = {
  limits: {
    multiple: number('battles_multiple_limit_daily'),
    pos: number('battles_pos_limit_daily'),
    individual: number('battles_versus_limit_daily'),
  },
  timeToWait: number('time_waiting_battle'),
  nbQuestions: number('nb_battle_answers'),
  battle_simple_switch: flag('battle_simple_switch'),
  battle_multiple_switch: flag('battle_multiple_switch'),
  battle_pos_switch: flag('battle_pos_switch'),
  backgroundColor: {
    general: color('battle_bg_color'),
    chip: color('battle_chip_xp_bg_color'),
    chrono: color('battle_chrono_bg_color'),
  },
  color: {
    title: color('battle_title_txt_color'),
    texte: color('battle_txt_color'),
    username: color('battle_name_color'),
    level: color('battle_grade_color'),
    categories: { title_1: color('battle_bt_section_1'), title_2: color('battle_bt_section_2') },
    chip: color('battle_chip_xp_txt_color'),
    chrono: color('battle_chrono_second_txt_color'),
    battle_btoff_section_2: color('battle_btoff_section_2'),
    battle_bt_section_2: color('battle_bt_section_2'),
    battle_chrono_txt_color: color('battle_chrono_txt_color'),
    user_selected_bg_color: color('user_selected_bg_color'),
  },
  icons: {
    win: picture('battle_icon_victory'),
    defeat: picture('battle_icon_defeat'),
    waiting: picture('battle_icon_wait'),
  },
  images: {
    logo: picture('battle_logo'),
    versus: picture('battle_versus_img'),
    win: picture('battle_bravo_img'),
    defeat: picture('battle_oups_img'),
    waiting: picture('battle_wait_img'),
    incentive: picture('battle_incentive_img'),
  },
};
