import { useState } from 'react';
import { Filters } from '@/components/molecules/Filters';
import { BATTLE_MODES, PLAYERS_FILTERS, type PlayersFilter } from '@/constants/enums';
import { ROUTES } from '@/constants/routes';
import { useParams } from '@/navigation/useParams';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { Picker } from './picker/Picker';

const tabs = Object.values(PLAYERS_FILTERS).map((key) => ({ key }));

/** The choice of opponents, starting with the member's own shop. */
export default function BattleOpponents() {
  const { mode = BATTLE_MODES.SOLO } = useParams(ROUTES.APP.BATTLES.PLAYERS);
  const brand = useBrand();
  const [tab, setTab] = useState<PlayersFilter>(PLAYERS_FILTERS.POS);
  if (mode === BATTLE_MODES.SHOP) return <Picker mode={mode} />;
  return (
    <Picker mode={mode} isTeam={tab === PLAYERS_FILTERS.POS}>
      <Filters
        source="battle_players_categories_"
        categories={tabs}
        category={tab}
        setCategory={setTab}
        colors={{
          active: brand((s) => s.battle.color.battle_bt_section_2, colors.black),
          inactive: colors.grey,
        }}
        contentContainerStyle={{ paddingHorizontal: 10 }}
      />
    </Picker>
  );
}
