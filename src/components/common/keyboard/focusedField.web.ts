import { TextInput } from 'react-native';
import type { focusedField as native } from './focusedField';

/** The web build gives the field itself under the older name. */
export const focusedField = () =>
  TextInput.State.currentlyFocusedField() as unknown as ReturnType<typeof native>;
