import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/common/Button';
import { Outcome } from '@/components/common/Outcome';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import type { BattleMode } from '@/constants/enums';
import { useTexts } from '@/localization/useTexts';
import type { OpponentChoice } from '@/records/opponentChoice';
import { fonts } from '@/theme/theme';
import { useBattleLook } from '../useBattleLook';
import { useDraw } from './useDraw';

type PickerTopProps = {
  mode: BattleMode;
  /** What the member is asked, or needs to know. */
  question: string;
  onDraw: () => void;
  onDrawn: (drawn: readonly OpponentChoice[]) => void;
};

/** Offers to let chance choose, above the list. */
export function PickerTop({ mode, question, onDraw, onDrawn }: PickerTopProps) {
  const { t } = useTexts();
  const { title, text } = useBattleLook();
  const { draw, isDrawing, fault } = useDraw(mode, onDrawn);

  function press() {
    draw();
    onDraw();
  }

  return (
    <View style={styles.top}>
      <Title
        level={1}
        fontSize={30}
        color={title}
        label={t('battle_players_title')}
        style={styles.title}
      />
      <Button label={t('battle_players_random_button')} onPress={press} loading={isDrawing} />
      <View style={styles.line}>
        {fault ? (
          <Outcome text={t(fault)} isGood={false} />
        ) : (
          <Text aria-live="polite" style={[styles.question, { color: text }]}>
            {question}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  top: { alignItems: 'center', gap: 14, paddingHorizontal: 20, paddingTop: 14 },
  // Beside the cross that closes the page.
  title: { marginHorizontal: 40 },
  line: { justifyContent: 'center', minHeight: 52 },
  question: { fontFamily: fonts.gilroy.bold, fontSize: 20, lineHeight: 26, textAlign: 'center' },
});
