import { useState } from 'react';
import { BATTLE_MODES, type BattleMode } from '@/constants/enums';
import { faultHandlers } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import { useOnFocus } from '@/navigation/useOnFocus';
import { isOpen, type OpponentChoice, opponentChoices } from '@/records/opponentChoice';
import { actions } from '@/state/domains';
import { useRequest } from '@/state/useRequest';

const NOBODY = 'battle_players_error_random';

const wanted = {
  [BATTLE_MODES.SOLO]: { type: 'members', count: 1 },
  [BATTLE_MODES.MULTIPLE]: { type: 'members', count: 9 },
  [BATTLE_MODES.SHOP]: { type: 'pos' },
} as const;

/** Draws random opponents. `fault` is an error, cleared when the member leaves the page. */
export function useRandomOpponents(
  mode: BattleMode,
  onDrawn: (drawn: readonly OpponentChoice[]) => void,
) {
  const [fault, setFault] = useState<TextKey | null>(null);
  const request = useRequest(actions.battle.getRandomOpponent, {
    answered(answer) {
      const drawn = opponentChoices(answer).filter(isOpen);
      // The server may send several, even for a battle against one.
      if (drawn.length) onDrawn(mode === BATTLE_MODES.MULTIPLE ? drawn : drawn.slice(0, 1));
      else setFault(NOBODY);
    },
    ...faultHandlers(setFault, NOBODY),
  });
  useOnFocus(() => () => setFault(null));

  return {
    fault,
    isDrawing: request.isWaiting,
    draw() {
      setFault(null);
      void request.send(wanted[mode]);
    },
  };
}
