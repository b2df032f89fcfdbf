import qs from 'qs';
import { RequestFailure } from '@/services/failure';
import { decodeHtml } from '@/utils/text';

export type Body = Record<string, unknown>;

export interface RequestOptions {
  route: string;
  body?: Body;
  /** In milliseconds. */
  timeout?: number;
}

export interface Http {
  request(options: RequestOptions): Promise<unknown>;
}

const TIMEOUT = 60_000;

/** Lists travel as `name[0]=…`, null as an empty value; what is undefined stays at home. */
export function encodeBody(body: Body): string {
  return qs.stringify(body, { arrayFormat: 'indices' });
}

function addressOf(baseURL: string, route: string): string {
  return `${baseURL.replace(/\/+$/, '')}/${route.replace(/^\/+/, '')}`;
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null;
}

/** The server writes HTML character references in every text of an answer. */
function decodeTexts(value: unknown): unknown {
  if (typeof value === 'string') return value.includes('&') ? decodeHtml(value) : value;
  if (Array.isArray(value)) return value.map(decodeTexts);
  if (!isRecord(value)) return value;
  return Object.fromEntries(Object.entries(value).map(([key, inner]) => [key, decodeTexts(inner)]));
}

/** A refusal or a server error: the server says why in `code` and `message`. */
function failureOf(status: number, text: string): RequestFailure {
  const answer = parse(text);
  const { code, message } = isRecord(answer) ? answer : {};
  return new RequestFailure({
    code: typeof code === 'string' ? code : undefined,
    message_app: typeof message === 'string' ? message : undefined,
    status,
    message: typeof message === 'string' ? message : `The server answered ${status}`,
  });
}

function answerOf(status: number, text: string): unknown {
  // A maintenance notice, or the log-in page of a hotel's Wi-Fi: nobody took the request.
  if (text.trimStart().startsWith('<')) {
    throw new RequestFailure({ status, message: 'A web page came in place of the answer' });
  }
  const answer = parse(text);
  return isRecord(answer) ? decodeTexts(answer) : {};
}

/** The one way to the server: posts a form, gives the decoded answer or throws a RequestFailure. */
export function createHttp(baseURL: string): Http {
  return {
    async request({ route, body = {}, timeout = TIMEOUT }) {
      const abort = new AbortController();
      const timer = setTimeout(() => abort.abort(), timeout);
      try {
        const response = await fetch(addressOf(baseURL, route), {
          method: 'POST',
          headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
          body: encodeBody(body),
          signal: abort.signal,
        });
        const text = await response.text();
        if (!response.ok) throw failureOf(response.status, text);
        return answerOf(response.status, text);
      } catch (error) {
        if (error instanceof RequestFailure) throw error;
        const message = abort.signal.aborted ? 'The server did not answer in time' : 'No answer';
        throw new RequestFailure({ message });
      } finally {
        clearTimeout(timer);
      }
    },
  };
}
