import type { OtherCompany } from '@/components/MemberForm/CompaniesField';
import type { Picture } from '@/components/Picture/PictureModal';
import type { ProfileMode } from '@/constants/enums';
import type { Newsletters, User } from '@/records/member';
import { textOf } from '@/records/values';
import type { MemberUpdate } from '@/state/auth/memberUpdate';

/** What members can change in their account. */
export interface SettingsForm {
  /** A new picture; null keeps the old one. */
  picture: Picture | null;
  firstname: string;
  lastname: string;
  username: string;
  email: string;
  password: string;
  /** The language picked on this page, even if the profile has it already. Null: none. */
  language: string | null;
  phone: string;
  posOtherSociety: OtherCompany[];
  newsletters: Newsletters;
  mode: ProfileMode;
}

/** Required fields: an empty one keeps its saved value. */
export type NeededField = 'firstname' | 'lastname' | 'username' | 'email';

/** The form with the server's values. `language`: the one already saved on this page. */
export function savedForm(member: User, phone: unknown, language: string | null): SettingsForm {
  return {
    picture: null,
    firstname: textOf(member.firstname),
    lastname: textOf(member.lastname),
    username: textOf(member.username),
    email: textOf(member.email),
    password: '',
    language,
    phone: textOf(phone),
    posOtherSociety: member.others_store_pos.map(({ idstore_pos: id, pos }) => ({
      id,
      value: id,
      name: pos,
      label: pos,
    })),
    newsletters: member.newsletters,
    mode: member.type,
  };
}

/** The changes to send. An empty password or required field stays unchanged. */
export function updateOf(changes: Partial<SettingsForm>): MemberUpdate {
  const { language, picture, mode, newsletters, phone, posOtherSociety } = changes;
  const text = (name: NeededField | 'password') => changes[name]?.trim() || undefined;
  const update: MemberUpdate = {
    email: text('email'),
    username: text('username'),
    firstname: text('firstname'),
    lastname: text('lastname'),
    password: text('password'),
    language,
    picture: picture?.base64,
    type: mode,
    newsletters,
    phone: phone?.trim(),
    others_store_pos: posOtherSociety?.map(({ id }) => id),
  };
  return Object.fromEntries(Object.entries(update).filter(([, value]) => value !== undefined));
}
