import { phoneApp } from '../scripts/phoneApp.ts';
import { webApp } from '../scripts/webApp.ts';
import { testedPhone } from './phone.ts';

/** One build for all workers, even when somebody edits the sources while the tests run. */
export default async function setup() {
  const tell = () => console.log('Building the app …');
  process.env.WEB_APP = await (testedPhone ? phoneApp(testedPhone, tell) : webApp(tell));
}
