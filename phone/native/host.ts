import type { Phone } from '../messages.ts';
import { createModules } from './modules.ts';
import { tell } from './page.ts';
import { fabric } from './views.ts';

type Emitter = { emit: (name: string, event: unknown) => void };
type Registry = { runApplication: (name: string, parameters: object) => void };
type Callable = { RCTDeviceEventEmitter: Emitter; AppRegistry: Registry };

/** Worklets run on a thread of their own, which is not here: what they would draw stays as it is. */
const worklets = new Proxy({}, { get: () => () => ({}) });

/** Gives the app all that React Native expects of a phone. Returns what it does to the app. */
export function becomeHost(phone: Phone) {
  const module = createModules(phone);
  const callable: { [Name in keyof Callable]?: () => Callable[Name] } = {};
  Object.assign(globalThis, {
    window: globalThis,
    global: globalThis,
    HermesInternal: { hasPromise: () => true },
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: keyof Callable, get: () => never) => {
      callable[name] = get;
    },
    RN$notifyOfFatalException: (error: Error) => tell({ kind: 'fault', text: String(error.stack) }),
    __turboModuleProxy: module,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => module(String(name)) }),
    nativeFabricUIManager: fabric,
    // Views say in the bundle itself what they can do.
    __nativeComponentRegistry__hasComponent: () => true,
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
    __workletsModuleProxy: worklets,
    __reanimatedModuleProxy: worklets,
  });
  return {
    start: () => callable.AppRegistry?.().runApplication('main', { rootTag: 11, fabric: true }),
    emit: (name: string, event?: unknown) => callable.RCTDeviceEventEmitter?.().emit(name, event),
  };
}
