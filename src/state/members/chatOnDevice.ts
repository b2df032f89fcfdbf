import type { Storage } from '@/platform/storage';
import { type ChatMessage, messagesOf } from '@/records/chat';

/**
 * Whether the saved conversation is this member's. Older releases saved no owner: it then belongs
 * to the signed-in member.
 */
export async function claimChat(storage: Storage, idmember: number): Promise<boolean> {
  const owner = await storage.get('myDataKeyChatbotMember');
  if (owner) return owner === String(idmember);
  if (await storage.get('myDataKeyChatbot')) {
    await storage.set('myDataKeyChatbotMember', String(idmember));
  }
  return true;
}

/** The saved conversation; empty if it is another member's. */
export async function readChat(storage: Storage, idmember: number): Promise<ChatMessage[]> {
  const isOwn = await claimChat(storage, idmember);
  return isOwn ? messagesOf(await storage.get('myDataKeyChatbot')) : [];
}

export async function writeChat(
  storage: Storage,
  idmember: number,
  messages: readonly ChatMessage[],
): Promise<void> {
  if ((await storage.get('myDataKeyChatbotMember')) !== String(idmember)) {
    // Keep this order: if the app is closed in between, no member gets another one's messages.
    await storage.remove('myDataKeyChatbot');
    await storage.set('myDataKeyChatbotMember', String(idmember));
  }
  await storage.set('myDataKeyChatbot', [...messages]);
}
