import { battle } from '@/records/settings/battle';
import {
  animations,
  annexes,
  auth,
  general,
  live,
  newsletter,
  onboarding,
  promo,
} from '@/records/settings/company';
import { home } from '@/records/settings/home';
import { flag } from '@/records/settings/kinds';
import { learning } from '@/records/settings/learning';
import { profile } from '@/records/settings/profile';
import { quiz } from '@/records/settings/quiz';
import { ranking } from '@/records/settings/ranking';
import { sponsor } from '@/records/settings/sponsor';
import { toolbox } from '@/records/settings/toolbox';
import { user } from '@/records/settings/user';

/** A company's branding and switches: where a screen finds each, and the key it is sent under. */
export const settingsTable = {
  labelsIsAvailable: flag('learning_comment_formated_switch'),
  annexes,
  general,
  user,
  auth,
  onboarding,
  home,
  learning,
  battle,
  quiz,
  ranking,
  animations,
  profile,
  toolbox,
  live,
  newsletter,
  promo,
  sponsor,
};
