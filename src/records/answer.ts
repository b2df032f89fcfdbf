/** The body of every successful answer that carries data. */
export type Answer<Response> = { response: Response };

/** The body of a refusal; its status is 4xx. */
export type Refusal = {
  /** "KO": refused; "KO-AUTH": the token is not, or no longer, valid. */
  code: 'KO' | 'KO-AUTH' | (string & {});
  message: string;
};

/** How far a list that arrives in pages has come. */
export type Paging = { total: number; offset: number; limit: number };
