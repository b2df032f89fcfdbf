/** A refusal. The app reads its `code` and sometimes its `message`. */
export class Refusal extends Error {
  readonly code: string;
  readonly status: number;

  constructor(message: string, code = 'KO', status = 400) {
    super(message);
    this.code = code;
    this.status = status;
  }
}

/** The request itself is wrong. No screen expects this code, so it fails the test that caused it. */
export const malformed = (message: string) => new Refusal(message, 'KO-REQUEST');
