import type { Answer } from '@/records/answer';
import { type Loose, record, type YesNo } from '@/records/values';

/** What a notification opens; its type says which of them is set. */
export type NotificationTarget = {
  idproduct?: number;
  idlesson?: number;
  idcollection?: number;
  idbattle?: number;
  idcategory_store?: number;
  idvideo?: number;
  idnotification?: number;
  link?: string;
  content?: string;
};

/** A message shown over the app. */
export type RawInAppNotification = {
  idnotification: number;
  type: string;
  title: string;
  body: string;
  create_date: string;
  image?: string;
  data: NotificationTarget;
};

/** An entry of the notification centre. */
export type RawNotification = {
  idnotification: number;
  idnotification_campaign: number;
  type: string;
  title: string;
  body: string;
  large_text: string;
  create_date: string;
  /** Null or empty while unread. */
  read_date: string | null;
  hide: YesNo;
  image_link: string | null;
  icone_link: string | null;
  data: NotificationTarget;
};

export type NotificationListAnswer = Answer<{
  notifications: RawNotification[];
  total: number;
  /** The requested offset: 0 replaces the loaded list, any other appends to it. */
  offset: number;
}> & { member_key_points: { notifications: number } };

export type Notification = {
  /** React's key in lists. */
  key: number;
  idnotification: number;
  title: string;
  body: string;
  /** Null or empty while unread. */
  read_date: string | null;
  create_date: string;
  data: NotificationTarget;
  type: string;
  image_link: string | null;
};

export function notificationGenerator(raw: Loose<RawNotification>): Notification {
  const notification = record(raw);
  return {
    key: notification.idnotification,
    idnotification: notification.idnotification,
    title: notification.title,
    body: notification.body,
    read_date: notification.read_date,
    create_date: notification.create_date,
    data: record(notification.data),
    type: notification.type,
    image_link: notification.image_link,
  };
}
