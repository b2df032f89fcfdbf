import type { RawQuestion } from '../../src/records/question.ts';
import { type Given, isRight } from './grading.ts';
import { MEDALS, medalFor, medalGain } from './progress.ts';
import type { LessonResult, Member } from './types.ts';

/** `score` is out of 10. */
export type Attempt = { right: number; score: number; seconds: number; at: number };

export function grade(
  questions: readonly RawQuestion[],
  answers: ReadonlyMap<number, Given>,
  seconds: number,
): Attempt {
  const right = questions.filter((question) =>
    isRight(question, answers.get(question.idquestion)),
  ).length;
  const score = Math.floor((10 * right) / questions.length);
  return { right, score, seconds, at: Date.now() };
}

/** Keeps the best attempt at a lesson. Returns the medal if it is new or better. */
export function recordAttempt(member: Member, idlesson: number, { score, seconds, at }: Attempt) {
  const best = member.results.find((result) => result.idlesson === idlesson);
  const attempts = (best?.attempts ?? 0) + 1;
  if (best && score <= best.score) {
    best.attempts = attempts;
    return undefined;
  }
  const medal = medalFor(score);
  const result: LessonResult = { idlesson, medal, at, score, seconds, attempts };
  member.results = [result, ...member.results.filter((other) => other !== best)];
  if (MEDALS[medal].score <= MEDALS[best?.medal ?? 'NONE'].score) return undefined;
  member.gains.push(medalGain(result));
  return medal;
}
