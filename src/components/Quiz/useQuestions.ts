import { useState } from 'react';
import type { Given, Question, QuizAnswerChoice } from '@/records/question';
import { answerAfterTap, emptyAnswer, isComplete } from './given';

/** How far somebody is in a list of questions. */
export interface Progress {
  /** Which question is shown, from 0. */
  step: number;
  /** The answer to the current question is final. */
  isFinal: boolean;
  /** The answers by question id. */
  answers: Readonly<Record<number, Given>>;
}

type Choices = readonly QuizAnswerChoice[];

function shuffled(answers: Choices): Choices {
  const rest = [...answers];
  return answers.flatMap(() => rest.splice(Math.floor(Math.random() * rest.length), 1));
}

/** The answers in display order; for CONNECT, in a left and a right column. */
function columnsOf({ type, answers, correction }: Question): readonly Choices[] {
  if (type === 'BINARY') return [answers];
  if (type !== 'CONNECT') return [shuffled(answers)];
  const side = (column: 0 | 1) =>
    answers.filter(({ id }) =>
      correction.answers.some((pair) => Array.isArray(pair) && pair[column] === id),
    );
  return [shuffled(side(0)), shuffled(side(1))];
}

function start(questions: readonly Question[]): Progress {
  const answers = questions.map((question) => [question.id, emptyAnswer(question)]);
  return { step: 0, isFinal: false, answers: Object.fromEntries(answers) };
}

/**
 * Asks a list of questions one by one. Keeps the answers and the progress, and shuffles the choices
 * only once.
 *
 *     const quiz = useQuestions(questions);
 *     <QuestionView {...quiz.asked} corrects />
 *     <Button onPress={quiz.asked.isFinal ? quiz.next : quiz.confirm} disabled={!quiz.isComplete} />
 *
 * `saved`: progress to resume. The questions must not change while the screen is mounted.
 */
export function useQuestions(questions: readonly Question[], saved?: Progress) {
  const [progress, setProgress] = useState(() => saved ?? start(questions));
  const [columns] = useState(() => questions.map(columnsOf));
  const { step, isFinal, answers } = progress;
  const question = questions[step] as Question;
  const given = answers[question.id] ?? emptyAnswer(question);

  function tap(id: number) {
    setProgress((held) => {
      if (held.isFinal) return held;
      const before = held.answers[question.id] ?? emptyAnswer(question);
      const after = answerAfterTap(question, before, id);
      return { ...held, answers: { ...held.answers, [question.id]: after } };
    });
  }

  return {
    ...progress,
    isLast: step === questions.length - 1,
    /** Enough is chosen for the answer to be final. */
    isComplete: isComplete(question, given),
    /** What `QuestionView` draws. */
    asked: { question, columns: columns[step] ?? [], given, isFinal, tap },
    /** Makes the answer final. */
    confirm: () => setProgress((held) => ({ ...held, isFinal: true })),
    next: () =>
      setProgress((held) =>
        held.isFinal ? { ...held, step: held.step + 1, isFinal: false } : held,
      ),
  };
}

export type Asked = ReturnType<typeof useQuestions>['asked'];
