import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBattleLook } from '@/components/Battles/useBattleLook';
import { AppLayout } from '@/components/layout/AppLayout';
import { memberName } from '@/components/Members/memberName';
import { BATTLE_STATUS } from '@/constants/enums';
import { ROUTES } from '@/constants/routes';
import { faultHandlers } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import { go, replace } from '@/navigation/navigate';
import { useParams } from '@/navigation/useParams';
import { usePreloadScreens } from '@/navigation/usePreloadScreens';
import { openBattleGenerator } from '@/records/battle';
import { possGenerator } from '@/records/pos';
import { currentMemberSelector } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { useAppSelector } from '@/state/store';
import { useRequest } from '@/state/useRequest';
import { BattleTimer } from './BattleTimer';
import { Fault } from './Fault';
import { OpponentCards } from './OpponentCards';
import { PageTitle } from './PageTitle';

const { HOME, QUIZ, REQUEST, SELECTED } = ROUTES.APP.BATTLES;

/** A battle that the member hasn't played yet, started by somebody else or by the member. */
export default function BattleRequest() {
  const { battle } = useParams(REQUEST);
  const { opponents, expireAt, pos_opponent: shop } = battle;
  const { t } = useTexts();
  const { page, background, text } = useBattleLook();
  const [fault, setFault] = useState<TextKey>();
  const isOwn = useAppSelector((state) => currentMemberSelector(state)?.id === battle.creator);
  usePreloadScreens(() => import('./BattleQuiz'));

  const request = useRequest(actions.battle.getBattle, {
    answered(answer) {
      const open = openBattleGenerator(answer);
      // The battle may have expired, or have been played on another phone.
      if (open.battle.status === BATTLE_STATUS.TODO) replace(QUIZ, open);
      else replace(SELECTED, { battle: open.battle });
    },
    ...faultHandlers(setFault),
  });

  function accept() {
    setFault(undefined);
    void request.send({ idbattle: battle.id });
  }

  const [first] = opponents;
  const isShop = battle.type === 'pos' && shop !== null;
  const name = isShop ? shop.pos : first && memberName(first);
  const isSeveral = !isShop && opponents.length > 1;
  const one = isOwn ? 'battle_challenge_title' : 'battle_request_title';
  const several = isOwn ? 'battles_challenge_title_multi' : 'battles_request_title_multi';
  return (
    <AppLayout
      {...page}
      onClose={() => go(HOME)}
      semiButtonConfig={{
        // For the member's own battle, "Send a battle" would sound like a new one.
        label: t(isOwn ? 'learning_quiz_rules_button' : 'battle_challenge_button'),
        action: accept,
        loading: request.isWaiting,
      }}
    >
      <View style={styles.page}>
        {name && (
          <PageTitle
            label={isSeveral ? t(several, { count: opponents.length }) : t(one, { name })}
          />
        )}
        <Fault text={fault && t(fault)} />
        <BattleTimer
          label={t('battle_request_time_rest')}
          end={expireAt}
          on={background}
          color={text}
        />
        <OpponentCards opponents={isShop ? [possGenerator(shop)] : opponents} />
      </View>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 8, justifyContent: 'center', paddingVertical: 20 },
});
