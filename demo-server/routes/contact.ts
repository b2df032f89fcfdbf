/*
 * Takes contact messages and gives them all the same fixed reply. The handlers store nothing
 * themselves: they check what was sent, and the shared reply goes back if no check refuses it.
 */
import { integer, nonEmpty, optional, text } from '../http/fields.ts';
import { Refusal } from '../http/refusal.ts';
import { memberRoute, openRoute, type Route } from '../http/route.ts';
import { memberById } from '../world/lookups.ts';
import { companyOf } from './start.ts';

// Nobody reads these messages; a test finds them in the log.
const received = { response: { received: true } };

export const contactRoutes: Route[] = [
  openRoute(
    '/Contact/addPos',
    {
      code_store: nonEmpty,
      firstname: nonEmpty,
      lastname: nonEmpty,
      email: nonEmpty,
      pos: nonEmpty,
      zipcode: nonEmpty,
      message: optional(text),
    },
    ({ code_store }, { world }) => {
      companyOf(world, code_store);
      return received;
    },
  ),
  memberRoute('/Contact/send', { subject: text, message: text }, ({ subject, message }) => {
    // Trimming makes a text of spaces count as empty, and both parts are needed: a subject with a
    // message of " " is refused.
    if (!subject.trim() || !message.trim()) throw new Refusal('KO-CONTACT');
    return received;
  }),
  memberRoute('/Contact/addMember', { login: nonEmpty, message: text }, () => received),
  memberRoute(
    '/Contact/deleteMember',
    { idmember: integer, message: text },
    ({ idmember }, { company }) => {
      // The id is looked up in the caller's own company, before the request counts as received.
      if (!memberById(company, idmember)) throw new Refusal('KO-MEMBER-UNKNOWN');
      return received;
    },
  ),
];
