import { useState } from 'react';
import { BATTLE_MODES, type BattleMode } from '@/constants/enums';
import { useOnFocus } from '@/navigation/useOnFocus';
import { type OpponentChoice, opponentChoices } from '@/records/opponentChoice';
import { actions } from '@/state/domains';
import { usePages } from '@/state/usePages';

/** Fewer letters find nobody. */
export const LETTERS = 3;
/** As many can be challenged at once. */
const MOST = 10;

const idsOf = (choices: readonly OpponentChoice[]) => choices.map(({ id }) => id);

/** Whom the member can challenge, the search among them, and those chosen for a battle of several. */
export function useOpponents(mode: BattleMode | undefined, onSearch: () => void) {
  const type = mode === BATTLE_MODES.SHOP ? 'pos' : 'all';
  const found = usePages(actions.battle.getOpponents, opponentChoices);
  const [chosen, setChosen] = useState<readonly OpponentChoice[]>([]);
  const [text, setText] = useState('');
  const [isSearching, setIsSearching] = useState(false);

  function load(search?: string) {
    setIsSearching(search !== undefined);
    // Who was found for other letters is no answer to these.
    found.clear();
    void found.load({ type, opponents: idsOf(chosen), ...(search !== undefined && { search }) });
  }

  useOnFocus(() => {
    if (!found.answer || (isSearching && !text)) load();
    else void found.renew();
  });

  return {
    found,
    text,
    search(typed: string) {
      setText(typed);
      const isLong = typed.length >= LETTERS;
      if (!isLong && !(isSearching && typed)) return;
      load(isLong ? typed : undefined);
      onSearch();
    },
    /** Empties the field, and leaves the rows where they are. */
    endSearch: () => setText(''),
    chosen,
    isFull: chosen.length >= MOST,
    /** Chooses an opponent, or lets them go. It counts at once: the server is told afterwards. */
    toggle(choice: OpponentChoice) {
      const others = chosen.filter(({ id }) => id !== choice.id);
      const isNew = others.length === chosen.length;
      const latest = isNew ? [...chosen, choice].slice(0, MOST) : others;
      setChosen(latest);
      void found.renew({ opponents: idsOf(latest) });
    },
    clear: () => setChosen([]),
  };
}
