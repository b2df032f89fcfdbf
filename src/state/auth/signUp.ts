import type { CityListAnswer } from '@/records/city';
import type { PosListAnswer } from '@/records/pos';
import { operations } from '@/state/framework/operation';
import type { AuthData } from './data';
import { SIGN_IN_TIMEOUT } from './lookup';

/*
 * What the sign-in steps ask on behalf of somebody who has no account yet, or can't get into it.
 * Nothing of it is kept: the step that asks holds the answer.
 */

interface CitySearch {
  code_store: string;
  city?: string;
  zipcode?: string;
}

interface PosSearch extends CitySearch {
  pos?: string;
  limit?: number;
  code_language?: string;
}

interface CompanyRequest {
  code_store?: string;
  firstname: string;
  lastname: string;
  email: string;
  pos: string;
  zipcode: string;
  message?: string;
}

const operation = operations<AuthData>();

/** A question about one field and the company. Without a refusal the answer is yes. */
function check<Field extends string>(type: string, route: string, field: Field) {
  return operation<Record<Field | 'code_store', string>>({
    type,
    route,
    timeout: SIGN_IN_TIMEOUT,
    token: 'none',
    body: (args) => ({ [field]: args[field], code_store: args.code_store }),
  });
}

export const signUpOperations = {
  getPassword: check('auth/get_password', '/Members/lostPassword', 'email'),
  checkEmail: check('auth/check_email', '/Members/checkEmail', 'email'),
  checkUsername: check('auth/check_username', '/Members/checkUsername', 'username'),
  checkSponsorCode: check('auth/check_sponsorcode', '/Members/checkSponsorCode', 'sponsor_code'),

  getPosList: operation<PosSearch, PosListAnswer>({
    type: 'auth/get_pos_list',
    route: '/Pos/getList',
    timeout: SIGN_IN_TIMEOUT,
    token: 'none',
    body: ({ code_store, city, zipcode, limit, code_language, pos }) => ({
      code_store,
      city,
      zipcode,
      limit,
      code_language,
      pos,
    }),
  }),

  getCitiesList: operation<CitySearch, CityListAnswer>({
    type: 'auth/get_cities_list',
    route: '/Pos/getListCities',
    timeout: SIGN_IN_TIMEOUT,
    token: 'none',
    body: ({ code_store, city, zipcode }) => ({ code_store, city, zipcode }),
  }),

  addPos: operation<CompanyRequest>({
    type: 'auth/add_pos',
    route: '/Contact/addPos',
    timeout: SIGN_IN_TIMEOUT,
    token: 'none',
    body: ({ code_store, firstname, lastname, email, pos, zipcode, message }) => ({
      code_store,
      firstname,
      lastname,
      email,
      pos,
      zipcode,
      message,
    }),
  }),
};
