import { type ComponentType, useEffect, useState } from 'react';
import { Spinner } from '@/components/common/Spinner';
import { isOutdated, updateApp } from '@/platform/newVersion';
import { recordError } from '@/services/crashReports';
import { FailedPage, type FailedPageProps } from './FailedPage';

interface Module {
  // biome-ignore lint/suspicious/noExplicitAny: screens take the props of their own route.
  default: ComponentType<any>;
}

/** Expo's `import()` stores the loaded module in `_result`. */
type Loading = Promise<Module> & { _result?: Module | Promise<Module> };

/** On a good connection, code loads sooner than this: a spinner would only flicker. */
const SPINNER_DELAY = 400;

function Waiting() {
  const [isLong, setIsLong] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), SPINNER_DELAY);
    return () => clearTimeout(timer);
  }, []);

  return isLong && <Spinner size="large" style={{ flex: 1 }} />;
}

/**
 * A screen whose code loads when it is first opened. `React.lazy` would show a blank page for 300
 * ms even if the code is already loaded. `Failed` is shown if it can't load.
 */
export function lazyScreen(
  load: () => Promise<Module>,
  Failed: ComponentType<FailedPageProps> = FailedPage,
): ComponentType<object> {
  let ready: Module | undefined;

  async function start(): Promise<Module> {
    const loading = load() as Loading;
    const held = loading._result;
    if (held && 'default' in held) ready = held;
    ready = await loading;
    return ready;
  }

  return function LazyScreen(props: object) {
    const [screen, setScreen] = useState(() => {
      if (!ready) start().catch(() => undefined);
      return ready;
    });

    const [hasFailed, setHasFailed] = useState(false);
    const [isOld, setIsOld] = useState(false);

    useEffect(() => {
      if (screen || hasFailed) return;
      start().then(setScreen, (error) => {
        recordError(error);
        setHasFailed(true);
        void isOutdated().then(setIsOld);
      });
    }, [screen, hasFailed]);

    if (hasFailed) {
      // Reload only on request: it loses what is typed on the page below, which Back would still save.
      return <Failed onRetry={() => setHasFailed(false)} onPress={isOld ? updateApp : undefined} />;
    }
    return screen ? <screen.default {...props} /> : <Waiting />;
  };
}
