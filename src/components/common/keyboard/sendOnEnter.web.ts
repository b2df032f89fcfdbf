import type { KeyboardEvent } from 'react';
import type { TextInputProps } from 'react-native';
import type { sendOnEnter as native } from './sendOnEnter';

/** Shift+Enter starts a new line. During Japanese input, Enter picks the characters. */
export const sendOnEnter: typeof native = (send) => ({
  onKeyPress: ((event: KeyboardEvent) => {
    const { key, shiftKey, nativeEvent } = event;
    if (key !== 'Enter' || shiftKey || nativeEvent.isComposing) return;
    event.preventDefault();
    send();
  }) as unknown as TextInputProps['onKeyPress'],
});
