/*
 * Hands out one question a day and takes the member's answer to it. Reading, viewing and
 * submitting all depend on openQuestion, which compares the member's answeredDay with today.
 * Submitting sets that day whether the answer is right or wrong, so the question stays closed
 * until the day changes; a right answer also adds a gain.
 */
import type { RawDailyQuestion } from '../../src/records/question.ts';
import { integer, optional } from '../http/fields.ts';
import { givenField } from '../http/quizFields.ts';
import { Refusal } from '../http/refusal.ts';
import { memberRoute, type Route } from '../http/route.ts';
import { dailyQuestion } from '../world/dailyQuestion.ts';
import { dayOf } from '../world/dates.ts';
import { isRight } from '../world/grading.ts';
import type { Company, Member } from '../world/types.ts';

const XP = 15;
const COINS = 1;
/**
 * The empty list takes the place of a question object. It is sent when today's question is
 * answered, missing or hidden by the world.
 */
const NONE: RawDailyQuestion = { xp_earned: 0, question: [] };

/** Today's question, as long as the member has not answered it. */
function openQuestion(company: Company, { answeredDay }: Member) {
  const today = dayOf(Date.now());
  return answeredDay === today ? undefined : dailyQuestion(company, today);
}

function rawDailyQuestion(company: Company, member: Member): RawDailyQuestion {
  const open = openQuestion(company, member);
  if (!open) return NONE;
  const { question, lesson } = open;
  const { idlesson, title } = lesson;
  // Of the lesson, the id and title are sent, not the whole record.
  return { xp_earned: XP, question: { ...question, lesson: { idlesson, title } } };
}

function questionOf(company: Company, member: Member, id: number) {
  const question = openQuestion(company, member)?.question;
  // This also refuses when no question is open, since undefined never equals a number.
  if (question?.idquestion !== id) throw new Refusal('KO-QUESTION-UNKNOWN');
  return question;
}

export const dailyQuestionRoutes: Route[] = [
  memberRoute('/Question/get', {}, (_, { world, company, member }) => ({
    response: world.hidesDailyQuestion ? NONE : rawDailyQuestion(company, member),
  })),
  memberRoute('/Question/view', { idquizz_question: integer }, (body, { company, member }) => {
    questionOf(company, member, body.idquizz_question);
    return { response: { viewed: true } };
  }),
  memberRoute(
    '/Question/submit',
    { idquizz_question: integer, answers: optional(givenField) },
    ({ idquizz_question, answers }, { company, member }) => {
      // Has to run before answeredDay is set: after that, questionOf would find no open question
      // and refuse.
      const right = isRight(questionOf(company, member, idquizz_question), answers);
      const at = Date.now();
      member.answeredDay = dayOf(at);
      if (right) member.gains.push({ at, xp: XP, coins: COINS });
      return { response: { right } };
    },
  ),
];
