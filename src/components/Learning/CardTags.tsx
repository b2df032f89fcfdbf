import { StyleSheet, View } from 'react-native';
import { Tag } from '@/components/common/Tag';
import { useTexts } from '@/localization/useTexts';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

type CardTagsProps = {
  isCompleted?: boolean | undefined;
  promo?: string | undefined;
  /** Narrow cards get wider tags with smaller text. */
  isNarrow?: boolean;
};

/** Tags on the upper edge of a card: lesson completed, promotion. */
export function CardTags({ isCompleted, promo, isNarrow = false }: CardTagsProps) {
  const { t } = useTexts();
  const brand = useBrand();
  if (!isCompleted && promo === undefined) return null;
  const look = {
    backgroundColor: brand((s) => s.general.promotions.backgroundColor, colors.challenge),
    color: colors.white,
    fontSize: isNarrow ? 10 : 11,
    wraps: true,
    tagStyle: [styles.tag, { borderColor: brand((s) => s.general.promotions.border, colors.defi) }],
  };
  return (
    <View style={[styles.tags, isNarrow && styles.widest]}>
      {isCompleted && <Tag {...look} label={t('learning.cards.products_completed')} />}
      {promo !== undefined && <Tag {...look} label={promo || t('learning_header_promotion')} />}
    </View>
  );
}

const styles = StyleSheet.create({
  tags: {
    alignItems: 'flex-start',
    gap: 4,
    left: 10,
    pointerEvents: 'none',
    position: 'absolute',
    right: 44,
    top: -10,
  },
  // As wide as the space between the card's edge and the medal.
  widest: { left: -6, right: 34 },
  tag: { borderWidth: 2, minHeight: 26, paddingHorizontal: 8 },
});
