import { faultText } from '@/localization/failureText';
import { useTexts } from '@/localization/useTexts';
import type { ChatMessage } from '@/records/chat';
import { currentMemberSelector } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import type { Chat, ChatData } from '@/state/members/chat';
import { useAppSelector, useAppStore } from '@/state/store';
import { useMount } from '@/utils/useMount';

/** Minimum length of a question: anything shorter is a typing error. */
const SHORTEST = 2;

const me = (response: string): ChatMessage => ({ from: 'me', response });

/**
 * The member's conversation with the assistant. It continues while the page is closed, until the
 * member logs out or begins a new one.
 */
export function useChat() {
  const { t } = useTexts();
  const { dispatch, getState } = useAppStore();
  const { chat, question, prompt } = useAppSelector((state) => state.members.data);
  const member = useAppSelector(currentMemberSelector);
  const idmember = member?.id ?? 0;
  const name = member?.firstname || member?.username;
  const greeting = t('chatbot_first_message', { name });
  const isWaiting = question !== '' && !chat?.fault;

  const keep = (changes: Partial<ChatData>) => void dispatch(actions.members.keepChat(changes));

  useMount(() => void dispatch(actions.members.openChat({ idmember, greeting })));

  async function ask(asked: Chat, wanted: string) {
    keep({ chat: asked, question: wanted });
    const { messages, idsession } = asked;
    const ending = await dispatch(actions.members.ask({ prompt: wanted, idsession }));
    // Ignore an answer to an earlier conversation, or to another member.
    if (ending.status === 'ignored' || getState().members.data.chat !== asked) return;
    if (ending.status === 'answered') {
      const { response, idsession: next } = ending.data;
      const answered = [...messages, me(wanted), { from: 'chatbot', response } as const];
      keep({ chat: { ...asked, messages: answered, idsession: next }, question: '' });
    } else {
      keep({ chat: { ...asked, fault: faultText(ending) } });
    }
  }

  return {
    messages: chat?.messages ?? [],
    /** The question without an answer yet; empty if there is none. */
    question,
    /** The key of the error text. */
    fault: chat?.fault ?? null,
    isWaiting,
    prompt,
    write: (text: string) => keep({ prompt: text }),
    send() {
      if (!chat || isWaiting || prompt.trim().length < SHORTEST) return;
      let asked: Chat = { ...chat, fault: null };
      if (question) {
        // Keep the unanswered question in the conversation.
        asked = { ...asked, messages: [...chat.messages, me(question)] };
        keep({ chat: asked, question: '' });
      }
      keep({ prompt: '' });
      void ask(asked, prompt);
    },
    retry: () => chat && void ask({ ...chat, fault: null }, question),
    begin() {
      const messages: ChatMessage[] = [{ from: 'chatbot', response: greeting }];
      keep({ chat: { idmember, messages, idsession: '', fault: null }, question: '' });
    },
  };
}
