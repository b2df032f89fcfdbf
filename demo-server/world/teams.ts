import type { Company, Member } from './types.ts';

/** The colleagues whom a manager leads: those of the same shop who have been here. */
export const ledBy = ({ members }: Company, manager: Member): Member[] =>
  members.filter(
    (member) =>
      member !== manager && member.idstore_pos === manager.idstore_pos && !member.firstLogin,
  );
