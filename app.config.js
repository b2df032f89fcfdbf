/**
 * What differs from build to build, on top of app.json:
 *
 * - `LINK_HOST`: web links to this host open the app instead of the browser (`learn.example.com`;
 *   the host has to confirm it to Apple and Google).
 * - `GOOGLE_SERVICES_FILE`: path of Google's services file, which Android needs for push messages.
 */
const { LINK_HOST: host, GOOGLE_SERVICES_FILE: googleServicesFile } = process.env;

const webLinks = {
  action: 'VIEW',
  autoVerify: true,
  data: [{ scheme: 'https', host }],
  category: ['BROWSABLE', 'DEFAULT'],
};

/** 1.2.3 becomes 10203, as in browsers. It must grow: stores and the app detect updates by it. */
const buildOf = (version) =>
  version.split('.').reduce((sum, part) => sum * 100 + Number.parseInt(part, 10), 0);

module.exports = ({ config }) => ({
  ...config,
  ios: {
    ...config.ios,
    buildNumber: String(buildOf(config.version)),
    ...(host && { associatedDomains: [`applinks:${host}`] }),
  },
  android: {
    ...config.android,
    versionCode: buildOf(config.version),
    ...(host && { intentFilters: [webLinks] }),
    ...(googleServicesFile && { googleServicesFile }),
  },
});
