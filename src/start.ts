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

/** Everything that has to be there before the first screen is drawn. */
async function start() {
  const language = getCurrentLanguage();
  await Promise.all([
    storage.set('@os_name', osName),
    storage.set('@users', []),
    storage.set('@device_language', language),
  ]).catch(() => undefined);
  const storing = createStore(createHttp(ENV.API_BASE_URL), storage);
  // A failure is told where the screen is drawn.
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

/** The one start of the app. After a failure, the next call tries again. */
export function started(): Promise<Started> {
  starting ??= start().catch((error) => {
    starting = undefined;
    throw error;
  });
  return starting;
}

// Begins with the app's code, not with its first drawing.
started().catch(() => undefined);
// One question after the other: a system that still shows the first drops the second.
void registerPush(storage).then(askToTrack);
