import { ScrollView, StyleSheet, View } from 'react-native';
import { ButtonTag } from '@/components/common/ButtonTag';
import { Input } from '@/components/common/Input';
import { legible } from '@/components/common/legible';
import { Outcome } from '@/components/common/Outcome';
import { TwoColorsTitle } from '@/components/common/TwoColorsTitle';
import { useIsInFront } from '@/components/common/useIsInFront';
import { GUTTER } from '@/components/layout/measures';
import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import { useBackPress } from '@/platform/useBackPress';
import { list } from '@/records/values';
import { selectLaunch } from '@/state/auth/selectors';
import type { ReviewDraft } from '@/state/form/form';
import { useAppSelector } from '@/state/store';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { getFirstWord } from '@/utils/text';
import { toggled } from '@/utils/toggled';

type CommentStepProps = {
  draft: ReviewDraft;
  onChange: (part: Partial<ReviewDraft>) => void;
  /** Why the review could not be published. */
  fault: TextKey | undefined;
  onBack: () => void;
};

/** The second step: the company's labels, and a comment. */
export function CommentStep({ draft, onChange, fault, onBack }: CommentStepProps) {
  useBackPress(useIsInFront() ? onBack : undefined);
  const { t } = useTexts();
  const brand = useBrand();
  const labels = list(useAppSelector((state) => selectLaunch(state).labels));
  const { firstWord, end } = getFirstWord(t('learning_evaluations_title_confirm'));
  const first = brand((s) => s.learning.comment.titlePart1, colors.profil);
  const second = brand((s) => s.learning.comment.titlePart2, colors.profil);

  return (
    <View>
      <TwoColorsTitle
        level={2}
        firstConfig={{ text: firstWord, style: { color: legible(first, colors.white) } }}
        secondConfig={{ text: end, style: { color: legible(second, colors.white) } }}
        style={styles.title}
      />
      {labels.length > 0 && brand((s) => s.labelsIsAvailable, false) && (
        <ScrollView
          horizontal
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          style={styles.strip}
          contentContainerStyle={styles.labels}
        >
          {labels.map(({ id, name }) => (
            <ButtonTag
              key={id}
              label={name}
              useExternalStatus
              externalStatus={draft.labels.includes(id)}
              onPress={() => onChange({ labels: toggled(draft.labels, id) })}
              activeColor={CHOSEN}
              inactiveColor={NOT_CHOSEN}
            />
          ))}
        </ScrollView>
      )}
      <Outcome keepsRoom text={fault && t(fault)} isGood={false} style={styles.fault} />
      <Input
        isTextarea
        color={colors.profil}
        backgroundColor={colors.tags}
        placeholderTextColor={colors.grey}
        placeholder={t('learning_evaluations_comment_placeholder')}
        value={draft.comment ?? ''}
        onChangeText={(comment) => onChange({ comment })}
      />
    </View>
  );
}

const CHOSEN = { backgroundColor: colors.white, color: colors.black, withShadow: true };
const NOT_CHOSEN = { backgroundColor: colors.tags, color: colors.grey };

const styles = StyleSheet.create({
  title: { marginBottom: 16, textAlign: 'center' },
  strip: { flexGrow: 0, marginHorizontal: -GUTTER },
  // The padding leaves room for the labels' shadows.
  labels: { gap: 10, paddingBottom: 12, paddingHorizontal: GUTTER },
  // Room for two lines, which some languages need.
  fault: { justifyContent: 'center', minHeight: 62, paddingBottom: 8 },
});
