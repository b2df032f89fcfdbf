import { useEffect, useState } from 'react';
import { ROUTES, type RouteName } from '@/constants/routes';
import { storage } from '@/platform/storage';
import { signInBackground } from '@/screens/Auth/frame/signInBackground';
import { authScreens } from '@/screens/Auth/routes';
import type { AuthState } from '@/state/auth/auth';
import { useAppSelector } from '@/state/store';
import { useBrand } from '@/theme/useBrand';
import { ScreenStack } from './stack';

const { ONBOARDING, CODE, CONNECTION, LOADINGSSO } = ROUTES.AUTH;
const { [ONBOARDING]: onboarding, ...screens } = authScreens;

/** The step at which a returning member starts. Null: the first one. */
function returnStep({ auth }: { auth: AuthState }): RouteName | null {
  const { accountChange: change, lookup, launch, returning } = auth.data;
  if (change?.kind === 'adding') return CODE;
  if (!change && !returning) return null;
  // With single sign-on there are no passwords: open the company's own sign-in.
  return (lookup ?? launch).code_store?.login === 'oauth' ? LOADINGSSO : CONNECTION;
}

export default function AuthNavigator() {
  const step = useAppSelector(returnStep);
  const brand = useBrand();
  const [isKnown, setIsKnown] = useState<boolean>();

  useEffect(() => {
    storage.get('@firstLaunch').then(
      (value) => setIsKnown(value === 'true'),
      () => setIsKnown(false),
    );
  }, []);

  if (isKnown === undefined) return null;
  return (
    <ScreenStack
      screens={isKnown ? screens : { [ONBOARDING]: onboarding, ...screens }}
      first={step ?? (isKnown ? CODE : ONBOARDING)}
      options={{
        animation: 'none',
        // Visible while a step's code is loading.
        contentStyle: { backgroundColor: signInBackground(brand) },
      }}
    />
  );
}
