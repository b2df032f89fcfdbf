import { type EventArg, type ParamListBase, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent } from 'react';

type Leaving = EventArg<'beforeRemove', true, { action: { type: string } }>;

/**
 * Makes Back only call `onBack`, and disables an iPhone's swipe back: it can't be intercepted. With
 * `onMove`, navigation that would close this screen also waits, until `goOn` is called.
 */
export function useInterceptBack(
  onBack?: () => void,
  isActive = true,
  onMove?: (goOn: () => void) => void,
): void {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  const intercept = useEffectEvent((leaving: Leaving) => {
    const { action } = leaving.data;
    const isBack = action.type === 'GO_BACK';
    if (!isActive || !(isBack || (onMove && action.type === 'NAVIGATE'))) return;
    leaving.preventDefault();
    if (isBack) onBack?.();
    else onMove?.(() => navigation.dispatch(action));
  });
  useEffect(() => navigation.setOptions({ gestureEnabled: !isActive }), [navigation, isActive]);
  useEffect(
    () => navigation.addListener('beforeRemove', (leaving) => intercept(leaving)),
    [navigation],
  );
}
