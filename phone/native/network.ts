/*
 * Passes the app's requests to the page's `request` service and keeps each answer, with its whole
 * body, in memory. A request is built around a response object: `start` fills it, and the getters
 * and body methods read from it, so they have nothing to show before `start` resolves.
 */
import { ask } from './page.ts';
import { SharedObject } from './shared.ts';

type Answer = { status: number; url: string; headers: [string, string][]; body: ArrayBuffer };
type Init = { method?: string; headers?: [string, string][] };

const decoder = new TextDecoder();

class NativeResponse extends SharedObject {
  answer: Answer | undefined;
  get status() {
    return this.answer?.status;
  }
  get url() {
    return this.answer?.url;
  }
  get _rawHeaders() {
    return this.answer?.headers ?? [];
  }
  async arrayBuffer() {
    return this.answer?.body;
  }
  async text() {
    return decoder.decode(this.answer?.body);
  }
}

class NativeRequest extends SharedObject {
  private readonly cancelled = Promise.withResolvers<never>();
  private readonly response: NativeResponse;

  constructor(response: NativeResponse) {
    super();
    this.response = response;
  }
  async start(url: string, { method, headers }: Init, body: Uint8Array | null) {
    const answer = ask<Answer>('request', url, { method, headers, body });
    // Cancelling only ends this wait. The page isn't told, and an answer that arrives later is
    // dropped.
    this.response.answer = await Promise.race([answer, this.cancelled.promise]);
  }
  cancel() {
    this.cancelled.reject(new Error('The request was cancelled'));
  }
}

export const fetchModule = { NativeRequest, NativeResponse };
