import { StyleSheet } from 'react-native';
import { Card } from '@/components/common/Card';
import type { RawParentCategory } from '@/records/category';
import { CardProgress } from './CardProgress';
import { percentDone } from './figures';
import { NamedPicture } from './NamedPicture';

type LearningCategoriesCardProps = {
  item: RawParentCategory;
  onPress: () => void;
};

/** A group of categories, and how much of it is done. */
export function LearningCategoriesCard({ item, onPress }: LearningCategoriesCardProps) {
  const { name, logo, color, lessons_complete, lessons_available } = item;
  return (
    <Card namedByContent onPress={onPress} style={styles.card}>
      <NamedPicture name={name} logo={logo} color={color} style={styles.picture} />
      <CardProgress percent={percentDone(lessons_complete, lessons_available)} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  // Leaves room at the bottom for the progress bubble.
  picture: { minHeight: 160, paddingVertical: 42 },
});
