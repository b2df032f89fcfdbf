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
import { catalogueOperations } from '@/state/products/catalogue';
import type { AuthData } from './data';
import { deviceFacts } from './deviceFacts';
import { isInOtherLanguage, mergedLaunch } from './launchMerge';
import { withProgress } from './profile';

interface LaunchArgs {
  /** Ask for everything, not only for what has changed. */
  clean_lastUpdate?: boolean;
}

interface Launched {
  answer: LaunchAnswer;
  isFull: boolean;
}

/** The pending save of the last answer. What the next launch requests depends on it. */
let saving: Promise<void> = Promise.resolve();

/** A new build asks for everything once: it may read what the old one ignored. */
async function isNewBuild(storage: Storage): Promise<boolean> {
  const last = await storage.get('last_reset_redux_version');
  return ENV.RESET_REDUX && (last === null || Number.parseInt(last, 10) < buildNumber);
}

/** Requests only changes since this time; undefined requests everything. */
async function lastUpdate({ storage, slice }: RowContext<AuthData>): Promise<number | undefined> {
  await saving;
  if (await isNewBuild(storage)) return;
  const kept = Number(await storage.get('last_update_new2'));
  const { timestamp } = slice().data.launch;
  // Changes need the stored products, which a second browser tab or a broken file doesn't have.
  if (!kept || !timestamp || !(await hasProducts())) return;
  // Another tab may have saved a later answer than this tab has received.
  return Math.min(kept, timestamp);
}

/** Save the timestamps last: lost data are then requested again. */
async function saveLaunch(
  { answer, isFull }: Launched,
  around: RowContext<AuthData>,
): Promise<void> {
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
 * Saves an answer on the device, then the time up to which the data are complete. Shows the bell's
 * number on the app's icon too.
 */
export function afterLaunch(launched: Launched, around: RowContext<AuthData>): void {
  badge.show(around.slice().data.notificationsCount ?? 0);
  saving = saveLaunch(launched, around).catch(recordError);
}

/**
 * Merges an answer into the state. If it can't be used, only sets the error "APP", on which the
 * start-up loader signs the member out.
 */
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
    // A full launch still counts if a later one with only changes has been answered first.
    weight: ({ isFull }) => Number(isFull),
    async run(context) {
      const { args, slice, storage, token, post } = context;
      const facts = await deviceFacts(storage);
      // Read this after an `await`: screens that an answer opens request a launch before `saving`
      // is set.
      const isFull = args?.clean_lastUpdate || !slice().data.clean_cache_changed;
      const last_update = isFull ? undefined : await lastUpdate(context);
      const body = { authentification_token: await token(), ...facts };
      const answer = await post<LaunchAnswer>({ ...body, last_update });
      if (!last_update || !isInOtherLanguage(slice().data.launch, answer.response)) {
        return { answer, isFull: !last_update };
      }
      // Request everything: unchanged names and texts would stay in the old language.
      const full = await post<LaunchAnswer>(body);
      context.dispatch(createAction<void>(catalogueOperations.getCategories.type)());
      return { answer: full, isFull: true };
    },
    apply: (slice, { data }) => merged(slice, data),
    refuse: () => ({ errors: { launch: { code: 'APP', message: 'The launch was refused' } } }),
    after: ({ data }, around) => afterLaunch(data, around),
  }),

  /** Takes over a member signed in by the app's first version. Not used by any screen. */
  migrateFromV1: operation<void, Launched & { token: string }>({
    type: 'auth/migrate_from_v1',
    route: '/Home/launchV2',
    async run({ storage, post, token }) {
      const identity = { authentification_token: await token() };
      const answer = await post<LaunchAnswer>({ ...identity, ...(await deviceFacts(storage)) });
      // Read the token again: it may have been replaced during the request.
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
      afterLaunch(data, around);
      return around.storage.set('@migration_necessary', 'false');
    },
  }),

  /** The languages of the app itself, before a company is known. Not used by any screen. */
  getLanguageLaunch: operation({
    type: 'auth/language_launch',
    route: 'Languages/launch',
    token: 'none',
    mayBeEmpty: true,
    body: () => ({ code_app: ENV.CODE_APP }),
  }),

  /** The member has gone to install the new version. The next check tells whether they have it. */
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

/** Requests a launch after changes in other domains that it includes. */
export const askForLaunch = (args?: LaunchArgs) =>
  createAction<LaunchArgs | undefined>(launchOperations.launch.type)(args);
