/** @jest-environment node */
import { createWorld } from '../world/createWorld.ts';
import { rawLaunch } from './launch.ts';

it('sends texts once, and again after the member has changed the language', () => {
  const { companies, started } = createWorld();
  const company = companies.find(({ store }) => store.code_store === 'FOUGERE');
  const member = company?.members[0];
  if (!company || !member) throw new Error('The gardeners are missing');
  const texts = (since?: number) => rawLaunch(company, member, started, since).language_settings;

  // Without `since`, rawLaunch takes 0, which is not later than the start, so the whole dictionary
  // is sent.
  expect(texts()).toMatchObject({ toolbox_title: 'Your potting shed', profile_logout: 'Log out' });
  // The app added this text after the company wrote its dictionary.
  expect(texts()).not.toHaveProperty('common_retry');
  expect(texts(started + 10)).toEqual({});

  // The choice at +20 is newer than a launch at +10, so the French texts are sent, but older than
  // one at +30, so that answer is empty again.
  Object.assign(member, { language: 'fr', languageChosen: started + 20 });
  expect(texts(started + 10)).toMatchObject({ profile_logout: 'Se déconnecter' });
  expect(texts(started + 30)).toEqual({});
});
