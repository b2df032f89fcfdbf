import type { RawInAppNotification } from '@/records/notification';
import { isYes, type Loose, record, type YesNo } from '@/records/values';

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

/** The member's progress and rights, as the profile's answer brings them. */
export type KeyPoints = {
  xp: number;
  level: { xp_minimum: number } | null;
  next_level: { xp_minimum: number } | null;
  is_manager: boolean;
  can_be_sponsor: boolean;
  is_chatbot_available: boolean;
  can_create_challenge_team: boolean;
  like_manager: ManagerLike | null;
};

export function keyPointsGenerator(raw: Loose<RawKeyPoints>): KeyPoints {
  const points = record(raw);
  return {
    xp: points.xp,
    level: points.level ?? null,
    next_level: points.next_level ?? null,
    is_manager: isYes(points.is_manager),
    can_be_sponsor: isYes(points.can_be_sponsor),
    is_chatbot_available: isYes(points.is_chatbot_available),
    can_create_challenge_team: isYes(points.can_create_challenge_team),
    like_manager: points.like_manager,
  };
}
