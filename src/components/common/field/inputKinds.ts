import type { TextInputProps } from 'react-native';

/**
 * What a field is for. It decides the keyboard, and what the phone, the browser and password
 * managers offer to fill in.
 */
export const inputKinds = {
  /** An e-mail address or a registration number: what the member signs in with. */
  login: {
    autoCapitalize: 'none',
    autoComplete: 'username',
    keyboardType: 'email-address',
    textContentType: 'username',
  },
  email: {
    autoCapitalize: 'none',
    autoComplete: 'email',
    keyboardType: 'email-address',
    textContentType: 'emailAddress',
  },
  password: {
    autoCapitalize: 'none',
    autoComplete: 'current-password',
    secureTextEntry: true,
    textContentType: 'password',
  },
  newPassword: {
    autoCapitalize: 'none',
    autoComplete: 'new-password',
    secureTextEntry: true,
    textContentType: 'newPassword',
  },
  /** A code that was handed out, such as a company's or a sponsor's. */
  code: { autoCapitalize: 'none', autoComplete: 'off' },
  userName: { autoCapitalize: 'none', autoComplete: 'nickname', textContentType: 'nickname' },
  firstName: {
    autoCapitalize: 'words',
    autoComplete: 'given-name',
    textContentType: 'givenName',
  },
  lastName: {
    autoCapitalize: 'words',
    autoComplete: 'family-name',
    textContentType: 'familyName',
  },
  phone: {
    autoComplete: 'tel',
    keyboardType: 'phone-pad',
    textContentType: 'telephoneNumber',
  },
  search: {
    autoCapitalize: 'none',
    autoComplete: 'off',
    enterKeyHint: 'search',
  },
} satisfies Record<string, TextInputProps>;

export type InputKind = keyof typeof inputKinds;
