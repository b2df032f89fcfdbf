/** @jest-environment node */
import { chatReply, parseChatEventStream } from '../../src/records/chat.ts';
import { form, withServer } from '../testClient.ts';

const { ask, post, signIn } = withServer();

test('answers from the catalogue and the rules, understands follow-ups and keeps chats private', async () => {
  const camille = await signIn();
  let idsession = '';
  // Sends the session of the previous answer along, so each call continues the same chat and the
  // order of the questions matters.
  async function say(prompt: string) {
    const { body } = await ask('/Chatbot/prompt', form({ ...camille, prompt, idsession }));
    const read = parseChatEventStream(body);
    idsession = read.idsession ?? '';
    return chatReply(read.final_response);
  }
  expect(await say('Which headphones are good for travelling?')).toContain('Sonelle Calm 2, 249 €');
  // "It" can only be understood from the question before.
  expect(await say('And how heavy is it?')).toContain('248 g');
  expect(await say('Welche Kopfhörer für die Reise?')).toContain('Sonelle Calm 2, 249 €');
  expect(await say('How do I earn points?')).toContain('Gold brings 100 points');
  expect(await say('difference between calm 2 and calm buds')).toContain(
    '40 hours against 8 hours',
  );
  expect(await say('What is the best way to the moon?')).toContain('found nothing');
  expect(await say('Wie ist das Wetter?')).toContain('nichts gefunden');
  // Starts a new chat.
  idsession = '';
  await say('Hello');

  const { response } = await post('/Chatbot/getList', camille);
  // The newest chat comes first: one exchange for "Hello", then the seven questions asked before
  // it.
  expect(Object.values(response).map((talk) => (talk as object[]).length)).toEqual([1, 7]);
  const nadia = await signIn('nadia.benali@voltane.example');
  // Another member of the same company gets an empty list, although Camille's two chats exist by
  // now.
  expect(await post('/Chatbot/getList', nadia)).toMatchObject({ response: {} });
});
