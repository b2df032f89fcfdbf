import { rawCatalogue } from '../answers/catalogue.ts';
import { whole } from '../http/fields.ts';
import { Refusal } from '../http/refusal.ts';
import { memberRoute, type Route } from '../http/route.ts';
import type { Company } from '../world/types.ts';

function lessonOf({ lessons }: Company, idlesson: number): number {
  if (!lessons.some((lesson) => lesson.idlesson === idlesson)) {
    throw new Refusal('KO-LESSON-UNKNOWN');
  }
  return idlesson;
}

export const learningRoutes: Route[] = [
  memberRoute('/LessonsTodos/create', { idlesson: whole }, ({ idlesson }, { company, member }) => {
    member.todo = [...new Set([...member.todo, lessonOf(company, idlesson)])];
    return { response: { todo: true } };
  }),
  memberRoute('/LessonsTodos/delete', { idlesson: whole }, ({ idlesson }, { company, member }) => {
    const removed = lessonOf(company, idlesson);
    member.todo = member.todo.filter((id) => id !== removed);
    return { response: { todo: false } };
  }),
  // None yet: the quizzes bring the questions.
  memberRoute('/Question/get', {}, () => ({ response: { xp_earned: 0, question: [] } })),
  memberRoute('/Categories/categories', {}, (_, { company, member }) => ({
    response: rawCatalogue(company, member),
  })),
  memberRoute(
    '/Documentations/get',
    { iddocumentation: whole },
    ({ iddocumentation }, { company }) => {
      const response = company.documents[iddocumentation];
      if (!response) throw new Refusal('KO-DOCUMENTATION-UNKNOWN');
      return { response };
    },
  ),
];
