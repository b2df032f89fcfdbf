import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/common/Card';
import { HtmlText } from '@/components/common/HtmlText';
import { Text } from '@/components/common/Text';
import { TilePicture } from '@/components/molecules/TilePicture';
import type { PromotionAssociate } from '@/records/promo';
import { colors, fonts } from '@/theme/theme';

type AssociateCardProps = { associate: PromotionAssociate; onPress: () => unknown };

/** A product that is cheaper when bought with the one on offer. */
export function AssociateCard({ associate, onPress }: AssociateCardProps) {
  const { name, illustration, freeText } = associate;
  return (
    <Card namedByContent waits onPress={onPress} backgroundColor={colors.white} style={styles.card}>
      <TilePicture source={illustration} style={styles.picture} />
      <View style={styles.words}>
        {name ? <Text style={styles.name}>{name}</Text> : null}
        {freeText ? (
          <HtmlText format="markdown" style={styles.text}>
            {freeText}
          </HtmlText>
        ) : null}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', flexDirection: 'row', gap: 14, padding: 12 },
  picture: { height: 80, width: 80 },
  words: { flex: 1, gap: 4 },
  name: { color: colors.black, fontFamily: fonts.gilroy.bold, lineHeight: 20 },
  text: { fontSize: 14, lineHeight: 19 },
});
