/**
 * What differs from build to build, on top of app.json:
 *
 * - `LINK_HOST`: web links to this host open the app instead of the browser (`learn.example.com`;
 *   the host has to confirm it to Apple and Google).
 * - `GOOGLE_SERVICES_FILE`: path of the file from Google without which Android gives no push token.
 */
const { LINK_HOST: host, GOOGLE_SERVICES_FILE: googleServicesFile } = process.env;

const webLinks = {
  action: 'VIEW',
  autoVerify: true,
  data: [{ scheme: 'https', host }],
  category: ['BROWSABLE', 'DEFAULT'],
};

module.exports = ({ config }) => ({
  ...config,
  ios: { ...config.ios, ...(host && { associatedDomains: [`applinks:${host}`] }) },
  android: {
    ...config.android,
    ...(host && { intentFilters: [webLinks] }),
    ...(googleServicesFile && { googleServicesFile }),
  },
});
