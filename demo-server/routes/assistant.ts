/*
 * Answers a member's questions and lists their chats. A prompt is added to a talk in the company's
 * `talks`, and the answer goes out as a stream of events; the list reads the same talks. Both go
 * through `talksOf`, so members reach only their own.
 */
import { randomUUID } from 'node:crypto';
import type { ExchangesAnswer } from '../../src/records/chat.ts';
import { replyTo } from '../assistant/reply.ts';
import { nonEmpty, text } from '../http/fields.ts';
import { memberRoute, type Route } from '../http/route.ts';
import { dateText } from '../world/dates.ts';
import type { Company, Member, Talk } from '../world/types.ts';

const talksOf = ({ talks }: Company, { idmember }: Member) =>
  talks.filter((talk) => talk.idmember === idmember);

/** The chat that the question continues, or a new one. */
function talkOf(company: Company, member: Member, idsession: string): Talk {
  // An empty or unknown session, or one of another member, finds nothing here and starts a new
  // chat.
  const known = talksOf(company, member).find((talk) => talk.idsession === idsession);
  if (known) return known;
  const talk = { idsession: randomUUID(), idmember: member.idmember, exchanges: [] };
  company.talks.push(talk);
  return talk;
}

/**
 * The empty line ends an event. JSON escapes line breaks, so the data stays on one line.
 */
const event = (name: string, data: unknown) => `event: ${name}\ndata: ${JSON.stringify(data)}\n\n`;

export const assistantRoutes: Route[] = [
  memberRoute(
    '/Chatbot/prompt',
    { prompt: nonEmpty, idsession: text },
    ({ prompt, idsession }, { world, company, member }) => {
      const talk = talkOf(company, member, idsession);
      // Read before the new exchange is added, so that `replyTo` gets the previous one as context;
      // undefined in a new chat.
      const last = talk.exchanges.at(-1);
      const response = replyTo(company, member, prompt, last && `${last.request} ${last.response}`);
      world.nextId += 1;
      const create_date = dateText(Date.now());
      talk.exchanges.push({ idprompt: world.nextId, create_date, request: prompt, response });
      return [
        event('idsession', { idsession: talk.idsession }),
        event('final_response', response),
        event('end', {}),
      ].join('');
    },
  ),
  memberRoute('/Chatbot/getList', {}, (_, { company, member }): ExchangesAnswer => {
    // Talks are appended, so reversing puts the newest first.
    const talks = talksOf(company, member).toReversed();
    return {
      response: Object.fromEntries(talks.map((talk) => [talk.idsession, talk.exchanges])),
    };
  }),
];
