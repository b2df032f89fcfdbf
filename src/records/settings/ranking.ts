import { color, flag, picture, text } from '@/records/settings/kinds';

export const ranking = {
  is_ranking_hide: flag('is_ranking_hide'),
  ranking_banner_image: picture('ranking_banner_image'),
  ranking_banner_url: text('ranking_banner_url'),
  is_ranking_link_extern: flag('is_ranking_link_extern'),
  ranking_title_txt_color: color('ranking_title_txt_color'),
  images: { breakfast: picture('classement_img') },
  backgroundColor: color('classement_bg_color'),
  categories: color('classement_bt_section'),
  title: color('classement_title_txt_color'),
  filter: {
    backgroundColor: color('classement_filtre_bg_color'),
    title: color('classement_filtre_title_txt_color'),
    tags: {
      inactive: {
        backgroundColor: color('classement_filtre_btoff_color'),
        color: color('classement_filtre_btoff_txt_color'),
      },
      active: {
        color: color('classement_filtre_bton_txt_color'),
        backgroundColor: color('classement_filtre_bton_color'),
      },
    },
  },
  classement_banner_btseeall_color: color('classement_banner_btseeall_color'),
  classement_archive_title_part1: color('classement_archive_title_part1'),
  classement_archive_title_part2: color('classement_archive_title_part2'),
  classement_archive_current_txt_color: color('classement_archive_current_txt_color'),
  classement_archive_current_bg_color: color('classement_archive_current_bg_color'),
};
