import type { RawCandidate } from '../../src/records/battle.ts';
import { obstacle, type Rival } from '../world/challenge.ts';
import { standings } from '../world/standings.ts';
import type { Company, Member } from '../world/types.ts';
import { rankedMember } from './member.ts';
import { rawPos } from './pos.ts';

/** The members or shops that can be chosen for a battle. */
export function rawCandidates(company: Company, viewer: Member, rivals: Rival[]): RawCandidate[] {
  const table = standings(company);
  return rivals.map((rival) => {
    const reason = obstacle(company, viewer, rival);
    const isUnderWay = reason === 'KO-BATTLE-OPPONENTS-WAITING';
    return {
      ...('idmember' in rival
        ? rankedMember(company, rival, viewer, table)
        : rawPos(company, rival, table)),
      battle: reason && !isUnderWay ? 'no' : 'yes',
      battle_ready: isUnderWay ? 'yes' : 'no',
    };
  });
}
