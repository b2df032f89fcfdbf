import { ROUTES } from '@/constants/routes';
import { ensureFound, type OpenContext } from '@/navigation/open/useOpen';
import { list } from '@/records/values';
import { actions } from '@/state/domains';

/** Opens the wheel of the day, with its possible prizes and the one already won today. */
export async function toWheel(context: OpenContext) {
  const { response: day } = await context.ask(actions.challenges.getChallengeDay());
  ensureFound(list(day?.achievements)[0]);
  context.log('fortunewheel_event', { id_menu: 'fortunewheel_view' });
  context.go(ROUTES.APP.HOME.WHEEL, { day });
}
