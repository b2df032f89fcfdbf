import type { Scope } from './rankings.ts';

/** A ranking that has a poster, a start and an end of its own. */
export type Contest = {
  idcontest: number;
  type: 'member' | 'pos';
  title: string;
  poster: string;
  picture: string;
  from: number;
  until: number;
  categories: number[];
  /** Medals that a member needs to be listed. */
  medals: number | null;
};

export const isOver = ({ until }: Contest, now = Date.now()) => until <= now;

export const scopeOf = ({ from, until, categories, medals }: Contest): Scope => ({
  from,
  until,
  categories,
  medals: medals ?? undefined,
});
