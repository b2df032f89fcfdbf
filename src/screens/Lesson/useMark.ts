import { useState } from 'react';
import { failureText } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import type { Trigger } from '@/state/framework/createAction';
import { useRequest } from '@/state/useRequest';

interface Mark<Args> {
  /** As the device knows it. */
  isSet: boolean;
  add: Trigger<Args, unknown>;
  remove: Trigger<Args, unknown>;
  /** Asks again for what the mark has changed. */
  onChange: () => void;
  /** Says what went wrong; nothing before each new try. */
  tell: (fault: TextKey | undefined) => void;
}

/** A like or a pin. It turns with the server's word, and need not wait for the data to follow. */
export function useMark<Args>({ isSet, add, remove, onChange, tell }: Mark<Args>) {
  const [told, setTold] = useState<{ before: boolean; now: boolean }>();
  const isOn = told?.before === isSet ? told.now : isSet;

  const reactions = (now: boolean) => ({
    answered() {
      setTold({ before: isSet, now });
      onChange();
    },
    refused: () => tell('common_error'),
    failed: (failure: Parameters<typeof failureText>[0]) => tell(failureText(failure)),
  });
  const adding = useRequest(add, reactions(true));
  const removing = useRequest(remove, reactions(false));

  return {
    isOn,
    isWaiting: adding.isWaiting || removing.isWaiting,
    toggle(...args: Parameters<Trigger<Args, unknown>>) {
      tell(undefined);
      void (isOn ? removing : adding).send(...args);
    },
  };
}
