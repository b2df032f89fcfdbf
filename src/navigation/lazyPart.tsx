import { type ComponentType, useEffect, useState } from 'react';
import { useBackOnline } from '@/components/common/useBackOnline';
import { useIsInFront } from '@/components/common/useIsInFront';
import { recordError } from '@/services/crashReports';

/**
 * A part that its page can do without, whose code loads when it is first drawn. While that is
 * missing nothing stands there; it is asked for again when the page comes back to the front, or the
 * device to its connection. `React.lazy` would take the page down with it, for good.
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
