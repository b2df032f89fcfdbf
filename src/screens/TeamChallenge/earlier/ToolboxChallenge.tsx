import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RequestState } from '@/components/common/RequestState';
import { Text } from '@/components/common/Text';
import { GUTTER } from '@/components/layout/measures';
import { Filters } from '@/components/molecules/Filters';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back, go } from '@/navigation/navigate';
import { type OpenContext, useOpen } from '@/navigation/open/useOpen';
import { useOnFocus } from '@/navigation/useOnFocus';
import type { AllTeamChallengesAnswer, RawTeamChallenge } from '@/records/teamChallenge';
import { isYes, list, record } from '@/records/values';
import { actions } from '@/state/domains';
import { usePages } from '@/state/usePages';
import { colors } from '@/theme/theme';
import { ChallengeFrame } from '../frame/ChallengeFrame';
import { useChallengeLook } from '../frame/useChallengeLook';
import { ChallengeCard } from '../home/ChallengeCard';

const { HOME, CREATE, DETAILS } = ROUTES.APP.TOOLBOX.CHALLENGE;

const toItems = ({ response }: AllTeamChallengesAnswer) => list(record(response).achievements);

async function toDetails(context: OpenContext, item: RawTeamChallenge) {
  const { idachievement } = item;
  const { response } = await context.ask(actions.challenges.get({ idachievement }));
  context.go(DETAILS, { item, detail: response });
}

/** All challenges of the team, the latest first, with a button to create one. */
export default function ToolboxChallenge() {
  const { t } = useTexts();
  const { text, section } = useChallengeLook();
  const open = useOpen(HOME);
  const [tab, setTab] = useState<'in_progress' | 'done'>('in_progress');
  const found = usePages(actions.challenges.getAll, toItems, {
    keyOf: ({ idachievement }) => idachievement,
  });
  const load = () => found.load();
  useOnFocus(() => void load());

  const items = {
    in_progress: found.items.filter(({ completed }) => !isYes(completed)).reverse(),
    done: found.items.filter(({ completed }) => isYes(completed)).reverse(),
  };
  const keys = ['in_progress', 'done'] as const;
  return (
    <ChallengeFrame
      title={t('toolbox_challenge')}
      header={<Text style={{ color: text }}>{t('toolbox_challenge_description')}</Text>}
      onClose={() => back()}
      semiButtonConfig={{ label: t('toolbox_challenge_button'), action: () => go(CREATE) }}
      list={{
        data: items[tab],
        keyExtractor: ({ idachievement }) => String(idachievement),
        renderItem: ({ item }) => (
          <View style={styles.row}>
            <ChallengeCard challenge={item} onPress={() => open(toDetails, item)} />
          </View>
        ),
        ListFooterComponent: (
          <RequestState
            isAsking={found.status !== 'done' && found.items.length === 0}
            fault={found.fault}
            retry={load}
            empty={items[tab].length === 0 && { text: t('toolbox_challenge_home_empty') }}
          />
        ),
      }}
    >
      <Filters
        source="toolbox_challenge_categories_"
        categories={keys.map((key) => ({ key, payload: { count: items[key].length } }))}
        category={tab}
        setCategory={setTab}
        colors={{ active: section, inactive: colors.grey }}
        style={styles.tabs}
      />
    </ChallengeFrame>
  );
}

const styles = StyleSheet.create({
  tabs: { marginBottom: 16 },
  row: { paddingBottom: 16, paddingHorizontal: GUTTER },
});
