import { StyleSheet, View } from 'react-native';
import { column, GUTTER } from '@/components/layout/measures';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { go } from '@/navigation/navigate';
import { fanalytics } from '@/services/analytics';
import { useBrand } from '@/theme/useBrand';
import { allModes, modes } from '../modes';
import { BattleCardFunnel } from './BattleCardFunnel';

const { SEARCH, PLAYERS } = ROUTES.APP.BATTLES;

type BattleModesProps = {
  /** Includes modes that the company doesn't offer. */
  isAll?: boolean;
  picker?: typeof SEARCH | typeof PLAYERS;
};

/** The battle modes. Each opens the choice of opponents. */
export function BattleModes({ isAll = false, picker = SEARCH }: BattleModesProps) {
  const { t } = useTexts();
  const brand = useBrand();
  return (
    <View style={styles.cards}>
      {allModes.map((mode) => {
        const { title, setting, section } = modes[mode];
        if (!isAll && !brand(({ battle }) => battle[setting], false)) return null;
        return (
          <BattleCardFunnel
            key={mode}
            mode={mode}
            title={t(title)}
            onPress={() => {
              go(picker, { mode });
              fanalytics.logEvent('battle_choice_view', {
                screen: 'battle_choice_view',
                id_section: section,
              });
            }}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  cards: {
    ...column,
    gap: 14,
    paddingHorizontal: GUTTER,
  },
});
