import { legible } from '@/components/common/legible';
import { useBrand } from '@/theme/useBrand';
import { type AnswerMark, quizColorGenerator } from '@/utils/quizColorGenerator';

/** Gives the company's colours for an answer, by how it stands. */
export function useAnswerColors() {
  const settings = useBrand()((s) => s.quiz, null);
  return (mark: AnswerMark) => {
    const { backgroundColor, color } = quizColorGenerator(mark, settings);
    return { backgroundColor, color: legible(color, backgroundColor) };
  };
}
