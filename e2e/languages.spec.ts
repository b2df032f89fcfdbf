import { createRequire } from 'node:module';
import { expect, test } from './fixture.ts';
import { findTextFaults } from './reading.ts';

const require = createRequire(import.meta.url);

/** The browser's locale for each language. */
const languages = {
  en: 'en-GB',
  fr: 'fr-FR',
  nl: 'nl-NL',
  el: 'el-GR',
  es: 'es-ES',
  it: 'it-IT',
  ru: 'ru-RU',
  de: 'de-DE',
  zh: 'zh-CN',
  ja: 'ja-JP',
};

/** Links to screens, each with the key of a text that appears once the screen has loaded. */
const textsByLink = {
  tools: 'toolbox_contact',
  'tools/sponsor': 'sponsor_rank_referrer_plr',
  'tools/comparator': 'toolbox_comparator_title',
  'tools/promo': 'learning_promotion_title',
  'tools/form': 'toolbox_forms_by',
  'tools/faq': 'toolbox_faq_description',
  'tools/reviews': 'toolbox_link_title',
  'tools/contact': 'toolbox_contact_help',
  'learning/scan': 'scan_description',
  'notifications/rules': 'profile_notifications_category_type',
  'rules/game': 'profile_rules_description',
  trophees: 'profile_categories_trophies_to_win',
  'account/modify': 'profile_settings_label_password',
  account: 'profile_stats_victory_percent',
  'tools/dashmanager': 'DBManager_graphic_title',
  'tools/challenge': 'teamchallenge_home_createbutton',
};

for (const [language, locale] of Object.entries(languages)) {
  test.describe(language, () => {
    test.use({
      locale,
      viewport: { width: 360, height: 640 },
      contextOptions: { reducedMotion: 'reduce' },
    });

    test(`the sign-in pages read well in ${language}`, async ({ page, server }) => {
      const { default: t } = require(`../src/localization/texts/${language}.ts`);
      const faults: string[] = [];
      /** Waits for the step with this title, and checks its texts. */
      async function read(title: string) {
        await expect(page.getByRole('heading', { name: title, exact: true })).toBeInViewport({
          ratio: 1,
        });
        faults.push(...(await findTextFaults(page)));
      }
      const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
      async function type(field: string, text: string) {
        await page.getByLabel(field).fill(text);
        await page.keyboard.press('Enter');
      }

      await page.goto('/');
      await expect(page.locator('html')).toHaveAttribute('lang', language);
      await read(t.onboarding_welcome_title);
      await press(t.onboarding_welcome_button);
      for (const slide of [1, 2, 3]) {
        const title = t[`onboarding_step_${slide}_title`];
        await page.getByRole('tab', { name: title, exact: true }).click();
        await read(title);
      }
      await press(t.onboarding_step_button);
      await read(t.auth_code_title);
      await type(t.auth_code_title, 'NOPE');
      await expect(page.getByText(t.auth_code_feedback)).toBeVisible();
      await read(t.auth_code_title);
      await type(t.auth_code_title, server.code);
      await read(t.auth_connection_title);
      await page.getByText(t.auth_connection_missing_password).click();
      await read(t.auth_password_title);
      await page.goBack();
      await page.getByText(t.auth_connection_sign_up).click();
      await read(t.auth_city_title);
      expect(faults).toEqual([]);
    });

    test(`the profile and the tools read well in ${language}`, async ({ page, server }) => {
      const { default: t } = require(`../src/localization/texts/${language}.ts`);
      const faults: string[] = [];
      const read = async (place: string) =>
        faults.push(...(await findTextFaults(page)).map((fault) => `${place}: ${fault}`));
      const button = (name: string) => page.getByRole('button', { name, exact: true }).last();

      await page.addInitScript(() => {
        // Embedded pages can't use storage.
        if (window === window.top) localStorage.setItem('@firstLaunch', 'true');
      });
      await page.goto('/');
      await page.getByLabel(t.auth_code_title).fill(server.code);
      await page.keyboard.press('Enter');
      await page
        .getByLabel(t.auth_connection_email_placeholder)
        .fill('nadia.benali@voltane.example');
      await page.getByLabel(t.auth_connection_password_placeholder).fill(server.password);
      await page.keyboard.press('Enter');
      await expect(page.getByRole('tab')).toHaveCount(5);
      const follow = (link: string) =>
        page.evaluate(
          (detail) => window.dispatchEvent(new CustomEvent('quorvel:link', { detail })),
          `quorvel://${link}`,
        );
      await follow('learning');
      await page.getByRole('button', { name: 'Coffee & breakfast' }).click();
      await expect(page.getByRole('button', { name: 'Cafelia Barista' })).toBeVisible();
      await read('a list of lessons');
      for (const [link, key] of Object.entries(textsByLink)) {
        await follow(link);
        const shown = page.getByText(t[key].split('{{')[0].trim()).filter({ visible: true });
        await expect(shown.first(), link).toBeVisible();
        await read(link);
      }

      await button(t.teamchallenge_home_createbutton).click();
      await page.getByRole('radio').first().click();
      await read('goal of a challenge');
      await button(t.teamchallenge_step1_button).click();
      await page.getByRole('checkbox').last().click();
      await read('its lessons');
      expect(faults).toEqual([]);
    });
  });
}
