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

/** The conversation with the assistant as it stands. */
export interface Chat {
  idmember: number;
  messages: readonly ChatMessage[];
  /** By which the server knows the conversation; empty until it has answered. */
  idsession: string;
  /** The text that says why `question` has no answer; null while one may come. */
  fault: TextKey | null;
}

export interface ChatData {
  /** Has no initial value and so is not saved: it stands on the device under keys of its own. */
  chat?: Chat;
  /** Asked, and not answered. The device holds the only copy. */
  question: string;
  /** Written, and not asked yet. The device holds the only copy. */
  prompt: string;
}

export const noChat: ChatData = { question: '', prompt: '' };

interface Question {
  prompt: string;
  idsession: string;
}

/** Whatever a server says about a question may quote it, and failures are reported. */
function withoutWords(error: unknown): unknown {
  if (!(error instanceof RequestFailure)) return error;
  const { code, status } = error;
  return new RequestFailure({ code, status, message: 'The assistant has not answered' });
}

const operation = operations<ChatData>();

/** What a member asks the company's assistant. */
export const chatOperations = {
  /** Takes the conversation up again where this member has left it. */
  openChat: operation<{ idmember: number; greeting: string }, ChatMessage[]>({
    type: 'members/openChat',
    run: ({ args, storage }) => readChat(storage, args.idmember),
    apply({ data: { chat, question } }, { args: { idmember, greeting }, data: messages }) {
      // An answer is still on its way: it belongs to what is there.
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
      // What has no answer is no part of the conversation yet.
      if (chat && question === '') return writeChat(storage, chat.idmember, chat.messages);
    },
  }),

  ask: operation<Question, { idsession: string; response: string }>({
    type: 'members/ask',
    route: '/Chatbot/prompt',
    accept: 'text/event-stream',
    // Asked again in a new conversation, it is another question.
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
