import { Platform } from 'react-native';
import { BATTLE_STATUS } from '@/constants/enums';
import { ROUTES } from '@/constants/routes';
import { battleGenerator, openBattleGenerator, type RawBattle } from '@/records/battle';
import { list } from '@/records/values';
import { selectLaunch } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { openAddress } from '@/utils/openAddress';
import type { ParamsOf } from '../params';
import { DeadEnd, type OpenContext } from './useOpen';

const { BATTLES, LEARNING, PROFILE, TOOLBOX } = ROUTES.APP;

/** A partner whose pages open in its own Android app, if that is installed. */
const PARTNER = 'pelmora';

interface KnownBattle {
  idbattle: number;
  /** Id of the notification about the battle, which is then marked as read. */
  idnotification?: number | undefined;
}

function showBattle({ go }: OpenContext, raw: RawBattle) {
  const battle = battleGenerator(raw);
  const { status } = battle;
  if (status === BATTLE_STATUS.TODO) go(BATTLES.REQUEST, { battle });
  else if (status === BATTLE_STATUS.WIN || status === BATTLE_STATUS.LOST) {
    go(BATTLES.SELECTED, { battle });
  } else go(BATTLES.HOME);
}

/** Opens a battle's request to play or its result; all battles if it has neither. */
export async function toBattle(context: OpenContext, known: KnownBattle) {
  const { response } = await context.ask(actions.battle.getBattle(known));
  showBattle(context, response.battle);
}

/**
 * Opens the questions, or the result if the battle can't be played any more. Another battle that is
 * being played stays open below.
 */
export async function toBattleQuiz(context: OpenContext, known: KnownBattle) {
  const answer = await context.ask(actions.battle.getBattle(known));
  const { battle } = answer.response;
  if (battle.status === BATTLE_STATUS.TODO) context.push(BATTLES.QUIZ, openBattleGenerator(answer));
  else showBattle(context, battle);
}

/** Opens the profile of a colleague, or the member's own. */
export async function toMember(
  context: OpenContext,
  known: { idmember: number; idstore_pos: number },
) {
  const { idmember, idstore_pos } = known;
  if (idmember === context.state().auth.data.currentMember?.idmember) {
    context.go(PROFILE.HOME);
    return;
  }
  await Promise.all([
    context.ask(actions.members.getMember({ idmember })),
    context.ask(actions.poss.getPos({ idstore_pos })),
  ]);
  context.go(PROFILE.SELECTED, known);
}

/** Opens the offers on a product; or one of the company's promotions, or all of them. */
export async function toPromotion(
  context: OpenContext,
  known: ParamsOf<typeof LEARNING.PROMO> | { idpromo?: number },
) {
  if ('idproduct' in known) {
    context.go(LEARNING.PROMO, known);
    return;
  }
  const { idpromo } = known;
  const isKnown = () =>
    !idpromo || selectLaunch(context.state()).promotions?.some(({ id }) => id === idpromo);
  // A new promotion may not be in the saved launch data yet.
  if (!isKnown()) await context.ask(actions.auth.launch());
  if (!isKnown()) throw new DeadEnd('common_gone');
  context.go(TOOLBOX.PROMO, known);
}

type Selected = ParamsOf<typeof TOOLBOX.COMPARATOR_DETAILS>['selectedProducts'];

/** Opens a comparison of two products. */
export async function toComparison(context: OpenContext, selectedProducts: Selected) {
  const ids = selectedProducts.map(({ idproduct }) => idproduct);
  const { response } = await context.ask(
    actions.products.compare({ ids }),
    'comparator_impossible_compare',
  );
  context.go(TOOLBOX.COMPARATOR_DETAILS, { selectedProducts, compared: list(response) });
}

/** Opens a page outside the app. */
export async function toAddress(_context: OpenContext, address: string | null | undefined) {
  const isPartners = Platform.OS === 'android' && address?.includes(PARTNER);
  if (isPartners && (await openAddress(`${PARTNER}://`, [PARTNER]))) return;
  if (!(await openAddress(address))) throw new DeadEnd('common_error');
}
