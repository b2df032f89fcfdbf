import { EmptyPage } from '@/components/molecules/EmptyPage';
import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import { pictures } from '@/theme/pictures';

type HomeEmptyProps = {
  /** Why the feed could not be loaded; without it, there is nothing in it. */
  problem: TextKey | undefined;
  onRetry: () => void;
};

/** In the place of the blocks, when there are none. */
export function HomeEmpty({ problem, onRetry }: HomeEmptyProps) {
  const { t } = useTexts();
  if (problem) return <EmptyPage text={t(problem)} onRetry={onRetry} />;
  return (
    <EmptyPage
      title={t('home_welcome')}
      text={t('onboarding_bubbles_home_description')}
      picture={pictures.wheel_lesson}
    />
  );
}
