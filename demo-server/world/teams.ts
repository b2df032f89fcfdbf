import type { Company, Member } from './types.ts';

/** A manager's team: colleagues of the same shop who have signed in before. */
export const ledBy = ({ members }: Company, manager: Member): Member[] =>
  members.filter(
    (member) =>
      member !== manager && member.idstore_pos === manager.idstore_pos && !member.firstLogin,
  );
