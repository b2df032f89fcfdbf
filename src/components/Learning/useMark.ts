import { useState } from 'react';
import { faultHandlers } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import type { Trigger } from '@/state/framework/createAction';
import { useRequest } from '@/state/useRequest';

/** A like or a pin. */
export interface Mark<Id> {
  /** Whether the stored data contain the mark. */
  isSet: boolean;
  add: Trigger<Id, unknown>;
  remove: Trigger<Id, unknown>;
  /** Called after a change, for pages that keep a copy of the data. */
  onChange?: (isSet: boolean) => void;
}

/**
 * Sets and removes a mark. It changes as soon as the server has answered, before fresh data arrive.
 * `tell` gets the fault, and undefined before each new try.
 */
export function useMark<Id>(
  subject: Id,
  { isSet, add, remove, onChange }: Mark<Id>,
  tell: (fault: TextKey | undefined) => void,
) {
  const [change, setChange] = useState<{ before: boolean; now: boolean }>();
  // Fresh data have arrived: follow them, as the mark may change on another device.
  if (change && change.before !== isSet) setChange(undefined);
  const isOn = change?.now ?? isSet;

  const endings = (now: boolean) => ({
    answered() {
      setChange({ before: isSet, now });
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
