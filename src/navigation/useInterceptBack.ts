import { type EventArg, type ParamListBase, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent } from 'react';

type Leaving = EventArg<'beforeRemove', true, { action: { type: string } }>;

/**
 * For a screen with a way out of its own: a phone's Back button, or a browser's, does nothing but
 * `onBack`, and a swipe from the edge, which nobody hears of before it has closed the screen, does
 * nothing at all. With `onMove`, a way to another page that would close this one waits too, until
 * `goOn` is called; it may begin on a page above.
 */
export function useInterceptBack(
  onBack?: () => void,
  isHeld = true,
  onMove?: (goOn: () => void) => void,
): void {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  const hold = useEffectEvent((leaving: Leaving) => {
    const { action } = leaving.data;
    const isBack = action.type === 'GO_BACK';
    if (!isHeld || !(isBack || (onMove && action.type === 'NAVIGATE'))) return;
    leaving.preventDefault();
    if (isBack) onBack?.();
    else onMove?.(() => navigation.dispatch(action));
  });
  useEffect(() => navigation.setOptions({ gestureEnabled: !isHeld }), [navigation, isHeld]);
  useEffect(() => navigation.addListener('beforeRemove', (leaving) => hold(leaving)), [navigation]);
}
