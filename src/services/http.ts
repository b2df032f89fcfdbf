import { readLargeText } from '@/platform/readLargeText';
import { RequestFailure } from '@/services/failure';
import { type Body, decodeTexts, encodeBody } from '@/services/wire';

interface RequestOptions {
  route: string;
  body?: Body;
  /** MIME type of an answer that isn't JSON. It is returned as text. */
  accept?: string | undefined;
  /** The answer may be megabytes. */
  isLarge?: boolean | undefined;
}

export interface Http {
  request(options: RequestOptions): Promise<unknown>;
}

const TIMEOUT = 60_000;

/** Time for the rest of a large answer: on bad Wi-Fi, megabytes take minutes. */
const LARGE_TIMEOUT = 120_000;

/** The requests whose large answer is arriving. */
const arriving = new Set<AbortController>();
export const isLargeAnswerArriving = () => arriving.size > 0;

/** Characters from which an answer takes long to process. */
const LARGE = 500_000;

function addressOf(baseURL: string, route: string): string {
  return `${baseURL.replace(/\/+$/, '')}/${route.replace(/^\/+/, '')}`;
}

function parse(text: string): Record<string, unknown> | null {
  try {
    return Object(JSON.parse(text));
  } catch {
    return null;
  }
}

/** A refusal or a server error: the server says why in `code` and `message`. */
function failureOf(status: number, text: string): RequestFailure {
  const { code, message } = parse(text) ?? {};
  return new RequestFailure({
    code: typeof code === 'string' ? code : undefined,
    message_app: typeof message === 'string' ? message : undefined,
    status,
    message: typeof message === 'string' ? message : `The server answered ${status}`,
  });
}

/** Parses an answer. Pauses after a large one, so as not to block the UI. */
export async function readAnswer(text: string): Promise<Record<string, unknown>> {
  const answer = Object(decodeTexts(parse(text) ?? {}));
  if (text.length > LARGE) await new Promise((resolve) => setTimeout(resolve));
  return answer;
}

const send = (address: string, { body = {}, accept }: RequestOptions, signal: AbortSignal) =>
  fetch(address, {
    method: 'POST',
    headers: {
      'Content-Type': 'application/x-www-form-urlencoded',
      ...(accept && { Accept: accept }),
    },
    body: encodeBody(body),
    signal,
  });

async function answerIn(response: Response, { accept, isLarge }: RequestOptions): Promise<unknown> {
  const text = await (isLarge ? readLargeText(response) : response.text());
  if (!response.ok) throw failureOf(response.status, text);
  // A maintenance notice or a Wi-Fi's log-in page: the request wasn't processed.
  if (text.trimStart().startsWith('<')) {
    const { status } = response;
    throw new RequestFailure({ status, message: 'A web page came in place of the answer' });
  }
  return accept ? text : readAnswer(text);
}

/** The client for all requests. Returns the decoded answer or throws a `RequestFailure`. */
export function createHttp(baseURL: string): Http {
  return {
    async request(options) {
      const abort = new AbortController();
      const abortAfter = (time: number) => setTimeout(() => abort.abort(), time);
      let timer = abortAfter(TIMEOUT);
      try {
        const response = await send(addressOf(baseURL, options.route), options, abort.signal);
        if (options.isLarge) {
          clearTimeout(timer);
          timer = abortAfter(LARGE_TIMEOUT);
          arriving.add(abort);
        }
        return await answerIn(response, options);
      } catch (error) {
        if (error instanceof RequestFailure) throw error;
        // 408 is the HTTP status of a timeout.
        if (abort.signal.aborted)
          throw new RequestFailure({ status: 408, message: 'No answer in time' });
        throw new RequestFailure({ message: 'No answer' });
      } finally {
        clearTimeout(timer);
        arriving.delete(abort);
      }
    },
  };
}
