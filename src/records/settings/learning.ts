import { color, flag, picture } from '@/records/settings/kinds';

export const learning = {
  learning_price_astrisk: flag('learning_price_astrisk'),
  learning_networkBt_color: color('learning_networkBt_color'),
  learning_like_switch: flag('learning_like_switch'),
  learning_pin_switch: flag('learning_pin_switch'),
  learning_comment_switch: flag('learning_comment_switch'),
  learning_share_switch: flag('learning_share_switch'),
  learning_collection_social_switch: flag('learning_collection_social_switch'),
  backgroundColor: {
    general: color('learning_bg_color'),
    search: color('learning_search_bg'),
    evaluation_admin: color('learning_evaladmin_bg_color'),
  },
  color: {
    categories: color('learning_bt_category'),
    search: color('learning_search_title_style'),
    section: color('learning_title_section'),
    title_1: color('learning_titlepart1_text_color'),
    title_2: color('learning_titlepart2_text_color'),
  },
  images: { defeat: picture('learning_oups_img'), win: picture('learning_bravo_img') },
  search: {
    title: color('learning_search_title_txt_color'),
    titlePart1: color('learning_search_titlepart1_color'),
    titlePart2: color('learning_search_titlepart2_color'),
  },
  share: { enabled: flag('learning_share_switch') },
  stat: { enabled: flag('learning_stat_switch') },
  videoview: { enabled: flag('learning_video_nbvue_switch') },
  learning_fullscreen_switch: { enabled: flag('learning_fullscreen_switch') },
  comment: {
    enabled: flag('learning_comment_switch'),
    titlePart1: color('learning_comment_titlepart1_color'),
    titlePart2: color('learning_comment_titlepart2_color'),
  },
  product: {
    titlePart1: color('learning_product_titlepart1_color'),
    titlePart2: color('learning_product_titlepart2_color'),
    stat: {
      titlePart1: color('learning_product_stat_titlepart1_color'),
      titlePart2: color('learning_product_stat_titlepart2_color'),
    },
  },
};
