import { ENV } from '@/constants/env';
import { cleanDatabase, createProduct3 } from '@/database/dbOperation';
import { hasProducts } from '@/database/lookups';
import { buildNumber, osName, versionName } from '@/platform/appBuild';
import { MEMBER_KEYS, type Storage } from '@/platform/storage';
import type { AppVersionAnswer } from '@/records/appVersion';
import type { LaunchAnswer } from '@/records/launch';
import { toFailure } from '@/services/failure';
import { operations, type SliceOf, type Surroundings } from '@/state/framework/operation';
import type { AuthData } from './data';
import { deviceFacts } from './deviceFacts';
import { mergeLaunch } from './launchMerge';

const operation = operations<AuthData>();

export interface LaunchArgs {
  /** The held launch data may be brought up to date by changes alone. */
  clean_cache_changed?: boolean;
  /** Everything is wanted all the same. */
  clean_lastUpdate?: boolean;
  /** For a linked account that takes over. */
  isFromAddOtherAccount?: boolean;
}

interface Launched {
  answer: LaunchAnswer;
  isFull: boolean;
}

/** A new build asks for everything once: it may read what the old one ignored. */
async function isNewBuild(storage: Storage): Promise<boolean> {
  const last = await storage.get('last_reset_redux_version');
  return ENV.RESET_REDUX && (last === null || Number.parseInt(last, 10) < buildNumber);
}

/** Since when changes are enough; nothing when everything is wanted. */
async function lastUpdate(storage: Storage, args: LaunchArgs): Promise<string | undefined> {
  if (!args.clean_cache_changed || args.clean_lastUpdate || (await isNewBuild(storage))) return;
  const mark = await storage.get('last_update_new2');
  // A browser's second tab, or a broken file, has lost the products that changes would build on.
  return mark && (await hasProducts()) ? mark : undefined;
}

/** The marks are written last: what was lost on the way is then asked for again. */
async function keep({ answer, isFull }: Launched, around: Surroundings) {
  const { storage, getState, save, hasLeft } = around;
  await createProduct3(answer.response.products, { isWholeList: isFull });
  if (hasLeft() || (getState() as { auth: SliceOf<AuthData> }).auth.errors.launch) return;
  await save();
  await storage.set('last_update_new2', String(answer.response.timestamp));
  await storage.set('last_reset_redux_version', String(buildNumber));
}

export const launchOperations = {
  launch: operation<LaunchArgs, Launched>({
    type: 'auth/launch',
    route: '/Home/launchV2',
    carries: ['isFromAddOtherAccount'],
    async run({ args, token, post, storage, abandon }) {
      const authentification_token = await token();
      const last_update = await lastUpdate(storage, args ?? {});
      const body = { authentification_token, ...(await deviceFacts(storage)), last_update };
      try {
        const answer = (await post(body)) as LaunchAnswer;
        return { answer, isFull: !last_update };
      } catch (error) {
        // A password change has replaced the token meanwhile: the next launch goes out with it.
        const isOld = authentification_token !== (await token());
        throw isOld && toFailure(error).code === 'KO-AUTH' ? abandon() : error;
      }
    },
    apply: (slice, { data, args }) =>
      data ? mergeLaunch(slice, data.answer, { ...data, ...args }) : {},
    refuse: () => ({ errors: { launch: { code: 'APP', message: 'The launch was refused' } } }),
    after: ({ data }, surroundings) => data && keep(data, surroundings),
  }),

  checkAppVersion: operation<void, AppVersionAnswer>({
    type: 'app/version',
    route: 'AppsVersions',
    token: 'none',
    body: () => ({ app_version: versionName, type_device: osName, code_app: ENV.CODE_APP }),
    apply({ data: held }, { data: answer }) {
      const { update_required, clean_cache } = answer?.response ?? {};
      const isNew = clean_cache !== undefined && clean_cache !== held.clean_cache;
      return {
        available: { checkAppVersion: Boolean(update_required) },
        data: {
          clean_cache: clean_cache ?? held.clean_cache,
          clean_cache_changed: held.clean_cache_changed && !isNew,
        },
      };
    },
  }),

  getLanguageLaunch: operation({
    type: 'auth/language_launch',
    route: 'Languages/launch',
    token: 'none',
    body: () => ({ code_app: ENV.CODE_APP }),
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
