/*
 * Shows a collection as a card that is pressed as a whole: a picture on top, then the title and,
 * if its lesson names one, the brand. Where a press leads is left to the caller through onPress.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/common/Card';
import { Text } from '@/components/common/Text';
import { TilePicture } from '@/components/molecules/TilePicture';
import type { RawCollection } from '@/records/catalogue';
import { colors, fonts } from '@/theme/theme';

type LearningCollectionCardProps = {
  item: RawCollection;
  onPress: () => void;
};

/** Several products under one lesson. */
export function LearningCollectionCard({ item, onPress }: LearningCollectionCardProps) {
  // The lesson may be missing, and an empty brand is left out as well. The choice below ends in
  // null because React Native accepts a bare string only inside Text.
  const { title, picture, lesson } = item;
  return (
    <Card namedByContent onPress={onPress} backgroundColor={colors.white} style={styles.card}>
      <TilePicture source={picture} style={styles.picture} />
      <View style={styles.words}>
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        {lesson?.brand ? (
          <Text numberOfLines={1} style={styles.brand}>
            {lesson.brand}
          </Text>
        ) : null}
      </View>
    </Card>
  );
}

/**
 * The card fills the height it is given and the picture takes what the words leave, so a second
 * title line makes the picture smaller, not the card taller.
 */
const styles = StyleSheet.create({
  card: { height: '100%' },
  picture: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0, flex: 1 },
  words: { paddingHorizontal: 14, paddingVertical: 10 },
  title: { color: colors.black, fontFamily: fonts.gilroy.bold, lineHeight: 20 },
  brand: { color: colors.grey, fontFamily: fonts.gilroy.light, fontSize: 14, lineHeight: 18 },
});
