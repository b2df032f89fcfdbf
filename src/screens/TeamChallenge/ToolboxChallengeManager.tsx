import { StyleSheet, View } from 'react-native';
import { RequestState } from '@/components/common/RequestState';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { GUTTER } from '@/components/layout/measures';
import { TeamChallengeBanner } from '@/components/molecules/TeamChallengeBanner';
import { ROUTES } from '@/constants/routes';
import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import { back, go } from '@/navigation/navigate';
import type { RawTeamChallenge } from '@/records/teamChallenge';
import { fanalytics } from '@/services/analytics';
import { profileSelector } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import { pictures } from '@/theme/pictures';
import { ChallengeFrame } from './frame/ChallengeFrame';
import { useChallengeLook } from './frame/useChallengeLook';
import { ChallengeCard } from './home/ChallengeCard';
import { CreateButton } from './home/CreateButton';
import { useChallengeLists } from './home/useChallengeLists';

const { RANKING } = ROUTES.APP.TOOLBOX.CHALLENGE_MANAGER;

function open(item: RawTeamChallenge, finish?: true) {
  fanalytics.logEvent('selectchallenge_event', {
    idteamchallenge: String(item.idachievement),
    screen: 'teamchallenge_view',
  });
  go(RANKING, { item, finish });
}

/** The team's running and finished challenges, with a button to create one. */
export default function ToolboxChallengeManager() {
  const { t } = useTexts();
  const { section, text } = useChallengeLook();
  const rights = useAppSelector(profileSelector)?.key_points;
  const isCreator = rights?.can_create_challenge_team === true;
  const { running, finished, isEmpty, load, ...awaited } = useChallengeLists();

  const heading = ({ length }: readonly unknown[], one: TextKey, several: TextKey) =>
    length > 0 && (
      <Title
        label={t(length > 1 ? several : one)}
        fontSize={18}
        color={section}
        textAlign="left"
        style={styles.heading}
      />
    );

  const none = rights?.is_manager
    ? 'teamchallenge_home_listvoid'
    : 'teamchallenge_home_listvoidPlayer';

  return (
    <ChallengeFrame
      title={t(isCreator ? 'teamchallenge_home_title' : 'teamchallenge_home_titlePlayer')}
      header={
        isCreator && (
          <Text style={[styles.description, { color: text }]}>
            {t('teamchallenge_home_description')}
          </Text>
        )
      }
      onClose={() => back()}
      list={{
        data: finished.items,
        keyExtractor: ({ idachievement }) => String(idachievement),
        renderItem: ({ item }) => (
          <View style={styles.row}>
            <ChallengeCard challenge={item} onPress={() => open(item, true)} />
          </View>
        ),
      }}
    >
      {isCreator && <CreateButton running={running} />}
      {heading(
        running.items,
        'teamchallenge_home_listinprogress_sng',
        'teamchallenge_home_listinprogress_plr',
      )}
      <View style={running.items.length > 0 && styles.cards}>
        {running.items.map((challenge) => (
          <TeamChallengeBanner
            key={challenge.idachievement}
            challenge={challenge}
            onPress={() => open(challenge)}
            style={styles.card}
          />
        ))}
      </View>
      {/* Keep this above the finished challenges, which may be many. */}
      <RequestState
        {...awaited}
        retry={load}
        empty={isEmpty && { picture: pictures.toolbox.generate, text: t(none) }}
      />
      {heading(
        finished.items,
        'teamchallenge_home_listdone_sng',
        'teamchallenge_home_listdone_plr',
      )}
    </ChallengeFrame>
  );
}

const styles = StyleSheet.create({
  description: { fontSize: 15, lineHeight: 20, marginBottom: 16, textAlign: 'center' },
  heading: { marginBottom: 12 },
  cards: { gap: 16, marginBottom: 28 },
  card: { height: 240 },
  row: { paddingBottom: 16, paddingHorizontal: GUTTER },
});
