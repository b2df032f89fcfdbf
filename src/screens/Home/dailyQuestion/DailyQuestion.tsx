import { lazy, Suspense } from 'react';
import { useIsTouring } from '@/components/Tour/useIsTouring';
import type { Open } from '@/navigation/open/useOpen';
import { useDailyQuestion } from './useDailyQuestion';

/** Loaded where there is a question. */
const DailyQuestionView = lazy(async () => ({
  default: (await import('./DailyQuestionView')).DailyQuestionView,
}));

/** Comes over Home by itself as long as today's question waits for its answer. */
export function DailyQuestion({ open }: { open: Open }) {
  const { offer, isVisible, close } = useDailyQuestion();
  const isTouring = useIsTouring();
  if (!offer || isTouring) return null;
  return (
    <Suspense>
      <DailyQuestionView
        key={offer.question.idquestion}
        offer={offer}
        isVisible={isVisible}
        onClose={close}
        open={open}
      />
    </Suspense>
  );
}
