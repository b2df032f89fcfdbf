import type { MedalCode } from '@/records/medal';
import type { QuizAnswer, QuizResultAnswer } from '@/records/quiz';

/** Whose quiz it is. What is won counts for the lesson; a challenge's quiz belongs to none. */
interface Owner {
  idlesson?: number | undefined;
  idproduct?: number | undefined;
  idcollection?: number | undefined;
}

/** A quiz as the server gave it. */
type Page = QuizAnswer['response'];

declare module '@/navigation/params' {
  interface RouteParams {
    /** The rules of a quiz, which they load, unless `page` has just been asked for. */
    learning_quiz_rules: Owner & {
      idquizz?: number | undefined;
      title?: string | undefined;
      page?: Page;
    };
    /** `challenge`: the questions are those of a team challenge, with this picture. */
    quiz_view: Owner & { page: Page; challenge?: { picture: string | null } };
    learning_quiz_result: Owner & {
      page: Page;
      answer: QuizResultAnswer;
      /** Of a run that was sent twice: the first answer may have got lost. */
      medalBefore?: MedalCode | undefined;
      isChallenge?: boolean;
    };
    /** `idlesson`, of a collection: the lesson that it has for itself. */
    learning_quiz_share: { idproduct?: number | undefined } & (
      | { idlesson: number }
      | { idcollection: number; idlesson: number | null }
    );
  }
}
