import type { Phone } from '../messages.ts';
import { ask, tell } from './page.ts';
import { dom } from './views.ts';

type Done<Answer> = (answer: Answer) => void;
type Module = Record<string, unknown>;

const constants = (values: object) => ({ getConstants: () => values });

const SCREEN = { width: 390, height: 844, scale: 3, fontScale: 1 };

/** Animations that run on the phone's native side. Nothing moves here, but each ends on time. */
function animations(): Module {
  const running = new Map<number, (finished: boolean) => void>();
  type Config = { frames?: number[]; iterations?: number; toValue?: number };
  return {
    startAnimatingNode(id: number, _node: number, config: Config, done: Done<object>) {
      const { frames = [], iterations = 1, toValue: value } = config;
      const end = (finished: boolean) => {
        clearTimeout(timer);
        if (running.delete(id)) done(finished ? { finished, value } : { finished });
      };
      const isEndless = iterations < 0;
      const timer = setTimeout(() => isEndless || end(true), (frames.length * 1000) / 60);
      running.set(id, end);
    },
    stopAnimation: (id: number) => running.get(id)?.(false),
    // Undefined: React Native then sends each call on its own.
    queueAndExecuteBatchedOperations: undefined,
  };
}

type DoneOrNot<Answer> = (fault: null, answer?: Answer) => void;

/** Storage of the app's first releases. AsyncStorage looks for a module of this name first. */
const oldStore: Module = {
  getAllKeys: async (done: DoneOrNot<string[]>) => done(null, await ask('oldKeys')),
  multiGet: async (keys: string[], done: DoneOrNot<[string, string][]>) =>
    done(null, await ask('oldTexts', keys)),
  multiRemove: async (keys: string[], done: DoneOrNot<never>) =>
    done(null, await ask('forget', keys)),
};

/** React Native's own modules and those of its libraries, as far as the app needs their answers. */
const modulesOf = ({ isStill }: Phone): Record<string, Module> => ({
  DeviceInfo: constants({ Dimensions: { window: SCREEN, screen: SCREEN } }),
  AppState: {
    ...constants({ initialAppState: 'active' }),
    getCurrentAppState: (done: Done<object>) => done({ app_state: 'active' }),
  },
  RNCSafeAreaContext: constants({
    initialWindowMetrics: {
      insets: { top: 0, left: 0, right: 0, bottom: 0 },
      frame: { x: 0, y: 0, width: SCREEN.width, height: SCREEN.height },
    },
  }),
  AccessibilityInfo: { isReduceMotionEnabled: (done: Done<boolean>) => done(isStill) },
  AccessibilityManager: { getCurrentReduceMotionState: (done: Done<boolean>) => done(isStill) },
  NativeDOMCxx: dom,
  NativeMicrotasksCxx: { queueMicrotask: (run: () => void) => void Promise.resolve().then(run) },
  NativePerformanceCxx: { now: Date.now },
  NativeIdleCallbacksCxx: { requestIdleCallback: (run: () => void) => setTimeout(run) },
  NativeAnimatedModule: animations(),
  ExceptionsManager: {
    reportException: ({ message }: { message: string }) => tell({ kind: 'fault', text: message }),
  },
  RNCNetInfo: { getCurrentState: () => ask('network') },
  PlatformLocalStorage: oldStore,
});

/** Finds a module by its name. Methods that aren't defined here return undefined. */
export function createModules(phone: Phone) {
  const own = modulesOf(phone);
  const made = new Map<string, object>();
  return (name: string) => {
    // Expo's modules have their own registry, see `expo.ts`.
    if (/^(Expo|EX)/.test(name)) return null;
    const module: Module = { ...constants({}), ...own[name] };
    const found =
      made.get(name) ??
      new Proxy(module, {
        get: (_, method) => (method in module ? module[String(method)] : () => undefined),
      });
    made.set(name, found);
    return found;
  };
}
