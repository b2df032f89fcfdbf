import type { Phone } from '../messages.ts';
import { fetchModule } from './network.ts';
import { aesModule, keychainModule } from './secrets.ts';
import { EventEmitter, SharedObject } from './shared.ts';
import { sqliteModule } from './sqlite.ts';

type Module = Record<string, unknown>;

const localeOf = (tag: string) => {
  const [languageCode, regionCode = null] = tag.split('-');
  return { languageTag: tag, languageCode, regionCode };
};

const allowed = async () => ({ granted: true, status: 'granted' });

const modulesOf = ({ languages, link }: Phone): Record<string, Module> => ({
  ExpoFetchModule: fetchModule,
  ExpoSQLite: sqliteModule,
  ExpoCryptoAES: aesModule,
  ExpoSecureStore: keychainModule,
  ExpoLocalization: { getLocales: () => languages.map(localeOf) },
  ExpoLinking: { getLinkingURL: () => link },
  ExpoNotificationPermissionsModule: {
    getPermissionsAsync: allowed,
    requestPermissionsAsync: allowed,
  },
  ExponentImagePicker: { requestMediaLibraryPermissionsAsync: allowed },
  ExpoPushTokenManager: { getDevicePushTokenAsync: async () => 'token' },
  ExponentConstants: { manifest: '{}' },
  ExpoFontLoader: { getLoadedFonts: () => [] },
});

/** Expo modules that this app doesn't include. */
const ABSENT = /^(ExpoAppMetrics|ExpoGo|ExpoObserve|ExpoUpdates)$/;

/**
 * Replaces a missing property: by a class if its name is capitalised, otherwise by a function that
 * returns nothing.
 */
function stub(name: string): unknown {
  // With a `then`, `await` would take the module for a promise.
  if (name === 'then') return undefined;
  if (/^[A-Z]/.test(name)) return Stub;
  return name.endsWith('Async') ? async () => null : () => null;
}

const withStubs = <Own extends object>(own: Own): Own =>
  new Proxy(own, {
    get: (_, key) => (key in own ? Reflect.get(own, key) : stub(String(key))),
  });

class Stub extends SharedObject {
  constructor() {
    super();
    // biome-ignore lint/correctness/noConstructorReturn: the object itself, with all that it lacks
    return withStubs(this);
  }
}

let messages = 0;

/** A push message that the member has tapped. Android and iOS put its data in different fields. */
function tapped(os: Phone['os'], data: unknown) {
  messages += 1;
  const place = os === 'ios' ? { payload: data } : { remoteMessage: { data } };
  const trigger = { type: 'push', ...place };
  const request = { identifier: `message-${messages}`, content: { data: null }, trigger };
  return { notification: { date: messages, request } };
}

/** Sets up the native side that Expo expects. Returns functions that trigger its events. */
export function becomeExpo(phone: Phone) {
  const own = modulesOf(phone);
  const made = new Map<string, EventEmitter>();
  function find(_: object, name: string) {
    if (ABSENT.test(name)) return undefined;
    const module = made.get(name) ?? withStubs(Object.assign(new EventEmitter(), own[name]));
    made.set(name, module);
    return module;
  }
  const expo = {
    EventEmitter,
    NativeModule: EventEmitter,
    SharedObject,
    SharedRef: SharedObject,
    modules: new Proxy({}, { get: find }),
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  };
  Object.assign(globalThis, { expo });
  return {
    tapMessage: (data: unknown) =>
      made
        .get('ExpoNotificationsEmitter')
        ?.emit('onDidReceiveNotificationResponse', tapped(phone.os, data)),
  };
}
