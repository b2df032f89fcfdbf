import { ENV } from '@/constants/env';
import { loadBuiltInTexts } from '@/localization/builtInTexts';
import { getCurrentLanguage } from '@/localization/currentLanguage';
import { osName } from '@/platform/appBuild';
import { registerPush } from '@/platform/registerPush';
import { storage } from '@/platform/storage';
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
  void registerPush(storage);
  const [store] = await Promise.all([
    createStore(createHttp(ENV.API_BASE_URL), storage),
    loadBuiltInTexts(language),
  ]);
  return store;
}

/** Begins with the app's code, not with its first drawing. */
export const started = start();
