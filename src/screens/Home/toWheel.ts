import { ROUTES } from '@/constants/routes';
import { found, type Steps } from '@/navigation/open/useOpen';
import { list } from '@/records/values';
import { actions } from '@/state/domains';

/** The wheel of the day, with what it may bring today and what it has brought. */
export async function toWheel(steps: Steps) {
  const { response: day } = await steps.ask(actions.challenges.getChallengeDay());
  found(list(day?.achievements)[0]);
  steps.log('fortunewheel_event', { id_menu: 'fortunewheel_view' });
  steps.go(ROUTES.APP.HOME.WHEEL, { day });
}
