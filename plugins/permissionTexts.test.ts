import { execFileSync } from 'node:child_process';
import { dictionaries } from '@/localization/languages';

/** The settings that Expo would write into both phone projects, including those of plugins. */
function phoneProjects() {
  const expo = require.resolve('expo/bin/cli');
  const command = [expo, 'config', '--type', 'introspect', '--json'];
  return JSON.parse(execFileSync(process.execPath, command, { encoding: 'utf8' }));
}

test('the app asks only for permissions it needs, and iOS explains them in every language', () => {
  const { ios, locales, _internal } = phoneProjects();
  const { manifest } = _internal.modResults.android.manifest;
  const asked = manifest['uses-permission']
    .map(({ $ }: { $: Record<string, string> }) => $)
    .filter(($: Record<string, string>) => $['tools:node'] !== 'remove')
    .map(($: Record<string, string>) => $['android:name']?.split('.').at(-1));
  expect(asked.sort()).toEqual([
    'CAMERA',
    'INTERNET',
    'READ_EXTERNAL_STORAGE',
    'VIBRATE',
    'WRITE_EXTERNAL_STORAGE',
  ]);

  const reasons = Object.keys(ios.infoPlist).filter((key) => key.endsWith('UsageDescription'));
  const languages = Object.keys(dictionaries).map((code) => (code === 'zh' ? 'zh-Hans' : code));
  expect(ios.infoPlist.CFBundleLocalizations.sort()).toEqual(languages.sort());
  for (const language of languages) {
    const texts = locales[language]?.ios ?? {};
    expect([language, Object.keys(texts).sort()]).toEqual([language, reasons.sort()]);
  }
});
