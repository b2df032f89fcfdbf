import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { AppLayout } from '@/components/layout/AppLayout';
import { column, GUTTER, TITLE_MARGIN } from '@/components/layout/measures';
import { PageSheet } from '@/components/layout/PageSheet';
import { PDFReader } from '@/components/Pdf/PDFReader';
import { WithReader } from '@/components/Pdf/WithReader';
import { useTexts } from '@/localization/useTexts';
import { useOnFocus } from '@/navigation/useOnFocus';
import { buildNumber } from '@/platform/appBuild';
import { type Terms, termsTitles } from '@/records/documents';
import { type User, userGenerator } from '@/records/member';
import { profileSelector, selectLaunch } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { useProfilePage } from '../profilePage';
import { DeletionCard } from './DeletionCard';
import { NewsletterCard } from './NewsletterCard';
import { PrivacyModes } from './PrivacyModes';
import { ProfileInfoCard } from './ProfileInfoCard';
import { report, SettingsLinks } from './SettingsLinks';
import { useSettings } from './useSettings';

function Settings({ member }: { member: User }) {
  const { t } = useTexts();
  const brand = useBrand();
  const { page, color } = useProfilePage();
  const dispatch = useAppDispatch();
  const isSSO = useAppSelector((state) => selectLaunch(state).code_store?.login === 'oauth');
  const documents = useAppSelector((state) => selectLaunch(state).documents);
  const [document, setDocument] = useState<Terms | null>(null);
  const settings = useSettings(member);
  const { form, change, button, close } = settings;
  useOnFocus(() => dispatch(actions.auth.getProfile({ idmember: member.id })));

  return (
    <WithReader
      reader={
        document && (
          <PDFReader
            label={t(termsTitles[document])}
            source={documents?.[document] ?? ''}
            onClose={() => setDocument(null)}
          />
        )
      }
    >
      <AppLayout {...page} onClose={close} semiButtonConfig={button}>
        <View style={styles.top}>
          <Title level={1} label={t('profile_settings_title')} color={color} style={styles.title} />
          <PrivacyModes
            mode={form.mode}
            color={color}
            onChange={(mode) => {
              change({ mode });
              report('check_notif');
            }}
          />
        </View>
        <PageSheet style={styles.panel}>
          <View style={styles.cards}>
            <ProfileInfoCard settings={settings} avatar={member.avatar} isSSO={isSSO} />
            {brand((s) => s.general.newsletterAvailable, false) && (
              <NewsletterCard
                newsletters={form.newsletters || 'off'}
                onChange={(newsletters) => change({ newsletters })}
              />
            )}
            <SettingsLinks onDocument={setDocument} />
            <DeletionCard member={member} />
            <Text style={styles.version}>{`V${buildNumber}`}</Text>
          </View>
        </PageSheet>
      </AppLayout>
    </WithReader>
  );
}

/** Where members change their own account. */
export default function ProfileSettings() {
  const signedIn = useAppSelector(({ auth }) => auth.data.currentMember);
  const profile = useAppSelector(profileSelector);
  return signedIn && <Settings member={profile ?? userGenerator(signedIn)} />;
}

const RAISED = 30;

const styles = StyleSheet.create({
  top: {
    ...column,
    gap: 18,
    padding: GUTTER,
    // The picture overlaps the card's top edge, and the card the sheet's.
    paddingBottom: RAISED + 60,
  },
  title: { marginHorizontal: TITLE_MARGIN - GUTTER },
  // Continues the sheet behind the button's round corners.
  panel: { marginBottom: -30, paddingBottom: 30 },
  cards: {
    ...column,
    gap: 16,
    marginTop: -RAISED,
    paddingBottom: 30,
    paddingHorizontal: GUTTER,
  },
  version: { color: colors.grey, fontSize: 14, textAlign: 'center' },
});
