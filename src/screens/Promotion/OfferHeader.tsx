import { StyleSheet, View } from 'react-native';
import { useBackground } from '@/components/common/background';
import { Icon } from '@/components/common/Icon';
import { legible } from '@/components/common/legible';
import { Text } from '@/components/common/Text';
import { useDates } from '@/localization/useDates';
import { useTexts } from '@/localization/useTexts';
import { isOver, type PromotionProduct } from '@/records/promo';
import { colors, fonts } from '@/theme/theme';

type OfferNameProps = Pick<PromotionProduct, 'title' | 'brand'>;

export function OfferName({ title, brand }: OfferNameProps) {
  const color = legible(colors.white, useBackground(), 4.5);
  return (
    <View style={styles.name}>
      <Text role="heading" aria-level={1} style={[styles.title, { color }]}>
        {title}
      </Text>
      {brand ? <Text style={[styles.brand, { color }]}>{brand}</Text> : null}
    </View>
  );
}

/** Name and period of an offer, and whether it has ended. */
export function OfferHeader({ offer }: { offer: PromotionProduct }) {
  const { t } = useTexts();
  const dateText = useDates();
  const { title, brand, startAt, endAt } = offer;
  const date_start = dateText(startAt, 'longDate');
  const date_end = dateText(endAt, 'longDate');
  return (
    <View style={styles.head}>
      <OfferName title={title} brand={brand} />
      {date_start && date_end ? (
        <View style={styles.period}>
          <Icon name="calendar" size={16} color={colors.profil} />
          <Text oneLine style={styles.dates}>
            {t('learning_promotion_period', { date_start, date_end })}
          </Text>
        </View>
      ) : null}
      {isOver(endAt) && <Text style={styles.over}>{t('common_gone')}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 12 },
  name: { flexShrink: 1, maxWidth: '100%' },
  title: { fontFamily: fonts.gilroy.bold, fontSize: 25, lineHeight: 30, textAlign: 'center' },
  brand: { textAlign: 'center' },
  period: {
    maxWidth: '100%',
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: 18,
    flexDirection: 'row',
    gap: 8,
    paddingHorizontal: 14,
    paddingVertical: 8,
  },
  dates: { flexShrink: 1, fontFamily: fonts.gilroy.bold, fontSize: 14, lineHeight: 18 },
  over: {
    backgroundColor: colors.profil,
    borderRadius: 10,
    color: colors.white,
    fontFamily: fonts.gilroy.bold,
    fontSize: 14,
    overflow: 'hidden',
    paddingHorizontal: 12,
    paddingVertical: 8,
    textAlign: 'center',
  },
});
