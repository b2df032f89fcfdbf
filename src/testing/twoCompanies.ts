import type { Body } from '@/services/wire';
import { refusal } from './fakeServer';

/** Member 1 works at SHOP; members 2 and 3 at BAKERY. Each one's token is "token-" and the id. */
const companies = [
  { idstore: 7, store: 'Shop', code_store: 'SHOP', members: [1] },
  { idstore: 8, store: 'Bakery', code_store: 'BAKERY', members: [2, 3] },
];

function memberOf(idmember: number) {
  const company = companies.find(({ members }) => members.includes(idmember));
  if (!company) throw new Error(`There is no member ${idmember}`);
  return {
    company,
    member: {
      idmember,
      idstore: company.idstore,
      idstore_pos: idmember * 10,
      firstname: `Member ${idmember}`,
      authentification_token: `token-${idmember}`,
      create_type: 'manual',
    },
  };
}

function memberByToken({ authentification_token }: Body) {
  const idmember = Number(String(authentification_token).replace('token-', ''));
  return idmember ? memberOf(idmember) : refusal('KO-AUTH', 'KO-AUTH')();
}

export const linkTo = (idmember: number) => {
  const { company, member } = memberOf(idmember);
  const { idstore: store_id, code_store } = company;
  const autologin_hash = member.authentification_token;
  return { user_id: idmember, store_id, code_store, autologin_hash, connected: true };
};

/** Answers for `fakeHttp`. Members sign in with their id as e-mail address. */
export const twoCompanies = {
  '/Store/getV2': ({ code_store }: Body) => {
    const store = companies.find((company) => company.code_store === code_store);
    return {
      response: {
        store,
        code_store: { code_store, login: 'password' },
        settings: {},
        // Some servers write an empty list like this.
        languages: '',
      },
    };
  },
  '/Members/loginV2': ({ email }: Body) => ({
    response: { member: memberOf(Number(email)).member, first_login: false },
  }),
  '/Member/profile': (body: Body) => ({
    response: { member: { ...memberByToken(body).member, gateways: [] } },
  }),
  '/Home/launchV2': (body: Body) => {
    const { company, member } = memberByToken(body);
    return {
      timestamp: 1,
      member_key_points: { battles: 0, notification: [], notifications: 0 },
      response: {
        timestamp: 1,
        store: company,
        member: { profile: member, lessons: [], rules: [], cgu: {} },
        brands: [{ idbrand: member.idmember, brand: company.store, status: 'on' }],
        lessons: [],
        promo: [],
        products: [],
      },
    };
  },
};
