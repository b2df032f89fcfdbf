import { emptyAnswer } from '@/components/Quiz/given';
import type { Progress } from '@/components/Quiz/useQuestions';
import type { Given, Question } from '@/records/question';
import type { SavedQuiz } from '@/state/products/data';

/** The saved answer; null if the question has changed since. */
function answerTo(question: Question, saved: unknown): Given | null {
  const nothing = emptyAnswer(question);
  if (!Array.isArray(saved)) return null;
  if (saved.length === 0) return nothing;
  const isKnown = (id: unknown) => id === null || question.answers.some((one) => one.id === id);
  const fits = question.type !== 'FILL' || saved.length === nothing.length;
  return fits && saved.flat().every(isKnown) ? saved : null;
}

/** Where a saved run resumes; undefined if the questions have changed since. */
export function progressOf(
  saved: SavedQuiz | undefined,
  questions: readonly Question[],
): Progress | undefined {
  const question = questions[saved?.step ?? -1];
  if (!saved || !question) return undefined;
  const answers = questions.map((one) => [one.id, answerTo(one, saved.answers[one.id])] as const);
  const isSame =
    Object.keys(saved.answers).length === questions.length &&
    answers.every(([, answer]) => answer !== null);
  if (!isSame) return undefined;
  // Only validated answers have a duration.
  const isFinal = typeof saved.durations[question.id] === 'number';
  const given = Object.fromEntries(answers) as Progress['answers'];
  // Pairs can't be undone, so clear accidental ones when the member comes back.
  const isFresh = question.type === 'CONNECT' && !isFinal;
  return {
    step: saved.step,
    isFinal,
    answers: isFresh ? { ...given, [question.id]: emptyAnswer(question) } : given,
  };
}
