import { StyleSheet, View } from 'react-native';
import { useBattleLook } from '@/components/Battles/useBattleLook';
import { Button } from '@/components/common/Button';
import { LiveRegion } from '@/components/common/LiveRegion';
import { useIsSmall } from '@/components/layout/useIsSmall';
import type { BattleMode } from '@/constants/enums';
import { useTexts } from '@/localization/useTexts';
import type { OpponentChoice } from '@/records/opponentChoice';
import { fonts } from '@/theme/theme';
import { Fault } from '../Fault';
import { PageTitle } from '../PageTitle';
import { useRandomOpponents } from './useRandomOpponents';

type PickerTopProps = {
  mode: BattleMode;
  /** A question or hint for the member. */
  question: string;
  onDraw: () => void;
  onDrawn: (drawn: readonly OpponentChoice[]) => void;
};

/** The area above the list, with a button that draws random opponents. */
export function PickerTop({ mode, question, onDraw, onDrawn }: PickerTopProps) {
  const { t } = useTexts();
  const { text } = useBattleLook();
  // On small phones the list needs the room.
  const isSmall = useIsSmall();
  const { draw, isDrawing, fault } = useRandomOpponents(mode, onDrawn);

  function press() {
    draw();
    onDraw();
  }

  return (
    <View style={styles.top}>
      <PageTitle largest={isSmall ? 26 : 35} label={t('battle_players_title')} />
      <Button label={t('battle_players_random_button')} onPress={press} loading={isDrawing} />
      <View style={styles.line}>
        {fault ? (
          <Fault text={t(fault)} />
        ) : (
          <LiveRegion text={question} textStyle={[styles.question, { color: text }]} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  top: { alignItems: 'center', gap: 14, paddingTop: 14 },
  line: { justifyContent: 'center', minHeight: 40 },
  question: { fontFamily: fonts.gilroy.bold, fontSize: 20, lineHeight: 26, textAlign: 'center' },
});
