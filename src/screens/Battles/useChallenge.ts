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

function refusalText(t: T, key: string, count: number | undefined) {
  const text = t(key as TextKey, { count });
  // The text names the daily limit, but the company hasn't set it.
  if (text.includes('{{')) return t('battle-ko-daily-limit-opponent');
  // The server may send a refusal that this release has no text for.
  return text === key ? t('common_error') : text;
}

/**
 * Creates a battle and replaces the page with its questions, so that Back can't reach it again.
 * `fault`: the error text. `isRefused`: a retry would be refused, too.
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
