import type { OnOff } from '@/records/values';

export type RawTrophy = {
  idtrophy: number;
  name: string;
  picture: string;
  start_date: string;
  end_date: string;
  lock_description: string;
  unlock_description: string;
  status: OnOff;
};
