import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyState } from '@/components/common/EmptyState';
import { Title } from '@/components/common/Title';
import { AppLayout } from '@/components/layout/AppLayout';
import { GUTTER, TITLE_MARGIN } from '@/components/layout/measures';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import { useParams } from '@/navigation/useParams';
import { fanalytics } from '@/services/analytics';
import { currentPosSelector, profileSelector } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import { pictures } from '@/theme/pictures';
import { ProfilePanel } from './cards/ProfilePanel';
import { ProfileTabs } from './cards/ProfileTabs';
import { useProfilePage } from './profilePage';
import { TrophyRow } from './trophies/TrophyRow';
import { trophyTexts } from './trophies/trophyTexts';
import { useTrophies } from './trophies/useTrophies';

type TrophiesTab = 'win' | 'to_win';

/** All trophies of the company: those that a member or a shop has won, and those still to win. */
export default function ProfileTrophies() {
  const { t } = useTexts();
  const { winnedTrophies, name = '', ...params } = useParams(ROUTES.APP.PROFILE.TROPHIES);
  const [tab, setTab] = useState<TrophiesTab>('win');
  const own = useAppSelector((state) =>
    params.isPos ? currentPosSelector(state) : profileSelector(state),
  );
  const { won, toWin } = useTrophies(winnedTrophies ?? own?.stats.total.trophies ?? []);
  const texts = trophyTexts(params);
  const { page, color } = useProfilePage();
  const isWon = tab === 'win';
  const shown = isWon ? won : toWin;

  function choose(chosen: TrophiesTab) {
    setTab(chosen);
    const id_section = chosen === 'win' ? 'won' : 'towin';
    fanalytics.logEvent('trophee_event', { screen: 'trophee_view', id_section });
  }

  return (
    <AppLayout {...page} onClose={() => back()} listKey={tab}>
      <Title level={1} fontSize={30} label={t(texts.title)} color={color} style={styles.title} />
      <ProfileTabs
        tabs={[
          {
            key: 'win',
            label: t('profile_categories_trophies_win', { count: won.length }),
          },
          { key: 'to_win', label: t('profile_categories_trophies_to_win') },
        ]}
        tab={tab}
        setTab={choose}
      />
      <ProfilePanel>
        <View style={styles.rows}>
          {shown.map((trophy, index) => (
            <TrophyRow key={trophy.id} trophy={trophy} isWon={isWon} index={index} />
          ))}
        </View>
        {shown.length === 0 && (
          <EmptyState picture={pictures.trophy} text={t(texts.empty, { name })} />
        )}
      </ProfilePanel>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 6, marginHorizontal: TITLE_MARGIN, marginTop: 20 },
  rows: { gap: 15, marginHorizontal: GUTTER },
});
