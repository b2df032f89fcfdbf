import { useState } from 'react';
import { ROUTES } from '@/constants/routes';
import { back, go } from '@/navigation/navigate';
import type { User } from '@/records/member';
import { selectLaunch, storeSelector } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { type Faults, faultsOf, findTaken } from './faults';
import { type SettingsForm, savedForm, updateOf } from './form';
import { changedFields, useAccountForm } from './useAccountForm';

/** The form for the member's own details, with its errors. */
export function useSettings(member: User) {
  const dispatch = useAppDispatch();
  const code_store = useAppSelector(storeSelector)?.code ?? '';
  const phone = useAppSelector((state) => selectLaunch(state).member.profile?.phone);
  /** The profile has a new language only after the next launch. */
  const [savedLanguage, setSavedLanguage] = useState<string | null>(null);
  const held = savedForm(member, phone, savedLanguage);
  const [faults, setFaults] = useState<Faults>({});
  /** The server may hold something that other pages don't show yet. */
  const [isOutdated, setIsOutdated] = useState(false);
  const getProfile = () => void dispatch(actions.auth.getProfile({ idmember: member.id }));

  const { change, ...form } = useAccountForm<SettingsForm>({
    held,
    updateOf,
    isSendable(changes) {
      const found = faultsOf(changes);
      setFaults(found);
      return Object.keys(found).length === 0;
    },
    answered({ language }) {
      setIsOutdated(true);
      // Don't wait for the loader in `leave`: the page may already be closed.
      if (language) {
        setSavedLanguage(language);
        void dispatch(actions.products.getCategories());
      }
      void dispatch(actions.auth.launch({ clean_lastUpdate: true })).then(() =>
        setSavedLanguage(null),
      );
      getProfile();
    },
    failed({ password }) {
      // If the new password was saved, the session has ended: the loader then asks for a log-in.
      if (password) setIsOutdated(true);
    },
    async refused(changes, message) {
      if (message !== 'KO-FORMAT-PHONE') {
        // Check only changed fields: the member's own name and address count as taken.
        return setFaults(await findTaken(dispatch, changedFields(held, changes), code_store));
      }
      // The server may have saved everything except the phone number, or nothing.
      setIsOutdated(true);
      setFaults({ phone: 'common_phone_invalid' });
    },
    leave: isOutdated ? leave : undefined,
  });

  /** Leaves through the loader, which refreshes all data. */
  function leave() {
    go(ROUTES.APP.LOADING_LANG, {
      callback() {
        getProfile();
        back(2);
      },
    });
  }

  return {
    ...form,
    held,
    faults,
    change(more: Partial<SettingsForm>) {
      const cleared = Object.fromEntries(Object.keys(more).map((name) => [name, undefined]));
      setFaults((current) => ({ ...current, ...cleared }));
      change(more);
    },
  };
}

export type Settings = ReturnType<typeof useSettings>;
