/*
 * Draws one row of the promotions page, whichever of the three kinds it is: a pair of products, a
 * promotion's title or a group's title with its dates. The kind is read from the property that the
 * row carries, so the component needs no separate tag. Products are drawn by Offer, which opens
 * the promotion page through the function handed down from the page.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Text } from '@/components/common/Text';
import { LearningLessonCard } from '@/components/Learning/LearningLessonCard';
import { column, GUTTER } from '@/components/layout/measures';
import { useTexts } from '@/localization/useTexts';
import { toPromotion } from '@/navigation/open/others';
import type { Open } from '@/navigation/open/useOpen';
import { isOver, type PromotionProduct } from '@/records/promo';
import { colors, fonts } from '@/theme/theme';
import { useToolColor } from '../ToolHeader';
import type { PromoRow } from './promoRows';

/** Formats 2026-03-31 as 31/03/26. */
const dayText = (date: string | null) => date?.slice(2, 10).split('-').reverse().join('/');

type PromoLineProps = { row: PromoRow; open: Open };

export function PromoLine({ row, open }: PromoLineProps) {
  const { t } = useTexts();
  const color = useToolColor();
  // A row holds one or two products. A single one gets an empty cell beside it, because both cells
  // have flex 1 and the card would otherwise stretch over the whole row.
  if ('products' in row) {
    return (
      <View style={[styles.line, styles.products]}>
        {row.products.map((product) => (
          <Offer key={product.idPromo} product={product} open={open} />
        ))}
        {row.products.length === 1 && <View style={styles.cell} />}
      </View>
    );
  }
  // Past this test only a group is left, which is what lets the code below read row.group. A
  // fourth kind of row would need its own branch before that.
  if ('promotion' in row) {
    return (
      <Text role="heading" aria-level={2} style={[styles.line, styles.promotion, { color }]}>
        {row.promotion.title}
      </Text>
    );
  }
  // The period hangs on the end date: without one, no dates appear even if a start is known. With
  // an end but no start, dayText gives undefined, the filter drops it and just "31/03/26" is left.
  // With both, the text reads "01/03/26 - 31/03/26".
  const { title, startAt, endAt } = row.group;
  return (
    <View style={[styles.line, styles.group]}>
      <Text role="heading" aria-level={3} style={[styles.title, { color }]}>
        {title}
      </Text>
      {endAt && (
        <View style={styles.period}>
          <Icon name="calendar" size={14} color={colors.profil} />
          <Text style={styles.days}>
            {[startAt, endAt].map(dayText).filter(Boolean).join(' - ')}
          </Text>
        </View>
      )}
      {isOver(endAt) && <Text style={styles.over}>{t('common_gone')}</Text>}
    </View>
  );
}

/**
 * The card gets a period only when both dates are known, unlike the group's title, which makes do
 * with an end. Opening needs two ids: the product's own and that of its promotion entry, which
 * also serves as the key in the row.
 */
function Offer({ product, open }: { product: PromotionProduct; open: Open }) {
  const { id, idPromo, title, brand, illustration, startAt, endAt } = product;
  return (
    <View style={styles.cell}>
      <LearningLessonCard
        name={title}
        brand={brand}
        picture={illustration}
        period={startAt && endAt ? { startAt, endAt } : undefined}
        onPress={() => open(toPromotion, { idproduct: id, idPromo })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { ...column, paddingHorizontal: GUTTER },
  products: { flexDirection: 'row', gap: 20, marginBottom: 24 },
  cell: { flex: 1 },
  promotion: {
    fontFamily: fonts.gilroy.bold,
    fontSize: 25,
    lineHeight: 30,
    marginTop: 16,
    paddingVertical: 8,
  },
  group: { gap: 4, marginBottom: 14 },
  title: { fontFamily: fonts.gilroy.bold, fontSize: 18, lineHeight: 23 },
  period: { alignItems: 'center', flexDirection: 'row', gap: 6 },
  days: { fontSize: 12 },
  over: { fontFamily: fonts.gilroy.bold, fontSize: 12 },
});
