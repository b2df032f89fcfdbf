import type { OtherCompany } from '@/components/MemberForm/CompaniesField';
import type { Phone } from '@/components/MemberForm/phone';
import type { Picture } from '@/components/Picture/PictureModal';
import type { TextKey } from '@/localization/texts/types';
import type { City } from '@/records/city';
import type { Job } from '@/records/job';
import type { Pos } from '@/records/pos';
import type { RegistrationParams } from '@/screens/Auth/params';
import { PASSWORD_LENGTH } from '@/state/auth/memberUpdate';
import type { CurrentMember } from '@/state/auth/selectors';
import { normalize } from '@/utils/text';

/** What the steps fill in. */
export interface RegistrationForm {
  city: City | null;
  store: Pos | null;
  job: Job | null;
  posSociety: Pos | null;
  posOtherSociety: OtherCompany[];
  firstname: string;
  lastname: string;
  phone: Phone;
  /** False after an attempt to go on with an invalid number. */
  phoneValid: false | null;
  language: string | null;
  email: string;
  password: { base: string; confirm: string };
  passwordValid: false | null;
  picture: Picture | null;
  /** Null as long as the member has not written one: see `usernameOf`. */
  username: string | null;
  cgu: boolean;
  newsletters: 'on' | 'off';
  sponsorCode: string;
}

type Credentials = RegistrationParams['credentials'];

const isEmail = (text: string) => text.includes('@');

/** Whether the member signed in with an e-mail address, which can't be changed here. */
export const hasFixedEmail = (credentials: Credentials) => isEmail(credentials?.email ?? '');

/** `member`: the member who completes an account. Null: a new account is created. */
export function emptyForm(
  member: CurrentMember | null,
  credentials: Credentials,
  language: string | null,
): RegistrationForm {
  const typed = credentials?.email ?? '';
  // A password issued by the company must be replaced here.
  const keepsPassword = member && !(member.ispreregistered && member.firstConnect);
  const password = (keepsPassword && credentials?.password) || '';
  return {
    city: null,
    store: null,
    job: null,
    posSociety: null,
    posOtherSociety: [],
    firstname: member?.firstname ?? '',
    lastname: member?.lastname ?? '',
    phone: { countryCode: 'FR', callingCode: '33', number: '', isValid: false },
    phoneValid: null,
    language,
    email: isEmail(typed) ? typed : (member?.email ?? ''),
    password: { base: password, confirm: password },
    passwordValid: null,
    picture: null,
    username: null,
    cgu: false,
    newsletters: 'off',
    sponsorCode: '',
  };
}

/**
 * Applies the changes, and clears what no longer fits: old errors, and the shop of another city.
 */
export function changeForm(
  form: RegistrationForm,
  changes: Partial<RegistrationForm>,
): RegistrationForm {
  const moves = changes.city !== undefined && changes.city?.label !== form.city?.label;
  return {
    ...form,
    ...(moves && { store: null }),
    ...(changes.phone && { phoneValid: null }),
    ...(changes.password && { passwordValid: null }),
    ...changes,
  };
}

/** The user name: typed here, known already, or made of the member's names. */
export function usernameOf(form: RegistrationForm, member: CurrentMember | null): string {
  const names = [form.firstname, form.lastname].map((name) => normalize(name.trim()));
  // Single sign-on may not tell the names.
  return form.username ?? (member?.username || names.filter(Boolean).join('.'));
}

/** The password as it is sent, without the space that phone keyboards add after a word. */
export const passwordOf = ({ base }: RegistrationForm['password']) => base.trim();

export function passwordFault({ base, confirm }: RegistrationForm['password']): TextKey | null {
  if (base.trim() !== confirm.trim()) return 'auth_credentials_password_differ';
  return base.trim().length < PASSWORD_LENGTH ? 'auth_credentials_password_feedback' : null;
}
