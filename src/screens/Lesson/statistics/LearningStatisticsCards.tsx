import { StyleSheet, View } from 'react-native';
import { shades } from '@/components/common/shades';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { column } from '@/components/layout/measures';
import { fonts } from '@/theme/theme';

export interface FigureCard {
  title: string;
  value: string;
  backgroundColor: string;
  color: string;
  /** Whether the value is a score out of 10. */
  isScore?: boolean;
}

/** Cards with the statistics other than medals, two per row. */
export function LearningStatisticsCards({ cards }: { cards: readonly FigureCard[] }) {
  return (
    <View style={styles.cards}>
      {cards.map(({ title, value, backgroundColor, color, isScore }) => (
        <View key={title} style={[styles.card, { backgroundColor }]}>
          <View style={styles.disc}>
            <Title
              level={0}
              adjustsFontSizeToFit
              fontSize={value.length > 5 ? 20 : 30}
              color={color}
              label={isScore ? `${value}/10` : value}
            />
          </View>
          <Text style={[styles.title, { color }]}>{title}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  cards: {
    ...column,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 14,
  },
  card: {
    alignItems: 'center',
    borderRadius: 15,
    flexBasis: '40%',
    flexGrow: 1,
    gap: 12,
    minHeight: 200,
    paddingHorizontal: 10,
    paddingVertical: 18,
  },
  disc: {
    alignItems: 'center',
    backgroundColor: shades.milk,
    borderRadius: 55,
    height: 110,
    justifyContent: 'center',
    paddingHorizontal: 6,
    width: 110,
  },
  title: { fontFamily: fonts.gilroy.bold, textAlign: 'center' },
});
