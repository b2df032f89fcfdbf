import { useState } from 'react';
import { faultHandlers } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import type { Trigger } from '@/state/framework/createAction';
import { useRequest } from '@/state/useRequest';

/** A like or a pin. */
export interface Mark<Id> {
  /** As the device knows it. */
  isSet: boolean;
  add: Trigger<Id, unknown>;
  remove: Trigger<Id, unknown>;
  /** For a page that holds by itself what the mark has changed. */
  onChange?: (isSet: boolean) => void;
}

/**
 * Lets the member set a mark and take it back. It turns with the server's word and need not wait for
 * the data to follow. `tell` learns what went wrong; nothing before each new try.
 */
export function useMark<Id>(
  subject: Id,
  { isSet, add, remove, onChange }: Mark<Id>,
  tell: (fault: TextKey | undefined) => void,
) {
  const [told, setTold] = useState<{ before: boolean; now: boolean }>();
  // The data have followed, and count from now on: the mark may change on another device.
  if (told && told.before !== isSet) setTold(undefined);
  const isOn = told?.now ?? isSet;

  const endings = (now: boolean) => ({
    answered() {
      setTold({ before: isSet, now });
      onChange?.(now);
    },
    ...faultHandlers(tell),
  });
  const adding = useRequest(add, endings(true));
  const removing = useRequest(remove, endings(false));

  return {
    isOn,
    isWaiting: adding.isWaiting || removing.isWaiting,
    /** The total, adjusted for the member's latest change. */
    count: (all: number) => all + Number(isOn) - Number(isSet),
    toggle() {
      tell(undefined);
      void (isOn ? removing : adding).send(...([subject] as never));
    },
  };
}
