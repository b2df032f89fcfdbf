import type { Storage } from '@/platform/storage';
import { type ChatMessage, messagesOf } from '@/records/chat';

/**
 * Whether the conversation on the device is this member's. Earlier releases did not note whose it
 * is: then it is that of whoever is signed in.
 */
export async function claimChat(storage: Storage, idmember: number): Promise<boolean> {
  const owner = await storage.get('myDataKeyChatbotMember');
  if (owner) return owner === String(idmember);
  if (await storage.get('myDataKeyChatbot')) {
    await storage.set('myDataKeyChatbotMember', String(idmember));
  }
  return true;
}

/** The conversation that this member has had on this device; empty when it is another's. */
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
    // In this order nobody finds another's words under their own number, wherever it breaks off.
    await storage.remove('myDataKeyChatbot');
    await storage.set('myDataKeyChatbotMember', String(idmember));
  }
  await storage.set('myDataKeyChatbot', [...messages]);
}
