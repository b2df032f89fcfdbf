import type { KeyboardEvent } from 'react';
import type { TextInputProps } from 'react-native';
import type { sendOnEnter as native } from './sendOnEnter';

/** With the shift key it begins a new line; while Japanese is written it chooses the signs. */
export const sendOnEnter: typeof native = (send) => ({
  onKeyPress: ((event: KeyboardEvent) => {
    const { key, shiftKey, nativeEvent } = event;
    if (key !== 'Enter' || shiftKey || nativeEvent.isComposing) return;
    event.preventDefault();
    send();
  }) as unknown as TextInputProps['onKeyPress'],
});
