import type { CityListAnswer } from '@/records/city';
import type { PosListAnswer } from '@/records/pos';
import { operations } from '@/state/framework/operation';
import type { AuthData } from './data';

/*
 * Requests of the sign-in steps for people who have no account yet, or can't get into it. The
 * answers aren't stored: the step that asks keeps them.
 */

interface CitySearch {
  code_store: string;
  city?: string;
  zipcode?: string;
}

interface PosSearch extends CitySearch {
  pos?: string;
  limit?: number;
  code_language?: string | null;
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

/** Sends one field with the company's code. Any answer but a refusal means yes. */
function check<Field extends string>(type: string, route: string) {
  return operation<Record<Field | 'code_store', string>>({
    type,
    route,
    mayBeEmpty: true,
    token: 'none',
  });
}

export const signUpOperations = {
  getPassword: check<'email'>('auth/get_password', '/Members/lostPassword'),
  checkEmail: check<'email'>('auth/check_email', '/Members/checkEmail'),
  checkUsername: check<'username'>('auth/check_username', '/Members/checkUsername'),
  checkSponsorCode: check<'sponsor_code'>('auth/check_sponsorcode', '/Members/checkSponsorCode'),

  getPosList: operation<PosSearch, PosListAnswer>({
    type: 'auth/get_pos_list',
    route: '/Pos/getList',
    mayBeEmpty: true,
    token: 'none',
  }),

  getCitiesList: operation<CitySearch, CityListAnswer>({
    type: 'auth/get_cities_list',
    route: '/Pos/getListCities',
    mayBeEmpty: true,
    token: 'none',
  }),

  addPos: operation<CompanyRequest>({
    type: 'auth/add_pos',
    route: '/Contact/addPos',
    changes: true,
    mayBeEmpty: true,
    token: 'none',
  }),
};
