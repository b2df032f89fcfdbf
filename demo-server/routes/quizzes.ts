/*
 * Serves quizzes and grades the answers sent for them. Both routes look up the quiz with findQuiz,
 * which tells a lesson's quiz from a challenge's. A submission is checked completely before it is
 * graded, and then recorded either as an attempt at the lesson or as a run of the challenge.
 */
import { challengeQuiz, lessonQuiz } from '../answers/quiz.ts';
import { integer, optional, orEmpty } from '../http/fields.ts';
import { answersField, durationsField } from '../http/quizFields.ts';
import { malformed, Refusal } from '../http/refusal.ts';
import { memberRoute, type Route } from '../http/route.ts';
import { grade, recordAttempt } from '../world/attempts.ts';
import { quizOf } from '../world/lessonParts.ts';
import { sum } from '../world/progress.ts';
import { notifyMedal } from '../world/rewards.ts';
import type { Company, Member } from '../world/types.ts';

/**
 * Lessons are tried first, then challenges. The result holds either lesson or challenge beside the
 * page, and the submit route uses the absent one to decide where the result is recorded.
 */
function findQuiz(company: Company, idquizz: number, member: Member) {
  const lesson = company.lessons.find(({ idlesson }) => quizOf(idlesson) === idquizz);
  if (lesson) return { lesson, page: lessonQuiz(company, lesson, member) };
  const challenge = company.challengeQuizzes.find((quiz) => quiz.idquizz === idquizz);
  if (challenge) return { challenge, page: challengeQuiz(challenge, member) };
  throw new Refusal('KO-QUIZZ-UNKNOWN');
}

export const quizRoutes: Route[] = [
  memberRoute('/Quizzes/get', { idquizz: integer }, ({ idquizz }, { company, member }) => ({
    response: findQuiz(company, idquizz, member).page,
  })),
  memberRoute(
    '/Quizzes/submit',
    {
      idquizz: integer,
      idlesson: optional(orEmpty(integer)),
      answers: optional(answersField),
      durations: optional(durationsField),
    },
    ({ idquizz, idlesson, answers = new Map(), durations }, { world, company, member }) => {
      const { lesson, challenge, page } = findQuiz(company, idquizz, member);
      // A challenge has no lesson, so sending a lesson id with its quiz is refused too.
      if (idlesson && idlesson !== lesson?.idlesson) {
        throw malformed(`Quiz ${idquizz} is not the one of lesson ${idlesson}`);
      }
      const { questions } = page.quizz;
      // Looks for an answer to a question outside this quiz. This must come before grading and
      // recording, so that a refused request leaves no attempt behind.
      const strange = [...answers.keys()].find(
        (id) => !questions.some((question) => question.idquestion === id),
      );
      if (strange) throw malformed(`Quiz ${idquizz} has no question ${strange}`);
      // A missing duration counts as 0: 12, null and 8 make 20 seconds.
      const seconds = sum([...(durations?.values() ?? [])], (duration) => duration ?? 0);
      const attempt = grade(questions, answers, seconds);
      const { right, score } = attempt;
      // The medal stays empty for a challenge and for an attempt that earns none. Both the notice
      // and the LESSON_MEDAL event depend on it, so they appear together.
      const medal = lesson && recordAttempt(member, lesson.idlesson, attempt);
      if (lesson && medal) notifyMedal(world, member, lesson, medal);
      // The run takes its time from the graded attempt. For a lesson's quiz this does nothing.
      challenge?.runs.push({ idmember: member.idmember, at: attempt.at, score, seconds });
      return {
        response: {
          score,
          questions_correct_count: right,
          questions_count: questions.length,
        },
        events: medal ? [{ code: 'LESSON_MEDAL', event_params: { medal } }] : [],
      };
    },
  ),
];
