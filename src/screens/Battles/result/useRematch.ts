import type { DockedButtonConfig } from '@/components/layout/DockedButton';
import { BATTLE_MODES, BATTLE_STATUS, PROFILE_MODE } from '@/constants/enums';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { go } from '@/navigation/navigate';
import type { Battle } from '@/records/battle';
import { fanalytics } from '@/services/analytics';
import { useChallenge } from '../useChallenge';
import { battleSelectedConfig } from './battleSelectedConfig';

/** The opponent for a rematch: a single colleague who isn't anonymous, or their shop. */
function againstWhom({ type, status, opponents, pos_opponent: shop }: Battle) {
  const [opponent] = opponents;
  if (status === BATTLE_STATUS.WAITING || opponents.length !== 1 || !opponent) return undefined;
  if (opponent.type === PROFILE_MODE.ANONYMOUS) return undefined;
  if (type === 'pos') return shop ? { id: shop.idstore_pos, name: shop.pos } : undefined;
  return { id: opponent.id, name: opponent.firstname || opponent.username };
}

/** The button for a rematch, or undefined if none is possible. */
export function useRematch(battle: Battle): DockedButtonConfig | undefined {
  const { t } = useTexts();
  const mode = battle.type === 'pos' ? BATTLE_MODES.SHOP : BATTLE_MODES.SOLO;
  const { send, isSending, isRefused, fault } = useChallenge(mode);
  const rival = againstWhom(battle);

  function buttonOf({ id, name }: NonNullable<typeof rival>): DockedButtonConfig {
    if (isRefused) {
      return { label: t('battle_selected_go_back'), action: () => go(ROUTES.APP.HOME.HOME) };
    }
    return {
      label: t('battle_selected_launch_again', { name }),
      loading: isSending,
      action() {
        send([id]);
        fanalytics.logEvent('battle_throw_again', {
          screen: battleSelectedConfig[battle.status].view,
          id_opponent: String(battle.opponents[0]?.id),
        });
      },
    };
  }

  const outcome = fault ? { text: fault, isGood: false } : undefined;
  return rival && { ...buttonOf(rival), outcome };
}
