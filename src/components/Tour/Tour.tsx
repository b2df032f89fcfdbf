import { useRoute } from '@react-navigation/native';
import { lazyPart } from '@/navigation/lazyPart';
import { steps } from './steps';
import { useIsTouring } from './useIsTouring';

/** Loaded for new members only. */
const OnboardingBubbles = lazyPart(
  async () => (await import('./OnboardingBubbles')).OnboardingBubbles,
);

/** The guided tour, over each place that it explains, until the member has read or closed it. */
export function Tour({ onCover }: { onCover: (isCovered: boolean) => void }) {
  const { name } = useRoute();
  const step = steps[name];
  const isTouring = useIsTouring();
  if (!isTouring || !step) return null;
  return <OnboardingBubbles route={name} step={step} onCover={onCover} />;
}
