import { useRef, useState } from 'react';
import { useFormButton } from '@/components/layout/useFormButton';
import { ROUTES } from '@/constants/routes';
import type { TextKey } from '@/localization/texts/types';
import { back, go } from '@/navigation/navigate';
import type { User } from '@/records/member';
import { selectLaunch, storeSelector } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { heldForm, passwordOf, type SettingsForm, updateOf } from './form';
import { saveWords } from './saveWords';

type Changes = Partial<SettingsForm>;

/** What is wrong with a field, until it is changed. */
type Faults = Partial<Record<keyof SettingsForm, TextKey | undefined>>;

const PASSWORD_LENGTH = 6;

/**
 * The form holds only what the member has changed, over what the server holds: fresh data come in
 * under it, and what was not touched is sent as it is.
 */
export function useSettings(member: User) {
  const dispatch = useAppDispatch();
  const code_store = useAppSelector(storeSelector)?.code ?? '';
  const held = heldForm(
    member,
    useAppSelector((state) => selectLaunch(state).member.profile),
  );
  const [changes, setChanges] = useState<Changes>({});
  const [edition, setEdition] = useState({});
  const [faults, setFaults] = useState<Faults>({});
  const sent = useRef<Changes>({});
  const hasSaved = useRef(false);

  function change(more: Changes) {
    const cleared = Object.fromEntries(Object.keys(more).map((name) => [name, undefined]));
    setChanges((current) => ({ ...current, ...more }));
    setFaults((current) => ({ ...current, ...cleared }));
    setEdition({});
  }

  /** Reads all of it again, maybe in another language; what has arrived there is no change any more. */
  async function renew() {
    hasSaved.current = true;
    const arrived = Object.entries(sent.current);
    const endings = await Promise.all([
      dispatch(actions.auth.launch({ clean_lastUpdate: true })),
      dispatch(actions.auth.getProfile({ idmember: member.id })),
    ]);
    if (endings.some(({ status }) => status !== 'answered')) return;
    setChanges((current) => {
      const rest = { ...current };
      for (const [name, value] of arrived as [keyof Changes, unknown][]) {
        if (rest[name] === value) delete rest[name];
      }
      return rest;
    });
  }

  /** The server only says no: whether somebody else has the new name or address is asked apart. */
  async function findTaken({ email, username }: Changes) {
    const { checkEmail, checkUsername } = actions.auth;
    const [isEmailTaken, isNameTaken] = await Promise.all([
      email?.trim() && dispatch(checkEmail({ email: email.trim(), code_store })),
      username?.trim() && dispatch(checkUsername({ username: username.trim(), code_store })),
    ]);
    const isRefused = (ending: typeof isEmailTaken) => ending && ending.status === 'refused';
    setFaults((current) => ({
      ...current,
      ...(isRefused(isEmailTaken) && { email: 'auth_credentials_email_feedback' }),
      ...(isRefused(isNameTaken) && { username: 'auth_pseudo_username_feedback' }),
    }));
  }

  function isSendable() {
    const { length } = passwordOf(changes);
    const isShort = length > 0 && length < PASSWORD_LENGTH;
    const isPhoneWhole = changes.isPhoneWhole !== false;
    setFaults({
      ...(isShort && { password: 'auth_credentials_password_feedback' }),
      ...(!isPhoneWhole && { phone: 'common_phone_invalid' }),
    });
    return !isShort && isPhoneWhole;
  }

  /** What was saved may look different everywhere: the loader brings it all anew. */
  function leave() {
    if (!hasSaved.current) return back();
    go(ROUTES.APP.LOADING_LANG, {
      callback() {
        void dispatch(actions.auth.getProfile({ idmember: member.id }));
        back(2);
      },
    });
  }

  const { button } = useFormButton({
    trigger: actions.auth.patchMember,
    form: edition,
    argsOf() {
      sent.current = changes;
      return updateOf(member, held, changes);
    },
    words: saveWords,
    isSendable,
    leave,
    answered: () => void renew(),
    refused(message) {
      if (message !== 'KO-FORMAT-PHONE') return void findTaken(sent.current);
      // All but the number may have been taken over.
      hasSaved.current = true;
      setFaults({ phone: 'common_phone_invalid' });
    },
  });

  return { held, form: { ...held, ...changes }, change, faults, button, leave };
}

export type Settings = ReturnType<typeof useSettings>;
