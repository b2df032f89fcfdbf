import { webApp } from '../scripts/webApp.ts';

/** One build for all workers, even when somebody edits the sources while the tests run. */
export default async function setup() {
  process.env.WEB_APP = await webApp(() => console.log('Building the web app …'));
}
