declare module '@/navigation/params' {
  interface RouteParams {
    /**
     * The rules of a quiz. One that belongs to a lesson, or to its product or collection, says so:
     * what is won counts for them. A quiz of a challenge or of the news belongs to none.
     */
    learning_quiz_rules: {
      idquizz?: number | undefined;
      idlesson?: number | undefined;
      idproduct?: number | undefined;
      idcollection?: number | undefined;
      title?: string | undefined;
    };
  }
}

export {};
