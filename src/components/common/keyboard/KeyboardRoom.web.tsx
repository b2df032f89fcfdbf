import { useEffect } from 'react';
import { View } from 'react-native';
import type { KeyboardRoom as Native } from './KeyboardRoom';
import { useKeyboardHeight } from './useKeyboardHeight';

export const KeyboardRoom: typeof Native = ({ children }) => {
  const keyboard = useKeyboardHeight();

  useEffect(() => {
    // Safari scrolls the whole page to show the field, but the layout has already made room.
    if (keyboard > 0) window.scrollTo(0, 0);
  }, [keyboard]);

  return (
    <View style={{ height: keyboard > 0 ? window.innerHeight - keyboard : '100%' }}>
      {children}
    </View>
  );
};
