import type { Phone } from '../messages.ts';
import { createModules } from './modules.ts';
import { tell } from './page.ts';
import { fabric } from './views.ts';

type Emitter = { emit: (name: string, event: unknown) => void };
type Registry = { runApplication: (name: string, parameters: object) => void };
type Callable = { RCTDeviceEventEmitter: Emitter; AppRegistry: Registry };

/** Worklets need a thread of their own, which is missing here: their animations don't run. */
const worklets = new Proxy({}, { get: () => () => ({}) });

/**
 * Sets up the native side that React Native expects. Returns functions to start the app and to send
 * it events.
 */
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
    // Always true: the bundle itself describes what each view supports.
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
