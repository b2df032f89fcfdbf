/*
 * Lists, opens and creates forms, which are named links to web pages. Listing and opening both go
 * through formsOf, so a member can open exactly the forms that their list is made from. Creating
 * one checks the name, the address and the recipients before it changes the world.
 */
import type { FormAnswer, FormListAnswer, RawForm } from '../../src/records/form.ts';
import { rawMember } from '../answers/member.ts';
import { integer, integers, optional, text } from '../http/fields.ts';
import { pageFields, pageOf } from '../http/paging.ts';
import { Refusal } from '../http/refusal.ts';
import { memberRoute, type Route } from '../http/route.ts';
import { dateText } from '../world/dates.ts';
import { formsOf } from '../world/forms.ts';
import { memberById } from '../world/lookups.ts';
import type { Company, WebForm } from '../world/types.ts';

function rawForm(company: Company, { idform, name, url, at, idmember }: WebForm): RawForm {
  // If the sender can't be found, the form is still shown, with empty names.
  const { firstname = '', lastname = '' } = memberById(company, idmember) ?? {};
  const member = { idmember, firstname, lastname };
  return { idform, create_date: dateText(at), name, url, member };
}

/** A web page, with or without "https://" before it. */
const isAddress = (url: string) => /^(https?:\/\/)?[\w-]+(\.[\w-]+)*(:\d+)?([/?#]\S*)?$/.test(url);

export const formRoutes: Route[] = [
  memberRoute('/Forms/getList', pageFields, (wanted, { company, member }): FormListAnswer => {
    const { offset, limit } = pageOf(wanted);
    const all = formsOf(company, member);
    const forms = all.slice(offset, offset + limit).map((form) => rawForm(company, form));
    return { response: { forms, total: all.length } };
  }),
  memberRoute('/Forms/get', { idform: integer }, ({ idform }, { company, member }): FormAnswer => {
    const form = formsOf(company, member).find((entry) => entry.idform === idform);
    if (!form) throw new Refusal('KO-FORM-UNKNOWN');
    // Goes through the company's members rather than the recipient ids, so the result is in
    // company order, a repeated id adds no second entry, and an id without a member is left out.
    const members = company.members.filter(({ idmember }) => form.recipients.includes(idmember));
    return {
      response: {
        form: rawForm(company, form),
        members: members.map((entry) => rawMember(company, entry)),
      },
    };
  }),
  memberRoute(
    '/Forms/create',
    { name: text, url: text, idmember: optional(integers) },
    ({ name, url, idmember = [] }, { world, company, member }) => {
      // Both are trimmed here as they are when stored. "cake.example/friday" passes, while "no
      // address" fails on its space.
      if (!name.trim() || !isAddress(url.trim())) throw new Refusal('KO-FORM');
      // One unknown id refuses the whole form. An empty list passes, so a form needs no
      // recipients.
      if (!idmember.every((id) => memberById(company, id))) throw new Refusal('KO-MEMBER-UNKNOWN');
      // Raised before it is used, so the new form doesn't take the number the counter last held.
      world.nextId += 1;
      // Added at the front, which puts the newest form first.
      company.forms.unshift({
        idform: world.nextId,
        name: name.trim(),
        url: url.trim(),
        idmember: member.idmember,
        recipients: idmember,
        at: Date.now(),
      });
      return { response: { created: true } };
    },
  ),
];
