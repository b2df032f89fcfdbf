import type { TextKey } from '@/localization/texts/types';
import {
  type ChatMessage,
  chatReply,
  type ExchangesAnswer,
  parseChatEventStream,
} from '@/records/chat';
import { RequestFailure, unusableAnswer } from '@/services/failure';
import { operations } from '@/state/framework/operation';
import { readChat, writeChat } from './chatOnDevice';

/** The conversation with the assistant. */
export interface Chat {
  idmember: number;
  messages: readonly ChatMessage[];
  /** The server's id of the conversation; empty until its first answer. */
  idsession: string;
  /** Key of the text that says why `question` has no answer; null while one may come. */
  fault: TextKey | null;
}

export interface ChatData {
  /** Not saved with the state, as it has no initial value: see `chatOnDevice.ts`. */
  chat?: Chat;
  /** The question that has no answer yet. The device has the only copy. */
  question: string;
  /** The text not sent yet. The device has the only copy. */
  prompt: string;
}

export const noChat: ChatData = { question: '', prompt: '' };

interface Question {
  prompt: string;
  idsession: string;
}

/** Removes the server's message: it may quote the question, and errors are reported. */
function withoutWords(error: unknown): unknown {
  if (!(error instanceof RequestFailure)) return error;
  const { code, status } = error;
  return new RequestFailure({ code, status, message: 'The assistant has not answered' });
}

const operation = operations<ChatData>();

/** The chat with the company's assistant. */
export const chatOperations = {
  /** Restores this member's saved conversation. */
  openChat: operation<{ idmember: number; greeting: string }, ChatMessage[]>({
    type: 'members/openChat',
    run: ({ args, storage }) => readChat(storage, args.idmember),
    apply({ data: { chat, question } }, { args: { idmember, greeting }, data: messages }) {
      // Keep the current conversation while an answer to it is pending.
      if (chat && question && !chat.fault) return {};
      const first: ChatMessage = { from: 'chatbot', response: greeting };
      return {
        data: {
          chat: {
            idmember,
            messages: messages.length ? messages : [first],
            idsession: '',
            fault: question ? (chat?.fault ?? 'common_error') : null,
          },
        },
      };
    },
  }),

  keepChat: operation<Partial<ChatData>>({
    type: 'members/keepChat',
    apply: (_slice, { args }) => ({ data: args }),
    after({ args: { chat, question } }, { storage }) {
      // Only save a conversation whose last question has been answered.
      if (chat && question === '') return writeChat(storage, chat.idmember, chat.messages);
    },
  }),

  ask: operation<Question, { idsession: string; response: string }>({
    type: 'members/ask',
    route: '/Chatbot/prompt',
    accept: 'text/event-stream',
    // The same text in a new conversation is a new question.
    repeats: true,
    async run({ args: { prompt, idsession }, token, post }) {
      const body = { authentification_token: await token(), prompt, idsession };
      const text = await post<string>(body).catch((error) => {
        throw withoutWords(error);
      });
      const { idsession: next, final_response } = parseChatEventStream(text);
      const response = chatReply(final_response);
      if (!response.trim()) throw unusableAnswer('The assistant has not answered');
      return { idsession: next ?? '', response };
    },
  }),

  /** What the server remembers of all conversations. */
  getChatbotList: operation<void, ExchangesAnswer>({
    type: 'members/getchatbotlist',
    route: 'Chatbot/getList',
  }),
};
