// The part of Expo that loads files.
import 'expo/build/async-require';
import { firstFiles } from '@/firstFiles';
import { getCurrentLanguage } from '@/localization/currentLanguage';
import { dictionaries } from '@/localization/languages';

// Otherwise `public/index.html` loads the page again.
document.documentElement.dataset.started = 'yes';

/**
 * Asks for the files that the first screen needs besides the main one, while the rest of that one is
 * still to be run.
 */
async function askForFirstFiles() {
  const isMember = localStorage.getItem('state/auth.isAuthenticated') === 'true';
  await Promise.all([firstFiles(isMember), dictionaries[getCurrentLanguage()]()]);
}

// Whoever needs them asks again, and hears of a failure.
askForFirstFiles().catch(() => undefined);
