import { type ComponentType, useEffect, useState } from 'react';
import { useBackOnline } from '@/components/common/useBackOnline';
import { useIsInFront } from '@/components/common/useIsInFront';
import { recordError } from '@/services/crashReports';

/**
 * An optional part of a page, whose code loads when it is first drawn. Until then it is empty. If
 * the code can't load, it is requested again when the page is shown again or the device is back
 * online. `React.lazy` would crash the whole page, and never retry.
 */
export function lazyPart<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): ComponentType<Props> {
  let ready: ComponentType<Props> | undefined;

  // biome-ignore lint/correctness/noComponentHookFactories: made once, at the head of a module
  return function LazyPart(props: Props) {
    const [Part, setPart] = useState(() => ready);
    const isInFront = useIsInFront();

    async function fetch() {
      ready ??= await load();
      setPart(() => ready);
    }

    const start = () => void (Part ?? fetch().catch(recordError));
    useBackOnline(start);
    // biome-ignore lint/correctness/useExhaustiveDependencies: at first, and when the page comes or goes
    useEffect(start, [isInFront]);

    return Part ? <Part {...props} /> : null;
  };
}
