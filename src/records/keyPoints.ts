import type { RawInAppNotification } from '@/records/notification';
import type { YesNo } from '@/records/values';

export type ManagerLike = 'like_1' | 'like_2' | 'like_3';

/** The member's counters and rights, sent beside `response`. */
export type RawKeyPoints = {
  /** Waiting battles. */
  battles: number;
  /** Unread notifications. */
  notifications: number;
  notification: RawInAppNotification[];
  xp: number;
  level: { xp_minimum: number };
  next_level: { xp_minimum: number };
  is_manager: YesNo;
  can_be_sponsor: YesNo;
  is_chatbot_available: YesNo;
  can_create_challenge_team: YesNo;
  like_manager: ManagerLike | null;
};
