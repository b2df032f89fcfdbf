import { StyleSheet, View } from 'react-native';
import { useBackground } from '@/components/common/background';
import { Image } from '@/components/common/Image';
import { Title } from '@/components/common/Title';
import { useTextColor } from '@/components/common/useTextColor';
import { useTexts } from '@/localization/useTexts';
import type { BattleCounts } from '@/records/battleCounts';
import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';

type BattleReviewProps = {
  name: string;
  /** Some languages word the title differently for shops. */
  isShop: boolean;
  versus: BattleCounts['versus'];
};

/** How the battles between the member and an opponent have gone so far. */
export function BattleReview({ name, isShop, versus }: BattleReviewProps) {
  const { t } = useTexts();
  const color = useTextColor()((s) => s.battle.color.texte, colors.black, useBackground());
  return (
    <View style={styles.review}>
      <Title
        fontSize={16}
        color={color}
        label={t(isShop ? 'battle_review_plural' : 'battle_review', { name })}
      />
      <View style={styles.row}>
        {/* `versus` is the opponent's record: their defeats are the member's wins. */}
        <Count
          count={versus.lost}
          picture={pictures.battles.crown}
          label={t('battle_home_categories_won')}
        />
        <Count
          count={versus.win}
          picture={pictures.battles.flag}
          label={t('battle_home_categories_lost')}
        />
      </View>
    </View>
  );
}

type CountProps = { count: number | undefined; picture: number; label: string };

function Count({ count, picture, label }: CountProps) {
  return (
    <View style={styles.disc}>
      <Title level={0} color={colors.grey} label={String(count || '-')} />
      <Image source={picture} label={label} contentFit="contain" style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  review: { gap: 20, marginTop: 20 },
  row: { flexDirection: 'row', gap: 20, justifyContent: 'center' },
  disc: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: 40,
    flexDirection: 'row',
    gap: 6,
    height: 80,
    justifyContent: 'center',
    minWidth: 80,
    paddingHorizontal: 12,
  },
  picture: { height: 30, width: 30 },
});
