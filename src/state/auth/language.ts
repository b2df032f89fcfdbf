import type { AccountLink, AuthData } from './data';

/**
 * What a language picked by the member changes, be it the one that the company gives everybody: the
 * app's own words follow it (see `ownLanguage`), and for another one all content is asked for anew.
 * Where an account is being added, the language is that account's.
 */
export function languageChanges(
  { launch, accountChange }: AuthData,
  language: string | null | undefined,
): Partial<AuthData> {
  if (!language || accountChange) return {};
  const isOther = language !== launch.member?.profile?.language;
  return { hasChosenLanguage: true, ...(isOther && { clean_cache_changed: false }) };
}

/** The linked accounts, where the open one keeps its choice until it is opened again. */
export function withLanguageChoice({
  connectedUsers,
  currentMember,
  hasChosenLanguage,
}: Pick<AuthData, 'connectedUsers' | 'currentMember' | 'hasChosenLanguage'>): AccountLink[] {
  return connectedUsers.map((link) =>
    link.user_id === currentMember?.idmember ? { ...link, hasChosenLanguage } : link,
  );
}
