/*
 * Sums up what waits for a member and how far they have come: battles, notices, experience and
 * level. Notices have two forms, a short one for messages inside the app and a full one for the
 * list of notifications.
 */
import type { RawKeyPoints } from '../../src/records/keyPoints.ts';
import type { RawInAppNotification, RawNotification } from '../../src/records/notification.ts';
import { waitingBattles } from '../world/battles.ts';
import { dateText } from '../world/dates.ts';
import { levelsAround, xpOf } from '../world/progress.ts';
import type { Company, Member, Notice } from '../world/types.ts';

/**
 * The image is left out when the notice has no icon, while the full form keeps its icon field as
 * it is.
 */
const inApp = (notice: Notice): RawInAppNotification => ({
  idnotification: notice.idnotification,
  type: notice.type,
  title: notice.title,
  body: notice.body,
  create_date: dateText(notice.at),
  ...(notice.icon && { image: notice.icon }),
  data: notice.target,
});

/**
 * A notice has one id, which serves for both the notification and its campaign. An unread notice
 * has null as its read date.
 */
export const rawNotification = (notice: Notice): RawNotification => ({
  idnotification: notice.idnotification,
  idnotification_campaign: notice.idnotification,
  type: notice.type,
  title: notice.title,
  body: notice.body,
  large_text: notice.large_text,
  create_date: dateText(notice.at),
  read_date: notice.readAt === null ? null : dateText(notice.readAt),
  hide: 'no',
  image_link: notice.picture,
  icone_link: notice.icon,
  data: notice.target,
});

export const unread = ({ notices }: Member) =>
  notices.filter((notice) => notice.readAt === null).length;

export function keyPoints(company: Company, member: Member): RawKeyPoints {
  // Worked out once, so that the xp shown and the two levels around it agree.
  const xp = xpOf(member);
  const { level, next } = levelsAround(company, xp);
  // The count uses readAt and the list uses `viewed`. These are separate marks, so a notice
  // already viewed in the app can still count as unread.
  return {
    battles: waitingBattles(company, member.idmember, Date.now()).length,
    notifications: unread(member),
    notification: member.notices.filter((notice) => !notice.viewed).map(inApp),
    xp,
    level: { xp_minimum: level.xp_minimum },
    next_level: { xp_minimum: next.xp_minimum },
    is_manager: member.isManager ? 'yes' : 'no',
    can_be_sponsor: 'yes',
    is_chatbot_available: 'yes',
    can_create_challenge_team: member.isManager ? 'yes' : 'no',
    like_manager: member.managerLike,
  };
}
