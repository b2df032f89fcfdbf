import type { BattleCandidatesAnswer, RawCandidate } from '@/records/battle';
import { type Opponent, opponentGenerator } from '@/records/opponent';
import { type Pos, possGenerator, type RawPos } from '@/records/pos';
import { isOn, isYes, type Loose, list } from '@/records/values';

/** A member or a shop that may be challenged. */
export type OpponentChoice = (Opponent | Pos) & {
  available: boolean;
  /** A battle with this opponent is under way. */
  inProgress: boolean;
  /** False for closed shops, which the server still lists. */
  isOpen: boolean;
};

export const canBeChallenged = ({ available, inProgress }: OpponentChoice) =>
  available && !inProgress;

const isRawShop = (raw: RawCandidate): raw is RawCandidate & RawPos => !('idmember' in raw);

function choiceGenerator(raw: RawCandidate): OpponentChoice {
  const state = { available: isYes(raw.battle), inProgress: isYes(raw.battle_ready) };
  if (!isRawShop(raw)) return { ...opponentGenerator(raw), ...state, isOpen: true };
  return { ...possGenerator(raw), ...state, isOpen: isOn(raw.status) && isOn(raw.visible) };
}

export const isOpen = (choice: OpponentChoice) => choice.isOpen;

export function opponentChoices(answer: Loose<Partial<BattleCandidatesAnswer>>) {
  return list(answer?.response?.opponents as RawCandidate[]).map(choiceGenerator);
}
