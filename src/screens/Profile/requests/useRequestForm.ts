import { useForm } from '@/components/layout/useForm';
import { back } from '@/navigation/navigate';
import type { Trigger } from '@/state/framework/createAction';

const words = {
  send: 'profile_manage_button',
  sent: 'profile_manage_button_success',
  again: 'profile_manage_button_error',
  about: 'profile_members_add_delete',
  notice: 'common_sent',
} as const;

/** The form of a request about the team. All fields are required. */
export function useRequestForm<Fields extends object, Args>(
  trigger: Trigger<Args, unknown>,
  initial: Fields,
  argsOf: (form: Fields) => Args | null,
) {
  const { isSent, isRefused, ...form } = useForm({
    initial,
    trigger,
    argsOf,
    words,
    leave: () => back(),
  });
  return { ...form, isValid: isSent || (isRefused ? false : null) };
}
