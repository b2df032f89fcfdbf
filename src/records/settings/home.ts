import { color, constant, picture } from '@/records/settings/kinds';
import { colors } from '@/theme/theme';

export const home = {
  section: {
    home_section_title_txt_color: color('home_section_title_txt_color'),
    home_section_title_underscore_color: color('home_section_title_underscore_color'),
    home_section_play_color: color('home_section_play_color'),
    home_section_seeall_bt_txt_color: color('home_section_seeall_bt_txt_color'),
    home_banner_video_bt_bg_color: color('home_banner_video_bt_bg_color'),
    home_banner_video_bt_txt_color: color('home_banner_video_bt_txt_color'),
  },
  popup: {
    info_did_bt_color: color('home_popup_info_did_bt_color'),
    info_did_bt_txt_color: color('home_popup_info_did_bt_txt_color'),
    info_todo_bt_color: color('home_popup_info_todo_bt_color'),
    info_todo_bt_txt_color: color('home_popup_info_todo_bt_txt_color'),
    delete_bt_bg_color: color('home_popup_delete_bt_bg_color'),
    delete_bt_txt_color: color('home_popup_delete_bt_txt_color'),
  },
  actuality: {
    bg_color: color('home_actuality_bg_color'),
    close_color: color('home_actuality_close_color'),
    part1_txt_color: color('home_actuality_part1_txt_color'),
    part2_txt_color: color('home_actuality_part2_txt_color'),
  },
  backgroundColor: { general: color('home_bg_color') },
  title_1: color('home_titlepart1_text_color'),
  title_2: color('home_titlepart2_text_color'),
  graphic_1: color('home_title_graphic1_color'),
  graphic_2: color('home_title_graphic2_color'),
  bonus_jour: { backgroundColor: color('bonusjour_bg_color'), icon: picture('bonusjour_icon') },
  challenge_mois: {
    backgroundColor: color('challengemois_bg_color'),
    icon: picture('challengemois_icon'),
  },
  defis_jour: { backgroundColor: color('defisjour_bg_color') },
  news: { backgroundColor: constant(colors.white), tag: color('home_new_bg_color') },
  battles: {
    icon: picture('battle_logo'),
    backgroundColor: color('battle_bg_color'),
    color: color('home_battle_txt_color'),
  },
  challenge_team: {
    icon: picture('challengeequipe_icon'),
    teamchallenge_topbg: color('teamchallenge_topbg'),
    teamchallenge_toptext: color('teamchallenge_toptext'),
    teamchallenge_home_section: color('teamchallenge_home_section'),
    teamchallenge_step_progress: color('teamchallenge_step_progress'),
    teamchallenge_step_selection: color('teamchallenge_step_selection'),
    teamchallenge_step_highlight: color('teamchallenge_step_highlight'),
    teamchallenge_step_barrenumber: color('teamchallenge_step_barrenumber'),
    teamchallenge_step_btquizreloadbg: color('teamchallenge_step_btquizreloadbg'),
    teamchallenge_step_btquizreloadtxt: color('teamchallenge_step_btquizreloadtxt'),
    teamchallenge_reminderbg: color('teamchallenge_reminderbg'),
    teamchallenge_remindertxt: color('teamchallenge_remindertxt'),
    backgroundColor: color('challengeequipe_bg_color'),
  },
};
