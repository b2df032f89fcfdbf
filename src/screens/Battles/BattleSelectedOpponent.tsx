import { StyleSheet, View } from 'react-native';
import { useBattleLook } from '@/components/Battles/useBattleLook';
import { AppLayout } from '@/components/layout/AppLayout';
import { BATTLE_MODES } from '@/constants/enums';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import { useParams } from '@/navigation/useParams';
import { usePreloadScreens } from '@/navigation/usePreloadScreens';
import { isShop } from '@/records/pos';
import { fanalytics } from '@/services/analytics';
import { Fault } from './Fault';
import { OpponentCards } from './OpponentCards';
import { PageTitle } from './PageTitle';
import { useChallenge } from './useChallenge';

/** The last step before a battle: confirms the opponents. */
export default function BattleSelectedOpponent() {
  const { mode = BATTLE_MODES.SOLO, opponents, type } = useParams(ROUTES.APP.BATTLES.CHALLENGE);
  const { t } = useTexts();
  const { page } = useBattleLook();
  const { send, isSending, fault, isRefused } = useChallenge(mode);
  usePreloadScreens(() => import('./BattleQuiz'));
  const [first] = opponents;
  const name = first && (isShop(first) ? first.name : first.firstname || first.username);

  function challenge() {
    send(opponents.map(({ id }) => id));
    fanalytics.logEvent('battle_versus', { screen: 'battle_versus', id_section: type });
  }

  return (
    <AppLayout
      {...page}
      onClose={() => back()}
      semiButtonConfig={
        isRefused
          ? { label: t('battle_selected_go_back'), action: () => back() }
          : { label: t('battle_challenge_button'), action: challenge, loading: isSending }
      }
    >
      <View style={styles.page}>
        <PageTitle
          label={
            mode === BATTLE_MODES.MULTIPLE
              ? t('battles_challenge_title_multi', { count: opponents.length })
              : t('battle_challenge_title', { name })
          }
        />
        <Fault text={fault} />
        <OpponentCards opponents={opponents} />
      </View>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 8, justifyContent: 'center', paddingVertical: 20 },
});
