/**
 * What is kept of a failed request: never its body, which may hold a password or a token.
 */
export interface Failure {
  /** The server's code, such as "KO-AUTH"; "APP" when the launch data could not be used. */
  code?: string;
  /** The server's own words, such as "KO-FORMAT-PHONE". */
  message_app?: string;
  /** HTTP status; absent when no answer came. */
  status?: number;
  message: string;
}

/** The server's code for a refusal; every other code is a failure. */
export const REFUSED = 'KO';

export class RequestFailure extends Error implements Failure {
  code?: string;
  message_app?: string;
  status?: number;

  constructor({ code, message_app, status, message }: Failure) {
    super(message);
    this.name = 'RequestFailure';
    this.code = code;
    this.message_app = message_app;
    this.status = status;
  }
}

/** The server has answered, but the answer can't be used: 502, as a gateway would report it. */
export const unusableAnswer = (message: string) => new RequestFailure({ status: 502, message });

/**
 * Reduces whatever was thrown to a plain record that may be stored and reported. Anything but a
 * `RequestFailure` comes from processing an answer.
 */
export function toFailure(error: unknown): Failure {
  if (error instanceof RequestFailure) {
    const { code, message_app, status, message } = error;
    return { code, message_app, status, message };
  }
  return toFailure(unusableAnswer(error instanceof Error ? error.message : 'Unknown failure'));
}
