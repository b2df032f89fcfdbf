/** The body of every successful answer that carries data. */
export type Answer<Response> = { response: Response };

/** How far a list that arrives in pages has come. */
export type Paging = { total: number; offset: number; limit: number };
