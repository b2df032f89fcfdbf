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

/** Documents of the company, and messages to it. */
export const companyOperations = {
  getRules: documentation('auth/get_rules', 'rules'),
  getFAQ: documentation('auth/get_faq', 'faq'),
  /** Not used by any screen. */
  getDocument: documentation('auth/getDocument', 'document'),

  contact: operation<{ subject: string; message: string }>({
    type: 'auth/contact',
    route: '/Contact/send',
    changes: true,
    mayBeEmpty: true,
  }),

  /** Asks the company to add a colleague to the member's shop. */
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
