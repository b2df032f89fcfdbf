import type { MemberUpdate } from '@/state/auth/memberUpdate';
import type { CurrentMember } from '@/state/auth/selectors';
import type { RegisterArgs } from '@/state/auth/signIn';
import { passwordOf, type RegistrationForm, usernameOf } from './form';

const idsOf = (records: readonly { id: number }[]) => records.map(({ id }) => id);

/** What both the creation and the completion of an account send. */
const common = (form: RegistrationForm) => ({
  picture: form.picture?.base64,
  email: form.email,
  password: passwordOf(form.password),
  newsletters: form.newsletters,
  language: form.language,
  sponsor_code: form.sponsorCode.trim() || undefined,
  others_store_pos: idsOf(form.posOtherSociety),
});

export const registrationOf = (form: RegistrationForm): RegisterArgs => ({
  ...common(form),
  username: usernameOf(form, null).trim(),
  firstname: form.firstname.trim(),
  lastname: form.lastname.trim(),
  idstore_pos: (form.store ?? form.posSociety)?.id,
  idjob_store: form.job?.id,
  // The server wants the calling code, and then the number as typed.
  phone: form.phone.number && `+${form.phone.callingCode}${form.phone.number}`,
});

/** Completes an account made by the company, which already has a name and a shop. */
export const completionOf = (form: RegistrationForm, member: CurrentMember): MemberUpdate => ({
  ...common(form),
  username: usernameOf(form, member).trim(),
  firstname: member.firstname,
  lastname: member.lastname,
  idstore_pos: member.store.id,
  idjob_store: form.job?.id ?? member.job.id,
  completes: true,
});
