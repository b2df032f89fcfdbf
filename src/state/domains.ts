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

type Domains = typeof domains;

function ofEach<Part extends 'actions' | 'reducer'>(part: Part) {
  const parts = Object.entries(domains).map(([name, domain]) => [name, domain[part]]);
  return Object.fromEntries(parts) as { [Name in keyof Domains]: Domains[Name][Part] };
}

/** `actions.auth.login({ … })` and the like: what screens dispatch. */
export const actions = ofEach('actions');

export const reducers = ofEach('reducer');
