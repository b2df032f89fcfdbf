import { createSelector } from 'reselect';
import { categoryTreeGenerator, newsOf } from '@/records/categoryTree';
import { documentationGenerator, documentsGenerator } from '@/records/documents';
import { jobsGenerator } from '@/records/job';
import { userGenerator } from '@/records/member';
import { posDetailGenerator } from '@/records/pos';
import { profileGenerator } from '@/records/profile';
import { list, textOf } from '@/records/values';
import type { AuthState } from './auth';
import { companyOf, settingsOf, wordsOf } from './companyView';
import type { SignedInMember } from './data';
import { launchView } from './launchView';

/*
 * The auth slice for screens. A selector returns the same record until its data change, so that
 * screens aren't re-rendered needlessly.
 */

type State = { auth: AuthState };

/** The member's company and progress. Fields are null until the server has sent them. */
export const selectLaunch = (state: State) => launchView(state.auth.data.launch);

export type Launch = ReturnType<typeof selectLaunch>;

/** The lessons in the catalogue's categories for news. */
export const newsSelector = createSelector([selectLaunch], (launch) =>
  newsOf(categoryTreeGenerator(launch.categories.novelty, launch)),
);

/** The company as screens read it; null before its lookup. */
export const storeSelector = createSelector([companyOf], (company) => {
  const { store, settings, language_settings } = company;
  if (!store) return null;
  return {
    id: store.idstore,
    name: store.store,
    code: store.code_store,
    website: store.url,
    contact: store.contact_email,
    phone: textOf(store.phone),
    timestamp: company.timestamp,
    jobs: jobsGenerator(company.jobs),
    documents: documentsGenerator(store, company.cgu),
    code_store: company.code_store,
    settings: settingsOf(settings),
    language_settings: wordsOf(language_settings),
    languages: list(company.languages),
    /** The company's own dictionary. */
    translations: language_settings,
  };
});

const signedInView = (member: SignedInMember | null, firstConnect: boolean | null) =>
  member && {
    ...userGenerator(member),
    firstConnect: Boolean(firstConnect),
    authentification_token: member.authentification_token,
  };

export type CurrentMember = NonNullable<ReturnType<typeof signedInView>>;

export const currentMemberSelector = createSelector(
  [(state: State) => state.auth.data.currentMember, (state: State) => state.auth.data.firstConnect],
  signedInView,
);

/** The name and company of the open account, for the text `common_account_open`. */
export function openAccountOf({ auth }: State) {
  const { currentMember, launch } = auth.data;
  if (!currentMember) return null;
  const { fullname, username } = userGenerator(currentMember);
  return { name: fullname || username, store: launch.store?.store };
}

/** The member who has signed in, but must still complete the account. */
export const newcomerSelector = createSelector(
  [(state: State) => state.auth.data.newcomer],
  (member) => signedInView(member, true),
);

export const profileSelector = createSelector(
  [(state: State) => state.auth.data.profile, (state: State) => state.auth.data.gateways],
  (profile, gateways) => profile && { ...profileGenerator(profile), gateways },
);

export const currentPosSelector = createSelector(
  [(state: State) => state.auth.data.currentPos],
  (pos) => pos && posDetailGenerator(pos),
);

function documentationSelector(key: 'rules' | 'faq' | 'document') {
  return createSelector(
    [(state: State) => state.auth.data[key]],
    (answer) => answer && documentationGenerator(answer.response),
  );
}

export const rulesSelector = documentationSelector('rules');
export const faqSelector = documentationSelector('faq');
export const documentSelector = documentationSelector('document');
