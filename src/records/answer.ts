/** The body of every successful answer that carries data. */
export type Answer<Response> = { response: Response };

/** Position in a list that arrives in pages. */
export type Paging = { total: number; offset: number; limit: number };
