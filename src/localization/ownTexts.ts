import type { TextKey } from './texts/types';

/** Keys that the companies' dictionaries don't know: their texts are always ours. */
const OWN: readonly TextKey[] = [
  'chatbot_placeholder',
  'daily_question_get_xp',
  'daily_question_try_again',
  'learning_promotion_share_pdf',
  'profile_notifications_dashboard',
  'ranking_banner_link',
  'sponsor_rank_share',
];

export function isOwnText(key: string): boolean {
  return /^(common|chatbot_history)_/.test(key) || (OWN as readonly string[]).includes(key);
}
