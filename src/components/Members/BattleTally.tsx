import { StyleSheet, View } from 'react-native';
import { IconText } from '@/components/common/IconText';
import { Text } from '@/components/common/Text';
import { useTexts } from '@/localization/useTexts';
import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';

type BattleTallyProps = {
  /** How many battles there were. */
  text: string;
  win: string | number;
  lost: string | number;
  /** Leaves out counts of 0. */
  hidesNone?: boolean;
};

export function BattleTally({ text, win, lost, hidesNone = false }: BattleTallyProps) {
  const { t } = useTexts();
  const counts = [
    { name: 'crown', count: win, label: t('battle_home_categories_won') } as const,
    { name: 'flag', count: lost, label: t('battle_home_categories_lost') } as const,
  ].filter(({ count }) => count !== 0 || !hidesNone);
  return (
    <View style={styles.row}>
      <Text style={styles.text}>{counts.length > 0 ? `${text} :` : text}</Text>
      {counts.map(({ name, count, label }) => (
        <IconText
          key={name}
          source={pictures.battles[name]}
          pictureLabel={label}
          size={38}
          fontsize={14}
          color={colors.grey}
          label={count}
          iconStart
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 10,
    justifyContent: 'center',
    marginTop: 4,
  },
  text: { color: colors.grey, fontSize: 15 },
});
