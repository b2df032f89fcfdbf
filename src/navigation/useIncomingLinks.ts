import { useEffect, useRef } from 'react';
import { ROUTES } from '@/constants/routes';
import { onLink } from '@/platform/links';
import { push } from '@/platform/push';
import { selectLaunch } from '@/state/auth/selectors';
import { stageSelector } from '@/state/auth/stage';
import { useAppSelector } from '@/state/store';
import { deepLinkRoute } from './deepLink';
import type { Destination } from './destination';
import { goToDestination } from './goToDestination';
import { navigationRef } from './navigate';
import { pushRoute } from './pushRoute';

/** Whether the current navigator has such a screen. */
function isKnown(name: string): boolean {
  return Boolean(navigationRef.getRootState()?.routeNames.includes(name));
}

/** Sign-in links need the sign-in steps. All others need the tabs to be open. */
function canOpen({ name }: Destination): boolean {
  if (name === ROUTES.AUTH.LOADINGSSO) return isKnown(name);
  const open = navigationRef.getRootState()?.routes ?? [];
  return open.some((route) => route.name === ROUTES.APP.HOME.HOME);
}

/**
 * Opens the target of a tapped message or link once, as soon as the app is ready for it. A newer
 * one replaces it, and a log-out drops it.
 */
export function useIncomingLinks(): void {
  const settings = useAppSelector((state) => selectLaunch(state).settings);
  const stage = useAppSelector(stageSelector);
  const waiting = useRef<Destination | null>(null);
  const follow = useRef(() => {});

  useEffect(() => {
    follow.current = () => {
      const destination = waiting.current;
      if (!destination || !canOpen(destination)) return;
      waiting.current = null;
      goToDestination(destination, settings);
    };
  }, [settings]);

  useEffect(() => {
    function arrive(destination: Destination | null) {
      if (!destination) return;
      waiting.current = destination;
      follow.current();
    }
    const stops = [
      push.onTap((data) => arrive(pushRoute(data))),
      onLink((url) => arrive(deepLinkRoute(url))),
      navigationRef.addListener('state', () => follow.current()),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);

  const before = useRef(stage);
  useEffect(() => {
    if (before.current !== 'signIn' && stage === 'signIn') waiting.current = null;
    before.current = stage;
  }, [stage]);
}
