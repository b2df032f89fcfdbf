import { BATTLE_MODES } from '@/constants/enums';
import { ROUTES } from '@/constants/routes';
import { useParams } from '@/navigation/useParams';
import { Picker } from './picker/Picker';

/** The choice of opponents from the whole company. */
export default function BattleOpponentsSearch() {
  const { mode = BATTLE_MODES.SOLO } = useParams(ROUTES.APP.BATTLES.SEARCH);
  return <Picker mode={mode} />;
}
