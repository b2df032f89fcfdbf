import type { QuizAnswer, RawQuizMedal } from '../../src/records/quiz.ts';
import { quizOf } from '../world/lessonParts.ts';
import { MEDALS } from '../world/progress.ts';
import { quizQuestions } from '../world/quizzes.ts';
import type { ChallengeQuiz, Company, Lesson, Member } from '../world/types.ts';

type RawQuizPage = QuizAnswer['response'];

const medal = (name: RawQuizMedal['name']): RawQuizMedal => ({ name, ...MEDALS[name] });

export function lessonQuiz(company: Company, lesson: Lesson, member: Member): RawQuizPage {
  const { idlesson, title } = lesson;
  const result = member.results.find((entry) => entry.idlesson === idlesson);
  return {
    attempt: result?.attempts ?? 0,
    quizz: {
      idquizz: quizOf(idlesson),
      title,
      medal: result?.medal ?? 'NONE',
      questions: quizQuestions(company, idlesson),
    },
    medals: [medal('BRONZE'), medal('SILVER'), medal('GOLD')],
  };
}

/** Each question names its lesson, because they come from several. */
export function challengeQuiz(quiz: ChallengeQuiz, member: Member): RawQuizPage {
  const { idquizz, title, questions, runs } = quiz;
  return {
    attempt: runs.filter(({ idmember }) => idmember === member.idmember).length,
    quizz: { idquizz, title, medal: 'NONE', questions },
    medals: [],
  };
}
