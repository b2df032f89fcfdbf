import { useTextColor } from '@/components/common/useTextColor';
import { useBrand } from '@/theme/useBrand';
import { type AnswerMark, builtInColors, quizColorGenerator } from '@/utils/quizColorGenerator';

/** Returns the company's colours for the mark of an answer. */
export function useAnswerColors() {
  const settings = useBrand()((s) => s.quiz, null);
  const textColor = useTextColor();
  return (mark: AnswerMark) => {
    const { backgroundColor, color } = quizColorGenerator(mark, settings);
    return {
      backgroundColor,
      color: textColor(() => color, builtInColors(mark).color, backgroundColor, 3),
    };
  };
}
