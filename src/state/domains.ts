import { auth } from './auth/auth';
import { battle } from './battle/battle';
import { challenges } from './challenges/challenges';
import { dailyquestion } from './dailyquestion/dailyquestion';
import { feeds } from './feeds/feeds';
import { form } from './form/form';
import { members } from './members/members';
import { notifications } from './notifications/notifications';
import { poss } from './poss/poss';
import { products } from './products/products';
import { ranking } from './ranking/ranking';
import { shares } from './shares/shares';

/** The twelve state domains. The saved state names its slices by these keys. */
export const domains = {
  auth,
  ranking,
  members,
  poss,
  products,
  form,
  feeds,
  shares,
  battle,
  challenges,
  notifications,
  dailyquestion,
};

/** `actions.auth.login({ … })` and the like: what screens dispatch. */
export const actions = {
  auth: auth.actions,
  ranking: ranking.actions,
  members: members.actions,
  poss: poss.actions,
  products: products.actions,
  form: form.actions,
  feeds: feeds.actions,
  shares: shares.actions,
  battle: battle.actions,
  challenges: challenges.actions,
  notifications: notifications.actions,
  dailyquestion: dailyquestion.actions,
};
