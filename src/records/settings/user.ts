import { color } from '@/records/settings/kinds';

export const user = {
  first: {
    title: color('user_cardfirst_title_color'),
    subtitle: color('user_cardfirst_subtitle_color'),
    backgroundColor: color('user_cardfirst_bg_color'),
    level: color('user_cardfirst_level_color'),
    xp: color('user_cardfirst_xp_color'),
    rank: color('user_cardfirst_rank_color'),
  },
  current: {
    title: color('user_mycard_title_color'),
    subtitle: color('user_mycard_subtitle_color'),
    backgroundColor: color('user_mycard_bg_color'),
    level: color('user_mycard_level_color'),
    xp: color('user_mycard_xp_color'),
    rank: color('user_mycard_rank_color'),
    name: { text1: color('user_myname_txt1_color'), text2: color('user_myname_txt2_color') },
    avatar: {
      level: color('user_myavatar_level_color'),
      ring: color('home_avatar_level_ring_color'),
    },
  },
  generic: { level: color('user_card_level_color'), xp: color('user_card_xp_color') },
};
