import type { RawNotification } from '@/records/notification';

type Row = Pick<RawNotification, 'idnotification' | 'read_date'>;

export const markRead = <One extends Row>(rows: readonly One[], id: number) =>
  rows.map((row) =>
    row.idnotification === id && !row.read_date ? { ...row, read_date: 'true' } : row,
  );

export const without = <One extends Row>(rows: readonly One[], id: number) =>
  rows.filter(({ idnotification }) => idnotification !== id);
