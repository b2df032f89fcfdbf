import { useState } from 'react';
import { BATTLE_MODES, type BattleMode } from '@/constants/enums';
import { ROUTES } from '@/constants/routes';
import { failureText } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import { type T, useTexts } from '@/localization/useTexts';
import { replace } from '@/navigation/navigate';
import { openBattleGenerator } from '@/records/battle';
import { actions } from '@/state/domains';
import { useRequest } from '@/state/useRequest';
import { useBrand } from '@/theme/useBrand';
import { modes } from './modes';

type Fault = { key: string; isFinal: boolean };

/** Some limits name the figure, which a company need not have set. */
function refusalText(t: T, key: string, count: number | undefined) {
  const isLimit = key.startsWith('battle-ko-daily-limit-battle');
  const known = isLimit && count === undefined ? 'battle-ko-daily-limit-opponent' : key;
  // The server may say no in ways that this release has no words for.
  const text = t(known as TextKey, { count });
  return text === key ? t('common_error') : text;
}

/**
 * Sends a battle. Its questions take the place of this page: there is no way back into a challenge
 * that is sent. `fault`: why it was not; `isRefused`: asking again is of no use.
 */
export function useChallenge(mode: BattleMode) {
  const { t } = useTexts();
  const limit = useBrand()((s) => s.battle.limits[modes[mode].limit], undefined);
  const [fault, setFault] = useState<Fault | null>(null);
  const request = useRequest(actions.battle.createBattle, {
    answered: (answer) => replace(ROUTES.APP.BATTLES.QUIZ, openBattleGenerator(answer)),
    refused: (key = 'common_error') => setFault({ key, isFinal: true }),
    failed: (failure) => setFault({ key: failureText(failure), isFinal: false }),
  });
  return {
    isSending: request.isWaiting,
    fault: fault ? refusalText(t, fault.key, limit) : undefined,
    isRefused: fault?.isFinal ?? false,
    send(opponents: readonly number[]) {
      setFault(null);
      void request.send({ opponents, type: mode === BATTLE_MODES.SHOP ? 'pos' : 'member' });
    },
  };
}
