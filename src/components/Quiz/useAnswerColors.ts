import { useInk } from '@/components/common/useInk';
import { useBrand } from '@/theme/useBrand';
import { type AnswerMark, builtInColors, quizColorGenerator } from '@/utils/quizColorGenerator';

/** Gives the company's colours for an answer, by how it stands. */
export function useAnswerColors() {
  const settings = useBrand()((s) => s.quiz, null);
  const ink = useInk();
  return (mark: AnswerMark) => {
    const { backgroundColor, color } = quizColorGenerator(mark, settings);
    return {
      backgroundColor,
      color: ink(() => color, builtInColors(mark).color, backgroundColor, 3),
    };
  };
}
