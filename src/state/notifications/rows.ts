import type { RawNotification } from '@/records/notification';

type Rows = readonly RawNotification[];

export const readOf = (rows: Rows, id: number) =>
  rows.map((row) =>
    row.idnotification === id && !row.read_date ? { ...row, read_date: 'true' } : row,
  );

export const without = (rows: Rows, id: number) =>
  rows.filter(({ idnotification }) => idnotification !== id);
