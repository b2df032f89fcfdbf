import { TextInput } from 'react-native';
import type { focusedField as native } from './focusedField';

/** React Native for Web returns the field under the older name. */
export const focusedField = () =>
  TextInput.State.currentlyFocusedField() as unknown as ReturnType<typeof native>;
