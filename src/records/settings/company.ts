import { color, flag, picture, text } from '@/records/settings/kinds';

export const annexes = {
  button: {
    backgroundColor: color('annexe_btoff_bg_color'),
    color: color('annexe_btoff_txt_color'),
  },
  title: color('annexe_title_color'),
};

export const general = {
  deleting: {
    user_delete_delayDeletion: text('user_delete_delayDeletion'),
    user_delete_switch: flag('user_delete_switch'),
    user_delete_delayRetract: text('user_delete_delayRetract'),
  },
  buttons: {
    primary: { backgroundColor: color('bt_1'), color: color('bt_1_txt_color') },
    secondary: { backgroundColor: color('bt_2'), color: color('bt_2_txt_color') },
    timecode: color('bt_3'),
  },
  progressBar: color('bar_progress_color'),
  promotions: { backgroundColor: color('bt_promo_bg_color'), border: color('bt_promo_border') },
  logo: picture('enseigne_quorvel_logo'),
  bottomNav: {
    active: color('menu_bt_on_color'),
    notification: {
      backgroundColor: color('menu_chip_color'),
      color: color('menu_chip_txt_color'),
    },
    iconHomeOn: picture('menu_bt_home_img_on'),
    iconHomeOff: picture('menu_bt_home_img_off'),
    iconLearningOn: picture('menu_bt_learning_img_on'),
    iconLearningOff: picture('menu_bt_learning_img_off'),
    iconBattleOn: picture('menu_bt_battle_img_on'),
    iconBattleOff: picture('menu_bt_battle_img_off'),
    iconRankingOn: picture('menu_bt_ranking_img_on'),
    iconRankingOff: picture('menu_bt_ranking_img_off'),
    iconToolsOn: picture('menu_bt_tools_img_on'),
    iconToolsOff: picture('menu_bt_tools_img_off'),
  },
  pos: {
    current: color('mystore_bg_color'),
    others: color('otherstore_bg_color'),
    illustration: picture('store_pos_picture'),
  },
  isRegister: flag('enseigne_register_switch'),
  categories_parent_switch: flag('categories_parent_switch'),
  auth_socity_switch: flag('auth_socity_switch'),
  auth_phone_switch: flag('auth_phone_switch'),
  auth_language_switch: flag('auth_language_switch'),
  enseigne_multicompte_switch: flag('enseigne_multicompte_switch'),
  newsletterAvailable: flag('ens_newsletter_switch'),
  showBrandsCategory: flag('enseigne_brand_switch'),
  coinsAvailable: flag('ens_coin_switch'),
  showSkillCategory: flag('enseigne_skill_switch'),
  loading: { color: color('enseigne_loading_txt_color') },
  inactiveCard: color('user_card_disable_bg'),
  notification: {
    home_notif_bell_color: color('home_notif_bell_color'),
    home_notif_bell_txt_bg_color: color('home_notif_bell_txt_bg_color'),
    home_notif_bell_txt_color: color('home_notif_bell_txt_color'),
    home_notif_view_bg_color: color('home_notif_view_bg_color'),
    home_notif_view_close_color: color('home_notif_view_close_color'),
    home_notif_view_part1_txt_color: color('home_notif_view_part1_txt_color'),
    home_notif_view_part2_txt_color: color('home_notif_view_part2_txt_color'),
    home_notif_view_card_clicked_color: color('home_notif_view_card_clicked_color'),
  },
  stocks: { learning_stock_switch: flag('learning_stock_switch') },
};

export const auth = {
  backgroundColor: color('connexion_bg_color'),
  swap_account: flag('connexion_swap_account'),
};

export const onboarding = { color: color('onboarding_card_title_color') };

export const animations = {
  backgroundColor: {
    bonusOfDay: color('bonusjour_bg_color'),
    challengeOfMonth: color('challengemois_bg_color'),
    teamChallenge: color('challengeequipe_bg_color'),
    dayChallenge: color('defisjour_bg_color'),
  },
  images: {
    bonusOfDay: picture('bonusjour_icon'),
    challengeOfMonth: picture('challengemois_icon'),
    teamChallenge: picture('challengeequipe_icon'),
  },
};

export const live = {
  color: text('live_title_color'),
  backgroundColor: text('live_bg_color'),
  image: picture('live_thanks_img'),
};

export const newsletter = {
  isAvailable: flag('ens_newsletter_switch'),
  images: {
    footer: picture('lostpassword_footer_picture'),
    header: picture('lostpassword_header_picture'),
  },
  color: { header: text('lostpassword_color_banner'), shadow: text('lostpassword_color_shadow') },
};

export const promo = { bao_promo_product_bg_color: color('bao_promo_product_bg_color') };
