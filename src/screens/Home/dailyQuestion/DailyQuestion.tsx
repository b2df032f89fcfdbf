import { lazyPart } from '@/navigation/lazyPart';
import type { Open } from '@/navigation/open/useOpen';
import type { useDailyQuestion } from './useDailyQuestion';

/** The view's code, which is only loaded if there is a question. */
const DailyQuestionView = lazyPart(
  async () => (await import('./DailyQuestionView')).DailyQuestionView,
);

type DailyQuestionProps = ReturnType<typeof useDailyQuestion> & { open: Open };

/** Opens over Home until today's question is answered. */
export function DailyQuestion({ offer, isVisible, answer, close, open }: DailyQuestionProps) {
  if (!offer) return null;
  return (
    <DailyQuestionView
      key={offer.question.idquestion}
      offer={offer}
      isVisible={isVisible}
      onAnswer={answer}
      onClose={close}
      open={open}
    />
  );
}
