import type { TextKey } from '@/localization/texts/types';

declare module '@/navigation/params' {
  interface RouteParams {
    /** `errorMessage`: why the company's own sign-in has failed. */
    code_entreprise_view: { errorMessage?: TextKey | undefined } | undefined;
    step_login: { email?: string } | undefined;
    /** The e-mail address typed at the log-in, if any. */
    step_password: { email?: string } | undefined;
    step_registration: RegistrationParams;
    /** An identity provider's code, with the `state` of the request that it answers. */
    loading_sso: { isAndroidRedirection: string | null; state: string | null } | undefined;
  }
}

/** With `newRegister` a new member registers; otherwise a known one completes the account. */
export interface RegistrationParams {
  newRegister?: boolean;
  auth_socity_switch?: boolean;
  auth_phone_switch?: boolean;
  is_sso?: boolean;
  /** What the member signed in with. */
  credentials?: { email: string; password: string | null };
}
