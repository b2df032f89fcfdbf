import type { TextInputProps } from 'react-native';

/** The return key of a field with several lines sends, and leaves the keyboard open. */
export const sendOnEnter = (send: () => void): TextInputProps => ({
  submitBehavior: 'submit',
  onSubmitEditing: send,
});
