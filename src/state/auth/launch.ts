import { ENV } from '@/constants/env';
import { createProduct3 } from '@/database/dbOperation';
import { hasProducts } from '@/database/lookups';
import { buildNumber, osName, versionName } from '@/platform/appBuild';
import { badge } from '@/platform/badge';
import type { Storage } from '@/platform/storage';
import type { AppVersionAnswer } from '@/records/appVersion';
import type { LaunchAnswer } from '@/records/launch';
import { recordError } from '@/services/crashReports';
import { createAction } from '@/state/framework/createAction';
import {
  type Changes,
  operations,
  type RowContext,
  type SliceOf,
} from '@/state/framework/operation';
import type { AuthData } from './data';
import { deviceFacts } from './deviceFacts';
import { mergedLaunch } from './launchMerge';
import { withProgress } from './profile';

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
async function lastUpdate({ storage, slice }: RowContext<AuthData>): Promise<number | undefined> {
  await keeping;
  if (await isNewBuild(storage)) return;
  const kept = Number(await storage.get('last_update_new2'));
  const { timestamp } = slice().data.launch;
  // A browser's second tab, or a broken file, has lost the products that changes would build on.
  if (!kept || !timestamp || !(await hasProducts())) return;
  // That other tab may have kept a later answer than this one has seen.
  return Math.min(kept, timestamp);
}

/** Save the timestamps last: lost data are then requested again. */
async function keep({ answer, isFull }: Launched, around: RowContext<AuthData>): Promise<void> {
  const { storage, slice, save, hasLeft } = around;
  const { products, timestamp } = answer.response;
  await createProduct3(products, { isWholeList: isFull });
  if (!timestamp || slice().errors.launch) return;
  await save();
  if (hasLeft()) return;
  await storage.set('last_update_new2', String(timestamp));
  await storage.set('last_reset_redux_version', String(buildNumber));
}

/**
 * Puts on the device what an answer brought, and marks until when the app knows everything. The
 * app's icon then tells the same as the bell.
 */
export function keepLaunch(launched: Launched, around: RowContext<AuthData>): void {
  badge.show(around.slice().data.notificationsCount ?? 0);
  keeping = keep(launched, around).catch(recordError);
}

/** One that can't be used changes nothing; the start-up loader signs the member out on its "APP". */
function merged({ data }: SliceOf<AuthData>, { answer, isFull }: Launched): Changes<AuthData> {
  try {
    const points = answer.response.member && answer.member_key_points;
    return {
      data: {
        launch: mergedLaunch(data.launch, answer, isFull),
        profile: withProgress(data.profile, answer),
        notifications: points?.notification ?? data.notifications,
        notificationsCount: points?.notifications ?? data.notificationsCount,
        clean_cache_changed: isFull || data.clean_cache_changed,
      },
    };
  } catch (error) {
    recordError(error);
    return { errors: { launch: { code: 'APP', message: 'The launch data could not be used' } } };
  }
}

const operation = operations<AuthData>();

export const launchOperations = {
  /** Brings the launch data up to date. */
  launch: operation<LaunchArgs | undefined, Launched>({
    type: 'auth/launch',
    route: '/Home/launchV2',
    isLarge: true,
    // One that brings everything is not given up for a later one that brings changes.
    weight: ({ isFull }) => Number(isFull),
    async run(context) {
      const { args, slice, storage, token, post } = context;
      const facts = await deviceFacts(storage);
      // Not before: screens that an answer opens ask at once, when it is not yet being kept.
      const isFull = args?.clean_lastUpdate || !slice().data.clean_cache_changed;
      const last_update = isFull ? undefined : await lastUpdate(context);
      const identity = { authentification_token: await token() };
      const answer = await post<LaunchAnswer>({ ...identity, ...facts, last_update });
      return { answer, isFull: !last_update };
    },
    apply: (slice, { data }) => merged(slice, data),
    refuse: () => ({ errors: { launch: { code: 'APP', message: 'The launch was refused' } } }),
    after: ({ data }, around) => keepLaunch(data, around),
  }),

  /** Takes over a member whom the app's first version has left signed in. Nothing sends it. */
  migrateFromV1: operation<void, Launched & { token: string }>({
    type: 'auth/migrate_from_v1',
    route: '/Home/launchV2',
    async run({ storage, post, token }) {
      const identity = { authentification_token: await token() };
      const answer = await post<LaunchAnswer>({ ...identity, ...(await deviceFacts(storage)) });
      // The one that was accepted: it may have been replaced meanwhile.
      return { answer, isFull: true, token: await token() };
    },
    apply(slice, { data: launched }) {
      const { data, ...others } = merged(slice, launched);
      if (!data) return others;
      const { profile } = launched.answer.response.member;
      const currentMember = { ...profile, authentification_token: launched.token };
      return { data: { ...data, currentMember, isAuthenticated: true, firstConnect: false } };
    },
    after({ data }, around) {
      keepLaunch(data, around);
      return around.storage.set('@migration_necessary', 'false');
    },
  }),

  /** Which languages the app itself offers, before any company is known. Nothing sends it. */
  getLanguageLaunch: operation({
    type: 'auth/language_launch',
    route: 'Languages/launch',
    token: 'none',
    mayBeEmpty: true,
    body: () => ({ code_app: ENV.CODE_APP }),
  }),

  /** The member has gone to get the new version; the next check tells whether it has come. */
  followUpdate: operation({
    type: 'app/follow_update',
    apply: () => ({ data: { isUpdateRequired: false } }),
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
        data: {
          isUpdateRequired: Boolean(update_required),
          clean_cache,
          clean_cache_changed: held.clean_cache_changed && !isNew,
        },
      };
    },
  }),
};

/** For changes in other domains that a launch tells of. */
export const askForLaunch = (args?: LaunchArgs) =>
  createAction<LaunchArgs | undefined>(launchOperations.launch.type)(args);
