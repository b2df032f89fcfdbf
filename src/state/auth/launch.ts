import { ENV } from '@/constants/env';
import { cleanDatabase, createProduct3 } from '@/database/dbOperation';
import { hasProducts } from '@/database/lookups';
import { buildNumber, osName, versionName } from '@/platform/appBuild';
import { MEMBER_KEYS, type Storage } from '@/platform/storage';
import type { AppVersionAnswer } from '@/records/appVersion';
import type { LaunchAnswer } from '@/records/launch';
import { recordError } from '@/services/crashReports';
import { operations, type Surroundings } from '@/state/framework/operation';
import { postAsMember } from './asMember';
import type { AuthData } from './data';
import { deviceFacts } from './deviceFacts';
import { mergeLaunch } from './launchMerge';

interface LaunchArgs {
  /** Ask for everything, not only for what has changed. */
  clean_lastUpdate?: boolean;
}

interface Launched {
  answer: LaunchAnswer;
  isFull: boolean;
}

/** The last answer's way to the device. What the next request asks for depends on what got there. */
let keeping: Promise<void> = Promise.resolve();

/** A new build asks for everything once: it may read what the old one ignored. */
async function isNewBuild(storage: Storage): Promise<boolean> {
  const last = await storage.get('last_reset_redux_version');
  return ENV.RESET_REDUX && (last === null || Number.parseInt(last, 10) < buildNumber);
}

/** Since when changes are enough; nothing when everything is wanted. */
async function lastUpdate({ storage, slice }: Surroundings<AuthData>): Promise<number | undefined> {
  await keeping;
  if (await isNewBuild(storage)) return;
  const kept = Number(await storage.get('last_update_new2'));
  // A browser's second tab, or a broken file, has lost the products that changes would build on.
  if (!kept || !(await hasProducts())) return;
  // That other tab may have kept a later answer than this one has seen.
  return Math.min(kept, slice().data.launch.timestamp ?? kept);
}

/** The marks are written last: what was lost on the way is then asked for again. */
async function keep({ answer, isFull }: Launched, around: Surroundings<AuthData>): Promise<void> {
  const { storage, slice, save, hasLeft } = around;
  const { products, timestamp } = answer.response;
  await createProduct3(products, { isWholeList: isFull });
  if (!timestamp || slice().errors.launch) return;
  await save();
  if (hasLeft()) return;
  await storage.set('last_update_new2', String(timestamp));
  await storage.set('last_reset_redux_version', String(buildNumber));
}

const operation = operations<AuthData>();

export const launchOperations = {
  /** Brings the launch data up to date. */
  launch: operation<LaunchArgs | undefined, Launched>({
    type: 'auth/launch',
    route: '/Home/launchV2',
    async run(steps) {
      const { args, slice, storage } = steps;
      const isFull = args?.clean_lastUpdate || !slice().data.clean_cache_changed;
      const last_update = isFull ? undefined : await lastUpdate(steps);
      const facts = await deviceFacts(storage);
      const answer = await postAsMember<LaunchAnswer>(steps, { ...facts, last_update });
      return { answer, isFull: !last_update };
    },
    apply: (slice, { data }) => mergeLaunch(slice, data),
    refuse: () => ({ errors: { launch: { code: 'APP', message: 'The launch was refused' } } }),
    after({ data }, around) {
      keeping = keep(data, around).catch(recordError);
    },
  }),

  /** Takes over a member whom the app's first version has left signed in. */
  migrateFromV1: operation<void, Launched>({
    type: 'auth/migrate_from_v1',
    route: '/Home/launchV2',
    async run(steps) {
      const answer = await postAsMember<LaunchAnswer>(steps, await deviceFacts(steps.storage));
      return { answer, isFull: true };
    },
    apply(slice, { data }) {
      const { data: merged, ...others } = mergeLaunch(slice, data);
      if (!merged) return others;
      const currentMember = data.answer.response.member.profile;
      return { data: { ...merged, currentMember, isAuthenticated: true, firstConnect: false } };
    },
    after({ data }, around) {
      keeping = keep(data, around).catch(recordError);
      return around.storage.set('@migration_necessary', 'false');
    },
  }),

  checkAppVersion: operation<void, AppVersionAnswer>({
    type: 'app/version',
    route: 'AppsVersions',
    token: 'none',
    body: () => ({ app_version: versionName, type_device: osName, code_app: ENV.CODE_APP }),
    apply({ data: held }, { data: { response } }) {
      const { update_required, clean_cache = held.clean_cache } = response;
      const isNew = clean_cache !== held.clean_cache;
      return {
        available: { checkAppVersion: Boolean(update_required) },
        data: { clean_cache, clean_cache_changed: held.clean_cache_changed && !isNew },
      };
    },
  }),

  /** Asks nothing of the server. The root reducer empties every slice on its success. */
  logout: operation({
    type: 'auth/logout',
    leaves: () => true,
    async run({ storage }) {
      for (const key of MEMBER_KEYS) await storage.remove(key);
      await storage.remove('userToken');
      await cleanDatabase().catch(() => undefined);
      return null;
    },
  }),
};
