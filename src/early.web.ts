// Expo's loader, which `import()` needs.
import 'expo/build/async-require';
import { firstFiles } from '@/firstFiles';
import { getCurrentLanguage } from '@/localization/currentLanguage';
import { dictionaries } from '@/localization/languages';

// Tells `public/index.html` that the app has started: otherwise it reloads the page.
document.documentElement.dataset.started = 'yes';

/** Requests the other files of the first screen before the rest of the main file runs. */
async function askForFirstFiles() {
  const isMember = localStorage.getItem('state/auth.isAuthenticated') === 'true';
  await Promise.all([firstFiles(isMember), dictionaries[getCurrentLanguage()]()]);
}

// Ignore a failure: the app requests the files again when it needs them.
askForFirstFiles().catch(() => undefined);
