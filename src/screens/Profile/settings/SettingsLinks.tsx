import { LinkCard } from '@/components/molecules/LinkCard';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { go } from '@/navigation/navigate';
import { type Terms, termsTitles } from '@/records/documents';
import { fanalytics } from '@/services/analytics';

const { NOTIFICATIONS, RULES } = ROUTES.APP.PROFILE;

const links = [
  {
    label: 'profile_settings_card_notifications',
    link: 'profile_settings_card_notifications_link',
    section: 'check_notif',
    view: 'setting_notif_view',
    opens: NOTIFICATIONS,
  },
  {
    label: 'profile_settings_card_rules',
    link: 'profile_settings_card_learn_more',
    section: 'rules_view',
    view: 'rules_view',
    opens: RULES,
  },
  {
    label: termsTitles.charte,
    link: 'profile_settings_card_learn_more',
    section: 'privacy_policy',
    view: 'privacy_policy_view',
    opens: 'charte',
  },
  {
    label: termsTitles.cgu,
    link: 'profile_settings_card_learn_more',
    section: 'cgu_view',
    view: 'cgu_view',
    opens: 'cgu',
  },
] as const;

/** Reports what was pressed on the settings page. */
export const report = (id_section: string) =>
  fanalytics.logEvent('profile_edit_event', { screen: 'profile_edit', id_section });

/** Links to the notification settings, the rules and the legal documents. */
export function SettingsLinks({ onDocument }: { onDocument: (document: Terms) => void }) {
  const { t } = useTexts();
  return links.map(({ label, link, section, view, opens }) => (
    <LinkCard
      key={label}
      label={t(label)}
      link={t(link)}
      onPress={() => {
        report(section);
        fanalytics.logScreenView(view);
        if (opens === 'cgu' || opens === 'charte') onDocument(opens);
        else go(opens);
      }}
    />
  ));
}
