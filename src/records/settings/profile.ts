import { color, picture } from '@/records/settings/kinds';

export const profile = {
  backgroundColor: { general: color('profil_bg_color') },
  color: {
    info_1: color('profil_info1_color'),
    info_2: color('profil_info2_color'),
    section: color('profil_bt_section'),
    profil_account_btDeleteColor: color('profil_account_btDeleteColor'),
    profil_account_pinNotificationColor: color('profil_account_pinNotificationColor'),
  },
  images: {
    manage: picture('adddelete_user_icon'),
    DBManager_likeIconeOne: picture('DBManager_likeIconeOne'),
    DBManager_likeIconeTwo: picture('DBManager_likeIconeTwo'),
    DBManager_likeIconeThree: picture('DBManager_likeIconeThree'),
  },
};
