import type { TextKey } from '@/localization/texts/types';
import type { NotificationPreference } from '@/records/launch';

type Group = { title: TextKey; items: readonly NotificationPreference[] };

/** Which pushes a member can switch off, in the order of the page. */
export const preferenceGroups: readonly Group[] = [
  {
    title: 'profile_notifications_lessons_products',
    items: ['notif_lesson_new', 'notif_product_new'],
  },
  { title: 'profile_notifications_battles', items: ['notif_battle', 'notif_battle_result'] },
  { title: 'profile_notifications_live', items: ['notif_live_comming', 'notif_live'] },
  { title: 'profile_notifications_trophies', items: ['notif_trophy'] },
  { title: 'profile_notifications_toolbox', items: ['notif_trainer_quiz'] },
  {
    title: 'profile_notifications_challenge',
    items: ['notif_challenge_month', 'notif_challenge_pos', 'notif_challenge_day'],
  },
];
