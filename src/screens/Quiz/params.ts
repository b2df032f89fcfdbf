import type { MedalCode } from '@/records/medal';
import type { QuizAnswer, QuizResultAnswer } from '@/records/quiz';

/** What the quiz belongs to. Its medals count for the lesson; a challenge's quiz has none. */
interface Owner {
  idlesson?: number | undefined;
  idproduct?: number | undefined;
  idcollection?: number | undefined;
}

/** A quiz as the server gave it. */
type Page = QuizAnswer['response'];

declare module '@/navigation/params' {
  interface RouteParams {
    /** The rules page requests the quiz, unless it gets a `page` that was just loaded. */
    learning_quiz_rules: Owner & {
      idquizz?: number | undefined;
      title?: string | undefined;
      page?: Page;
    };
    /** `challenge`: set for the quiz of a team challenge, with its picture. */
    quiz_view: Owner & { page: Page; challenge?: { picture: string | null } };
    learning_quiz_result: Owner & {
      page: Page;
      answer: QuizResultAnswer;
      /** The medal held before, if the run was sent twice because the first answer may be lost. */
      medalBefore?: MedalCode | undefined;
      isChallenge?: boolean;
    };
    /** For a collection, `idlesson` is the collection's own lesson. */
    learning_quiz_share: { idproduct?: number | undefined } & (
      | { idlesson: number }
      | { idcollection: number; idlesson: number | null }
    );
  }
}
