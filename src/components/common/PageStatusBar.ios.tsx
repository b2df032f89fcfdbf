import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { StatusBar } from 'react-native';
import { isColorLight } from '@/utils/isColorLight';
import type { PageStatusBar as Other } from './PageStatusBar';

type Tell = () => void;

/** All mounted status bars; the last one wins. */
let drawn: readonly Tell[] = [];

/**
 * iOS takes the status bar's colour from the top screen of the stack. React Native's own component
 * only works in a modal or outside of all screens.
 */
export const PageStatusBar: typeof Other = ({ on }) => {
  const page = useContext(NavigationContext);
  const statusBarStyle = isColorLight(on) ? 'dark' : 'light';

  useEffect(() => {
    const screen = page?.getState()?.type === 'tab' ? page.getParent() : page;
    const tell = () => screen?.setOptions({ statusBarStyle });
    drawn = [...drawn, tell];
    tell();
    return () => {
      drawn = drawn.filter((other) => other !== tell);
      drawn.at(-1)?.();
    };
  }, [page, statusBarStyle]);

  return <StatusBar animated barStyle={`${statusBarStyle}-content`} />;
};
