import { isRecord } from '@/services/wire';
import type { Answer } from './answer';

/** A message of the member or the assistant, as saved on the device. */
export interface ChatMessage {
  from: 'me' | 'chatbot';
  response: string;
}

/** A question that the server remembers, and what was answered. */
export interface Exchange {
  idprompt: number;
  create_date: string;
  request: string;
  response: string;
}

/** Exchanges by the id of their session. */
export type ExchangesAnswer = Answer<Record<string, Exchange[]>>;

/** Earlier releases also saved the "waiting for an answer" sign: skip it. */
function isMessage(entry: unknown): entry is ChatMessage {
  if (!isRecord(entry)) return false;
  const { from, response } = entry;
  return (from === 'me' || from === 'chatbot') && typeof response === 'string' && response !== '';
}

export const messagesOf = (stored: readonly unknown[] | null): ChatMessage[] =>
  (stored ?? []).filter(isMessage);

/** Parses JSON. Undefined if the text isn't JSON. */
function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

const toText = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value));

/** Unpacks a text from JSON. A plain number stays as it is: "2.0" must not become "2". */
function unwrap(text: string): string {
  const value = parse(text);
  return typeof value === 'string' || isRecord(value) ? toText(value) : text;
}

/** The event's name, and its lines of data as one text. */
function eventOf(block: string) {
  const lines = block.split('\n').map((line) => line.trim());
  const fields = (name: string) =>
    lines.filter((line) => line.startsWith(name)).map((line) => line.slice(name.length).trim());
  return { name: fields('event:')[0], data: fields('data:').join('\n') };
}

/** Reads the events of a complete answer, up to the `end` event. */
export function parseChatEventStream(text: string) {
  let idsession: string | null = null;
  let final: string | null = null;
  let hasEnded = false;
  for (const block of text.replaceAll('\r\n', '\n').split('\n\n')) {
    const { name, data } = eventOf(block);
    if (name === 'end') {
      hasEnded = true;
      break;
    }
    if (name === 'idsession') {
      const value = parse(data);
      if (isRecord(value) && value.idsession) idsession = String(value.idsession);
    }
    if (name === 'final_response') final = data;
  }
  // Without an `end` event, incomplete JSON means that the connection was lost.
  const isCut = !hasEnded && /^["{[]/.test(final ?? '') && parse(final ?? '') === undefined;
  const isMissing = final === null || final === 'null' || isCut;
  return { idsession, final_response: isMissing ? null : unwrap(final ?? '') };
}

/** The words of an answer. The server wraps them in JSON once, twice or not at all. */
export function chatReply(final: string | null): string {
  if (!final) return '';
  const value = parse(final);
  const response = isRecord(value) ? value.response : undefined;
  const words = typeof response === 'string' ? response : unwrap(final);
  const inner = parse(words);
  const innermost = isRecord(inner) ? inner.final_response : undefined;
  return innermost === null || innermost === undefined ? words : toText(innermost);
}
