import { TextInput } from 'react-native';

/** The text field that the keyboard writes into. */
export const focusedField = () => TextInput.State.currentlyFocusedInput();
