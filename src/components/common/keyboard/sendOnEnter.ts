import type { TextInputProps } from 'react-native';

/** Makes the return key of a multiline field send, without closing the keyboard. */
export const sendOnEnter = (send: () => void): TextInputProps => ({
  submitBehavior: 'submit',
  onSubmitEditing: send,
});
