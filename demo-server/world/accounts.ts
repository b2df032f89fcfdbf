import { HOST } from '../pictures/addresses.ts';
import { memberByLogin, memberByUsername } from './lookups.ts';
import type { Company, Member, World } from './types.ts';

const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;
/** A full phone number, or a shop's extension. */
const PHONE = /^\+?\d{4,16}$/;
const PASSWORD_LENGTH = 6;
const PICTURE = /^data:image\/(jpeg|png|webp);base64,([A-Za-z0-9+/=\s]+)$/;

type Changes = Partial<Pick<Member, 'email' | 'username' | 'password' | 'phone'>>;

/** Why these values are refused, if so. `member`: their current owner, if any. */
export function accountFault(company: Company, changes: Changes, member?: Member) {
  const { email, username, password, phone } = changes;
  const taken = (other: Member | undefined) => other !== undefined && other !== member;
  if (email !== undefined) {
    if (!EMAIL.test(email)) return 'KO-FORMAT-EMAIL';
    if (taken(memberByLogin(company, email))) return 'KO-EMAIL-TAKEN';
  }
  if (username !== undefined) {
    if (!username.trim()) return 'KO-FORMAT-USERNAME';
    if (taken(memberByUsername(company, username))) return 'KO-USERNAME-TAKEN';
  }
  if (password !== undefined && password.length < PASSWORD_LENGTH) return 'KO-FORMAT-PASSWORD';
  if (phone && !PHONE.test(phone)) return 'KO-FORMAT-PHONE';
  return undefined;
}

/** Saves a picture sent as a data URL. Returns its address, or undefined if it isn't valid. */
export function keepPicture(world: World, idmember: number, sent: string): string | undefined {
  const [, type, data] = PICTURE.exec(sent) ?? [];
  if (!type || !data) return undefined;
  world.nextId += 1;
  const name = `${idmember}-${world.nextId}.${type}`;
  world.uploads.set(name, Buffer.from(data, 'base64'));
  return `${HOST}/media/upload/${name}`;
}
