import { useFormButton } from '@/components/layout/useFormButton';
import { back } from '@/navigation/navigate';
import type { Trigger } from '@/state/framework/createAction';

const words = {
  send: 'profile_manage_button',
  sent: 'profile_manage_button_success',
  again: 'profile_manage_button_error',
  about: 'profile_members_add_delete',
  told: 'common_sent',
} as const;

/** The docked button of a request about the team: it is sent once all of it is filled in. */
export function useRequestForm<Args extends object>(
  trigger: Trigger<Args, unknown>,
  form: object,
  args: Args | null,
) {
  return useFormButton({
    trigger,
    form,
    words,
    argsOf: () => args as Args,
    disabled: !args,
    leave: () => back(),
  });
}
