import type { RawSettings } from '../../src/records/settings/raw.ts';

/** A company's colours for all screens, six hex digits each. */
export type Palette = {
  /** Colour of buttons and titles. */
  main: string;
  onMain: string;
  /** Background of dark pages: sign-in, loading, ranking. */
  deep: string;
  /** Colour of highlights. */
  accent: string;
  onAccent: string;
  /** Colour of tinted pages and quiet buttons. */
  soft: string;
  paper: string;
  ink: string;
  quiet: string;
};

const WHITE = 'FFFFFF';
const RIGHT = '00874F';
const WRONG = 'DB2F3F';

// biome-ignore format: one a line would fill six screens
const KEYS: Record<keyof Palette, readonly (keyof RawSettings)[]> = {
  main: [
    'bt_1', 'annexe_title_color', 'bt_promo_bg_color', 'menu_bt_on_color', 'otherstore_bg_color',
    'home_notif_view_part1_txt_color', 'user_myavatar_level_color',
    'user_card_level_color', 'user_card_xp_color', 'onboarding_card_title_color',
    'bao_promo_product_bg_color', 'home_section_seeall_bt_txt_color',
    'home_section_title_underscore_color', 'home_popup_info_todo_bt_color',
    'home_actuality_part1_txt_color', 'home_titlepart1_text_color', 'home_title_graphic2_color',
    'challengemois_bg_color', 'challengeequipe_bg_color', 'teamchallenge_toptext',
    'teamchallenge_home_section', 'teamchallenge_step_progress', 'teamchallenge_step_selection',
    'teamchallenge_step_btquizreloadbg', 'learning_networkBt_color', 'learning_bt_category',
    'learning_title_section', 'learning_titlepart1_text_color', 'learning_product_titlepart1_color',
    'learning_product_stat_titlepart1_color', 'qz_select', 'qz_info_txt_color',
    'battle_chip_xp_bg_color', 'battle_title_txt_color', 'battle_name_color', 'battle_bt_section_1',
    'battle_bt_section_2', 'battle_chrono_second_txt_color', 'classement_bt_section',
    'profil_info1_color', 'profil_bt_section', 'bao_txt_color', 'bao_bt_color',
    'sponsor_titlepart1_text_color', 'sponsor_up_titlepart1_text_color',
    'classement_archive_title_part1', 'classement_archive_current_bg_color', 'bao_scan_bg_color',
    'bao_sponsor_bg_color', 'ranking_title_txt_color',
  ],
  onMain: [
    'bt_1_txt_color', 'home_popup_info_todo_bt_txt_color', 'teamchallenge_step_btquizreloadtxt',
    'qz_select_txt_color', 'classement_archive_current_txt_color',
    'learning_search_titlepart2_color', 'classement_filtre_btoff_txt_color',
    'user_mycard_title_color', 'user_mycard_subtitle_color', 'user_mycard_level_color',
    'bt_2_txt_color',
  ],
  deep: [
    'connexion_bg_color', 'bt_2', 'user_mycard_bg_color', 'classement_bg_color',
    'classement_filtre_bg_color', 'learning_bg_color', 'learning_search_bg',
    'learning_evaladmin_bg_color', 'profil_bg_color', 'user_myname_txt2_color',
    'bao_comparator_bg_color',
  ],
  accent: [
    'bt_3', 'bar_progress_color', 'bt_promo_border', 'menu_chip_color', 'mystore_bg_color',
    'enseigne_loading_txt_color', 'home_notif_bell_txt_bg_color', 'user_cardfirst_bg_color',
    'user_mycard_xp_color', 'user_mycard_rank_color', 'home_avatar_level_ring_color',
    'bonusjour_bg_color', 'defisjour_bg_color', 'home_section_play_color',
    'home_title_graphic1_color', 'home_new_bg_color', 'teamchallenge_step_highlight',
    'learning_search_title_style', 'learning_search_titlepart1_color', 'battle_grade_color',
    'battle_chip_xp_txt_color', 'classement_title_txt_color', 'classement_filtre_title_txt_color',
    'classement_banner_btseeall_color', 'profil_info2_color', 'bao_promo_bg_color',
    'bao_challengeequipe_bg_color',
  ],
  onAccent: [
    'menu_chip_txt_color', 'home_notif_bell_txt_color', 'user_cardfirst_title_color',
    'user_cardfirst_subtitle_color', 'user_cardfirst_xp_color', 'user_cardfirst_rank_color',
    'user_cardfirst_level_color',
  ],
  soft: [
    'home_notif_view_card_clicked_color', 'home_popup_info_did_bt_color',
    'home_popup_delete_bt_bg_color', 'teamchallenge_topbg', 'teamchallenge_reminderbg',
    'battle_bg_color', 'battle_chrono_bg_color', 'battle_btoff_section_2', 'user_selected_bg_color',
    'sponsor_rank_bg_color', 'sponsor_up_bg_color', 'bao_bg_color', 'live_bg_color',
  ],
  paper: [
    'home_bg_color', 'home_notif_view_bg_color', 'home_actuality_bg_color', 'user_card_disable_bg',
    'annexe_btoff_bg_color',
  ],
  ink: [
    'home_notif_bell_color', 'home_notif_view_part2_txt_color',
    'home_section_title_txt_color', 'home_banner_video_bt_txt_color',
    'home_popup_info_did_bt_txt_color', 'home_popup_delete_bt_txt_color',
    'home_actuality_part2_txt_color', 'home_titlepart2_text_color',
    'home_battle_txt_color', 'teamchallenge_step_barrenumber', 'teamchallenge_remindertxt',
    'learning_titlepart2_text_color', 'learning_search_title_txt_color',
    'learning_comment_titlepart1_color', 'learning_comment_titlepart2_color',
    'learning_product_titlepart2_color', 'learning_product_stat_titlepart2_color',
    'qz_neutre_txt_color', 'battle_txt_color', 'battle_chrono_txt_color',
    'classement_filtre_bton_txt_color', 'sponsor_titlepart2_text_color', 'sponsor_text_color',
    'sponsor_up_titlepart2_text_color', 'sponsor_up_text_color', 'classement_archive_title_part2',
  ],
  quiet: [
    'user_myname_txt1_color', 'classement_filtre_btoff_color', 'profil_account_btDeleteColor',
    'profil_account_pinNotificationColor', 'annexe_btoff_txt_color',
  ],
};

export function brandColours(palette: Palette): RawSettings {
  const colours = Object.entries(KEYS).flatMap(([role, keys]) =>
    keys.map((key) => [key, palette[role as keyof Palette]]),
  );
  return {
    ...Object.fromEntries(colours),
    home_banner_video_bt_bg_color: palette.accent,
    classement_filtre_bton_color: WHITE,
    // The app puts a dark disc behind these crosses.
    home_notif_view_close_color: WHITE,
    home_actuality_close_color: WHITE,
    qz_right: RIGHT,
    qz_wrong: WRONG,
    bao_form_bg_color: '0B7F73',
    bao_link_bg_color: 'C2410C',
    bao_faq_bg_color: 'D12D3F',
    bao_contact_bg_color: '8E4EC6',
    bao_chatbot_bg_color: '0070D6',
    bao_app_bg_color: '1F8049',
    bao_live_bg_color: 'D42B72',
    DBManager_bg_color: palette.deep,
  };
}
