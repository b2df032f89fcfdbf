import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Text } from '@/components/common/Text';
import { useTexts } from '@/localization/useTexts';
import { colors, fonts } from '@/theme/theme';
import { Action, ScoreAction, type ScoreActionProps } from './VideoControls';

export type HeaderActionsProps = ScoreActionProps & {
  reviews: number | null | undefined;
  /** How many have rated the product. */
  ratings: number | undefined;
  onReviews: (() => void) | undefined;
  onShare: (() => void) | undefined;
};

/** Buttons beside the picture for sharing, score and reviews, on pages without a row for them. */
export function HeaderActions({
  reviews,
  ratings,
  onReviews,
  onShare,
  ...score
}: HeaderActionsProps) {
  const { t } = useTexts();
  return (
    <>
      {onShare && (
        <Action icon="send" label={t('learning_quiz_result_button_share')} onPress={onShare} />
      )}
      <ScoreAction {...score} />
      {onReviews && (
        <Action
          icon="message-circle"
          label={t('learning_details_link_evaluation')}
          words={reviews ? String(reviews) : undefined}
          onPress={onReviews}
        >
          {ratings ? (
            <View style={styles.ratings}>
              <Text style={styles.count}>{ratings}</Text>
              <Icon name="star" size={10} color={colors.white} filled />
            </View>
          ) : null}
        </Action>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  ratings: { alignItems: 'center', flexDirection: 'row', gap: 2 },
  count: { color: colors.white, fontFamily: fonts.gilroy.bold, fontSize: 11, lineHeight: 14 },
});
