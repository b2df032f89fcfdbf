import type { DocumentationAnswer } from '@/records/documents';
import { operations } from '@/state/framework/operation';
import type { AuthData } from './data';

const operation = operations<AuthData>();

function documentation(type: string, key: 'rules' | 'faq' | 'document') {
  return operation<{ iddocumentation: number }, DocumentationAnswer>({
    type,
    route: '/Documentations/get',
    apply: (_slice, { data }) => ({ data: { [key]: data } }),
    refuse: () => ({ data: { [key]: null } }),
  });
}

/** What a member reads of the company, and writes to it. */
export const companyOperations = {
  getRules: documentation('auth/get_rules', 'rules'),
  getFAQ: documentation('auth/get_faq', 'faq'),
  /** Nothing sends it. */
  getDocument: documentation('auth/getDocument', 'document'),

  contact: operation<{ subject: string; message: string }>({
    type: 'auth/contact',
    route: '/Contact/send',
    changes: true,
    mayBeEmpty: true,
  }),

  /** Members ask for colleagues to be added to their shop, or taken out. */
  addMember: operation<{ login: string; message: string }>({
    type: 'auth/add_member',
    route: '/Contact/addMember',
    changes: true,
    mayBeEmpty: true,
  }),

  removeMember: operation<{ idmember: number; message: string }>({
    type: 'auth/remove_member',
    route: '/Contact/deleteMember',
    changes: true,
    mayBeEmpty: true,
  }),

  requestNewsletter: operation({
    type: 'Member/requestNewsletter',
    route: '/Member/requestNewsletter',
    changes: true,
    mayBeEmpty: true,
  }),
};
