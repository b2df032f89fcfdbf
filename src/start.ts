import { ENV } from '@/constants/env';
import { firstFiles } from '@/firstFiles';
import { loadBuiltInTexts } from '@/localization/builtInTexts';
import { getCurrentLanguage } from '@/localization/currentLanguage';
import { spokenLanguage } from '@/localization/LocalizationProvider';
import { osName } from '@/platform/appBuild';
import { registerPush } from '@/platform/registerPush';
import { storage } from '@/platform/storage';
import { askToTrack } from '@/platform/tracking';
import { createHttp } from '@/services/http';
import { createStore } from '@/state/store';

/** Loads everything that the first screen needs. */
async function start() {
  const language = getCurrentLanguage();
  await Promise.all([
    storage.set('@os_name', osName),
    storage.set('@users', []),
    storage.set('@device_language', language),
  ]).catch(() => undefined);
  const storing = createStore(createHttp(ENV.API_BASE_URL), storage);
  // Ignore a failure: the screen loads its files again, and reports it.
  const fetching = storing
    .then(({ store }) => firstFiles(store.getState().auth.data.isAuthenticated))
    .catch(() => undefined);
  const [held, deviceTexts] = await Promise.all([storing, loadBuiltInTexts(language), fetching]);
  const spoken = spokenLanguage(held.store.getState());
  const texts =
    spoken === language ? deviceTexts : await loadBuiltInTexts(spoken).catch(() => deviceTexts);
  return { ...held, texts };
}

export type Started = Awaited<ReturnType<typeof start>>;

let starting: Promise<Started> | undefined;

/** Starts the app once. After a failure, the next call tries again. */
export function started(): Promise<Started> {
  starting ??= start().catch((error) => {
    starting = undefined;
    throw error;
  });
  return starting;
}

// Start as soon as this file runs, not at the first render.
started().catch(() => undefined);
// Ask for one permission at a time: iOS drops a question while another is open.
void registerPush(storage).then(askToTrack);
