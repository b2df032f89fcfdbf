import { color } from '@/records/settings/kinds';

export const sponsor = {
  color: {
    sponsor_titlepart1: color('sponsor_titlepart1_text_color'),
    sponsor_titlepart2: color('sponsor_titlepart2_text_color'),
    sponsor_text: color('sponsor_text_color'),
    sponsor_up_titlepart1: color('sponsor_up_titlepart1_text_color'),
    sponsor_up_titlepart2: color('sponsor_up_titlepart2_text_color'),
    sponsor_up_text: color('sponsor_up_text_color'),
  },
  backgroundColor: {
    rank: color('sponsor_rank_bg_color'),
    sponsor_up: color('sponsor_up_bg_color'),
  },
};
