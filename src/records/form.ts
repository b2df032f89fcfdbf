import type { Answer } from '@/records/answer';
import type { RawMember } from '@/records/member';
import { fullName } from '@/records/member';
import { type Loose, record } from '@/records/values';

/** A web form that a member shares with colleagues. */
export type RawForm = {
  idform: number;
  create_date: string;
  name: string;
  url: string;
  /** The member who shares the form. */
  member: Pick<RawMember, 'idmember' | 'firstname' | 'lastname'>;
};

export type FormListAnswer = Answer<{ forms: RawForm[]; total: number }>;

/** `members`: the recipients. */
export type FormAnswer = Answer<{ form: RawForm; members: RawMember[] }>;

export type FormLink = {
  id: number;
  createdAt: string;
  name: string;
  url: string;
  creator: { id: number; fullname: string };
};

export function formGenerator(raw: Loose<RawForm>): FormLink {
  const form = record(raw);
  const member = record(form.member);
  return {
    id: form.idform,
    createdAt: form.create_date,
    name: form.name,
    url: form.url,
    creator: { id: member.idmember, fullname: fullName(member) },
  };
}
