import { useRoute } from '@react-navigation/native';
import { type FormProps, useForm } from '@/components/layout/useForm';
import type { RouteName } from '@/constants/routes';
import { back, backTo } from '@/navigation/navigate';
import { useInterceptBack } from '@/navigation/useInterceptBack';
import type { MemberUpdate } from '@/state/auth/memberUpdate';
import { actions } from '@/state/domains';
import { useAskToSave } from './useAskToSave';

const words = {
  send: 'profile_notifications_button',
  sent: 'profile_notifications_button_success',
  again: 'profile_notifications_button_error',
  about: 'profile_settings_title',
  notice: 'common_saved',
} as const;

type Endings = 'isSendable' | 'answered' | 'refused' | 'failed';

/** The callbacks get only the fields that the member has changed. */
type AccountForm<Fields> = Pick<FormProps<Partial<Fields>, MemberUpdate>, Endings> & {
  /** The values that the server holds. */
  held: Fields;
  updateOf: (changes: Partial<Fields>) => MemberUpdate;
  /** Leaves the page; by default, goes back. */
  leave?: (() => void) | undefined;
};

/** The fields that differ from what the server holds. */
export function changedFields<Fields extends object>(held: Fields, form: Partial<Fields>) {
  const isChanged = ([name, value]: [string, unknown]) => held[name as keyof Fields] !== value;
  return Object.fromEntries(Object.entries(form).filter(isChanged)) as Partial<Fields>;
}

/**
 * A form for the member's own account. It keeps only the changes, on top of what the server holds, so
 * fresh data still come in. The page asks before it closes with unsaved changes.
 */
export function useAccountForm<Fields extends object>(props: AccountForm<Fields>) {
  const { held, updateOf, leave = () => back(), ...others } = props;
  const page = useRoute().name as RouteName;
  const askToSave = useAskToSave();
  const { form, change, button, submit, isSent, isWaiting } = useForm({
    ...others,
    initial: {} as Partial<Fields>,
    trigger: actions.auth.patchMember,
    argsOf: updateOf,
    words,
    leave,
  });
  const changes = isSent ? {} : changedFields(held, form);
  // A pending request goes on without the page.
  const isUnsaved = !isWaiting && Object.keys(changes).length > 0;

  function leaveBy(goOn: () => void) {
    if (!isUnsaved) return goOn();
    // Show the form behind the question, even if a page above it leads away.
    backTo(page);
    void askToSave(submit, goOn);
  }
  const close = () => leaveBy(leave);

  useInterceptBack(close, isUnsaved || props.leave !== undefined, leaveBy);

  return {
    form: { ...held, ...changes },
    // Keep fields that were changed back: an update without an answer may have been saved.
    change: (more: Partial<Fields>) => change({ ...(isSent ? {} : form), ...more }),
    button,
    submit,
    close,
  };
}
