import { createSelector } from 'reselect';
import { documentationGenerator } from '@/records/documents';
import { userGenerator } from '@/records/member';
import { posDetailGenerator } from '@/records/pos';
import { profileGenerator } from '@/records/profile';
import type { AuthState } from './auth';
import { categoryTrees } from './categoryTree';

/*
 * The auth slice as screens read it. Each selector gives the same record as long as what it reads
 * stays the same, so a screen may follow it without being drawn in vain.
 */

type State = { auth: AuthState };

export const selectLaunch = (state: State) => state.auth.data.launch;

/** The company, from its lookup on; null before. */
export const storeSelector = createSelector([selectLaunch], (launch) => {
  const { store } = launch;
  if (!store) return null;
  return {
    id: store.idstore,
    name: store.store,
    code: store.code_store,
    website: store.url,
    contact: store.contact_email,
    phone: store.phone,
    timestamp: launch.timestamp,
    jobs: launch.jobs ?? [],
    documents: launch.documents,
    code_store: launch.code_store,
    settings: launch.settings,
    language_settings: launch.language_settings,
    /** The company's own dictionary. */
    translations: launch.language_settings_data,
  };
});

/** The catalogue's categories with the lessons, medals and promotions that belong to each. */
export const categoryTreesSelector = createSelector(
  [
    (state: State) => selectLaunch(state).categories,
    (state: State) => selectLaunch(state).lessons,
    (state: State) => selectLaunch(state).medals,
    (state: State) => selectLaunch(state).promotions,
  ],
  (categories, lessons, medals, promotions) =>
    categoryTrees({ categories, lessons, medals, promotions }),
);

export const currentMemberSelector = createSelector(
  [(state: State) => state.auth.data.currentMember, (state: State) => state.auth.data.firstConnect],
  (member, firstConnect) =>
    member && {
      ...userGenerator(member),
      firstConnect: Boolean(firstConnect),
      authentification_token: member.authentification_token,
    },
);

export type CurrentMember = NonNullable<ReturnType<typeof currentMemberSelector>>;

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
