import { StyleSheet, View } from 'react-native';
import { FeatherButton } from '@/components/common/FeatherButton';
import { legible } from '@/components/common/legible';
import { Pressable, TOUCH_TARGET } from '@/components/common/Pressable';
import { shades } from '@/components/common/shades';
import { Text } from '@/components/common/Text';
import { useTexts } from '@/localization/useTexts';
import type { RawChallengeQuestion } from '@/records/teamChallenge';
import { textOf } from '@/records/values';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { useChallengeLook } from '../frame/useChallengeLook';

type QuestionRowProps = {
  number: number;
  question: RawChallengeQuestion;
  /** The delete button was pressed, and asks for confirmation. */
  isAsking: boolean;
  onAsk: () => void;
  onDelete: () => void;
};

/** Shows placeholders of missing words ("#1", "#2" …) as blanks. */
const withBlanks = (text: string | null) => textOf(text).replace(/#\d+/g, '____');

/** A question of the quiz, which the manager may take out. */
export function QuestionRow({ number, question, isAsking, onAsk, onDelete }: QuestionRowProps) {
  const { t } = useTexts();
  const { background } = useChallengeLook();
  const tag = useBrand()((s) => s.home.challenge_team.teamchallenge_step_highlight, colors.tags);
  const text = withBlanks(question.question);
  const origin = [question.category, question.lesson].filter(Boolean).join(' > ');
  return (
    <View style={styles.row}>
      <View style={[styles.badge, { backgroundColor: background }]}>
        <Text style={[styles.number, { color: legible(colors.profil, background, 4.5) }]}>
          {String(number)}
        </Text>
      </View>
      <View style={styles.words}>
        <Text style={styles.question}>{text}</Text>
        {origin !== '' && (
          <Text
            style={[
              styles.origin,
              { backgroundColor: tag, color: legible(colors.profil, tag, 4.5) },
            ]}
          >
            {origin}
          </Text>
        )}
      </View>
      {isAsking ? (
        <Pressable onPress={onDelete} style={styles.confirm} textStyle={styles.confirmText}>
          {t('teamchallenge_step4_btdeleteconfirm')}
        </Pressable>
      ) : (
        <FeatherButton
          label={`${t('common_delete')}: ${text}`}
          iconName="trash"
          iconSize={20}
          size={TOUCH_TARGET}
          color={colors.grey}
          onPress={onAsk}
        />
      )}
    </View>
  );
}

const SIZE = 30;

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 8, marginBottom: 16 },
  badge: {
    alignItems: 'center',
    borderRadius: SIZE / 2,
    height: SIZE,
    justifyContent: 'center',
    width: SIZE,
  },
  number: { fontFamily: fonts.gilroy.bold, fontSize: 14 },
  words: { alignItems: 'flex-start', flex: 1, gap: 6 },
  question: { fontSize: 15, lineHeight: 20 },
  origin: {
    borderRadius: 8,
    fontSize: 12,
    lineHeight: 16,
    overflow: 'hidden',
    paddingHorizontal: 8,
    paddingVertical: 3,
  },
  confirm: {
    alignItems: 'center',
    backgroundColor: shades.abandon,
    borderRadius: 15,
    justifyContent: 'center',
    minHeight: TOUCH_TARGET,
    minWidth: TOUCH_TARGET,
    paddingHorizontal: 12,
  },
  confirmText: { color: colors.white, fontFamily: fonts.gilroy.bold },
});
