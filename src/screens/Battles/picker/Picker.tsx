import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Input } from '@/components/common/Input';
import { ListFooter } from '@/components/layout/ListFooter';
import { GUTTER } from '@/components/layout/measures';
import { BATTLE_MODES, type BattleMode } from '@/constants/enums';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back, go } from '@/navigation/navigate';
import { usePreloadScreens } from '@/navigation/usePreloadScreens';
import { canBeChallenged, type OpponentChoice } from '@/records/opponentChoice';
import { fanalytics } from '@/services/analytics';
import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';
import { ListPage } from '../ListPage';
import { modes } from '../modes';
import { OpponentCard } from './OpponentCard';
import { PickerTop } from './PickerTop';
import { LETTERS, useOpponents } from './useOpponents';

const { CHALLENGE } = ROUTES.APP.BATTLES;

type PickerProps = {
  mode: BattleMode;
  /** Offers only the colleagues of the member's own shop. */
  isTeam?: boolean;
  /** Content above the rows, under the search. */
  children?: ReactNode;
};

/** The choice of opponents, by the member or at random. */
export function Picker({ mode, isTeam = false, children }: PickerProps) {
  const isMultiple = mode === BATTLE_MODES.MULTIPLE;
  const { t } = useTexts();
  const screen = `battle_view_${modes[mode].section}`;
  const report = (section: string) => fanalytics.logEvent(screen, { screen, id_section: section });
  const { found, text, chosen, isFull, ...picker } = useOpponents(mode, isTeam, () =>
    report('partner_search'),
  );
  usePreloadScreens(() => import('../BattleSelectedOpponent'));
  const isChosen = ({ id }: OpponentChoice) => chosen.some((other) => other.id === id);
  const isTooShort = text !== '' && text.length < LETTERS;
  const question = isMultiple
    ? 'battle_players_choice_opponent_multiple'
    : 'battle_players_choice_opponent';

  const challenge = (opponents: readonly OpponentChoice[], type: 'selected' | 'random') =>
    go(CHALLENGE, { mode, type, opponents });

  function choose(choice: OpponentChoice) {
    picker.endSearch();
    if (isMultiple) picker.toggle(choice);
    else challenge([choice], 'selected');
  }

  function challengeChosen() {
    picker.clear();
    challenge(chosen, 'selected');
  }

  return (
    <ListPage
      onClose={() => back()}
      paginate={found.more}
      top={
        <PickerTop
          mode={mode}
          question={isTooShort ? t('common_min_letters', { count: LETTERS }) : t(question)}
          onDraw={() => report('partner_random')}
          onDrawn={(drawn) => challenge(drawn, 'random')}
        />
      }
      list={{
        data: found.items,
        keyExtractor: ({ id }) => String(id),
        renderItem: ({ item }) => (
          <OpponentCard
            choice={item}
            isSelected={isMultiple ? isChosen(item) : undefined}
            isAvailable={canBeChallenged(item) && (!isFull || isChosen(item))}
            onPress={() => choose(item)}
          />
        ),
        extraData: chosen,
        ListFooterComponent: (
          <ListFooter
            pages={found}
            on={colors.white}
            empty={{ picture: pictures.battle, text: t('battle_players_empty_opponents') }}
          />
        ),
      }}
      semiButtonConfig={
        isMultiple
          ? {
              label: chosen.length
                ? t('battle_players_multiple_btn', { count: chosen.length })
                : t('battle_players_multiple_btn_empty'),
              disabled: chosen.length === 0,
              action: challengeChosen,
            }
          : undefined
      }
    >
      <Input
        icon="search"
        color={colors.black}
        backgroundColor={colors.tags}
        placeholderTextColor={colors.grey}
        placeholder={t('battle_players_search_placeholder_pos')}
        value={text}
        onChangeText={picker.search}
        enterKeyHint="search"
        style={styles.search}
      />
      {children}
    </ListPage>
  );
}

const styles = StyleSheet.create({
  search: { paddingHorizontal: GUTTER },
});
