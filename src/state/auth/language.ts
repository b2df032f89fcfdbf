import type { AccountLink, AuthData } from './data';

/**
 * Changes after the member has picked a language, even the company's default: the app's own texts
 * follow it (see `ownLanguage`), and a new language requires a full launch. While an account is
 * being added, nothing changes: the language is that account's.
 */
export function languageChanges(
  { launch, accountChange }: AuthData,
  language: string | null | undefined,
): Partial<AuthData> {
  if (!language || accountChange) return {};
  const isOther = language !== launch.member?.profile?.language;
  return { hasChosenLanguage: true, ...(isOther && { clean_cache_changed: false }) };
}

/** The linked accounts, with the language choice of the open one saved until it opens again. */
export function withLanguageChoice({
  connectedUsers,
  currentMember,
  hasChosenLanguage,
}: Pick<AuthData, 'connectedUsers' | 'currentMember' | 'hasChosenLanguage'>): AccountLink[] {
  return connectedUsers.map((link) =>
    link.user_id === currentMember?.idmember ? { ...link, hasChosenLanguage } : link,
  );
}
