import { useState } from 'react';
import { BATTLE_MODES, type BattleMode } from '@/constants/enums';
import { useOnFocus } from '@/navigation/useOnFocus';
import { isOpen, type OpponentChoice, opponentChoices } from '@/records/opponentChoice';
import { profileSelector } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { useAppSelector } from '@/state/store';
import { usePages } from '@/state/usePages';

/** Minimum length of a search text. */
export const LETTERS = 3;
/** At most so many can be challenged at once. */
const MAX_OPPONENTS = 10;

const idsOf = (choices: readonly OpponentChoice[]) => choices.map(({ id }) => id);

/** Parameters of a request for opponents. */
interface Wanted {
  type: 'pos' | 'team' | 'all';
  search?: string;
}

/**
 * The possible opponents, a search for them, and those chosen for a battle against several.
 * `isTeam`: only colleagues from the member's own shop.
 */
export function useOpponents(mode: BattleMode, isTeam: boolean, onSearch: () => void) {
  const type = mode === BATTLE_MODES.SHOP ? 'pos' : isTeam ? 'team' : 'all';
  const shop = useAppSelector((state) => profileSelector(state)?.store.id);
  const found = usePages(actions.battle.getOpponents, opponentChoices, { isShown: isOpen });
  const [chosen, setChosen] = useState<readonly OpponentChoice[]>([]);
  const [text, setText] = useState('');
  const [asked, setAsked] = useState<Wanted>();

  function ask(wanted: Wanted, picked = chosen) {
    setAsked(wanted);
    const ours = isTeam ? { idstore_pos: shop } : {};
    void found.load({ ...wanted, ...ours, opponents: idsOf(picked) });
  }

  function load(search?: string) {
    // Otherwise the results of the previous search stay until the answer is in.
    found.clear();
    ask(search === undefined ? { type } : { type, search });
  }

  useOnFocus(() => {
    const isCurrent = asked?.type === type && (!asked.search || text !== '');
    if (found.answer && isCurrent) void found.renew({ opponents: idsOf(chosen) });
    else load(text.length >= LETTERS ? text : undefined);
  }, type);

  return {
    found,
    text,
    search(typed: string) {
      setText(typed);
      const isLong = typed.length >= LETTERS;
      if (!isLong && !asked?.search) return;
      load(isLong ? typed : undefined);
      onSearch();
    },
    endSearch: () => setText(''),
    chosen,
    isFull: chosen.length >= MAX_OPPONENTS,
    /** Selects or deselects an opponent at once, without waiting for the server. */
    toggle(choice: OpponentChoice) {
      const others = chosen.filter(({ id }) => id !== choice.id);
      const isNew = others.length === chosen.length;
      const latest = isNew ? [...chosen, choice].slice(0, MAX_OPPONENTS) : others;
      setChosen(latest);
      // A choice ends the search and lists everybody again.
      if (asked?.search) ask({ type }, latest);
      else void found.renew({ opponents: idsOf(latest) });
    },
    clear: () => setChosen([]),
  };
}
