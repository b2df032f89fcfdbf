import { formPage } from '../pictures/addresses.ts';
import type { CompanySeed } from './companies/seeds.ts';
import { DAY } from './dates.ts';
import type { Company, Member, WebForm } from './types.ts';

/** The forms that a member has sent or received. */
export const formsOf = ({ forms }: Company, { idmember }: Member) =>
  forms.filter((form) => form.idmember === idmember || form.recipients.includes(idmember));

/** Web forms sent to everybody by different colleagues. The newest comes first. */
export function buildForms(
  { first, code, forms = [] }: CompanySeed,
  members: Member[],
  now: number,
): WebForm[] {
  return forms.map((name, index) => {
    const idform = first + forms.length - index;
    return {
      idform,
      name,
      url: formPage(code, idform),
      idmember: members[(index * 5) % members.length]?.idmember ?? 0,
      recipients: members.map(({ idmember }) => idmember),
      at: now - (1 + index * 4) * DAY,
    };
  });
}
