/*
 * Handles registration, from the checks made while a form is filled in to the new member. The
 * check routes answer for a single field or sponsor code and change nothing. Registration tests
 * the account fields again, then takes an id, keeps the picture and adds the member to the
 * company.
 */
import { integer, integers, nonEmpty, oneOf, optional, orEmpty, text } from '../http/fields.ts';
import { malformed, Refusal } from '../http/refusal.ts';
import { openRoute, type Route } from '../http/route.ts';
import { accountFault, keepPicture } from '../world/accounts.ts';
import { newMember } from '../world/build/members.ts';
import { memberBySponsorCode } from '../world/lookups.ts';
import { account } from './signIn.ts';
import { companyOf } from './start.ts';

/**
 * Builds one route per field: check('email') serves /Members/checkEmail and expects a field named
 * email. Just that field goes to accountFault, whose result is used as the refusal code.
 */
const check = (field: 'email' | 'username') =>
  openRoute(
    `/Members/check${field === 'email' ? 'Email' : 'Username'}`,
    { [field]: nonEmpty, code_store: nonEmpty },
    (body, { world }) => {
      const fault = accountFault(companyOf(world, body.code_store ?? ''), { [field]: body[field] });
      if (fault) throw new Refusal(fault);
      return { response: { available: true } };
    },
  );

const registration = {
  picture: text,
  username: nonEmpty,
  firstname: nonEmpty,
  lastname: nonEmpty,
  terms_of_use: oneOf('on'),
  newsletters: oneOf('on', 'off'),
  idjob_store: optional(orEmpty(integer)),
  idstore_pos: integer,
  locale: optional(text),
  email: nonEmpty,
  password: nonEmpty,
  sponsor_code: optional(text),
  phone: text,
  others_store_pos: optional(integers),
};

export const registerRoutes: Route[] = [
  check('email'),
  check('username'),
  openRoute(
    '/Members/checkSponsorCode',
    { sponsor_code: nonEmpty, code_store: nonEmpty },
    ({ sponsor_code, code_store }, { world }) => {
      if (!memberBySponsorCode(companyOf(world, code_store), sponsor_code)) {
        throw new Refusal('KO-SPONSOR-UNKNOWN');
      }
      return { response: { valid: true } };
    },
  ),
  openRoute('/Members/registerV2', registration, (body, { world }) => {
    const { idstore_pos, email, username, password, phone } = body;
    // The form carries no code_store, so the company is the one that owns the chosen shop.
    const company = world.companies.find(({ shops }) =>
      shops.some((shop) => shop.idstore_pos === idstore_pos),
    );
    if (!company) throw malformed(`There is no shop ${idstore_pos}`);
    // Repeated here because the check routes are separate requests: a client may skip them, and a
    // name may be taken in the meantime.
    const fault = accountFault(company, { email, username, password, phone });
    if (fault) throw new Refusal(fault);
    // The counter belongs to the world, and new reviews draw from it too. It is raised before use,
    // so a counter at 500 gives member 501.
    world.nextId += 1;
    const idmember = world.nextId;
    const picture = keepPicture(world, idmember, body.picture);
    // Registering without a picture is allowed. The refusal is for a picture that was sent but
    // that keepPicture didn't accept.
    if (body.picture && !picture) throw malformed('Field "picture" must be a data address');
    // The fields after the spread replace what newMember set. The job falls back to the company's
    // first one, then to 0. A sponsor code that finds nobody leaves sponsor null and doesn't stop
    // the registration.
    const member = {
      ...newMember({
        idmember,
        idstore_pos,
        idjob_store: body.idjob_store ?? company.jobs[0]?.idjob_store ?? 0,
        firstname: body.firstname,
        lastname: body.lastname,
        username,
        email,
        password,
      }),
      picture: picture ?? null,
      phone: phone || null,
      newsletters: body.newsletters,
      language: body.locale || 'en',
      others: body.others_store_pos ?? [],
      sponsor: memberBySponsorCode(company, body.sponsor_code ?? '')?.idmember ?? null,
    };
    // The first change to the company's members, after all checks have passed.
    company.members.push(member);
    return { response: { member: account(company, member), first_login: true } };
  }),
];
