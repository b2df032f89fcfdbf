import { StyleSheet, View } from 'react-native';
import { LearningLessonCard } from '@/components/Learning/LearningLessonCard';
import { LearningResultCard } from '@/components/Learning/LearningResultCard';
import { pictures } from '@/theme/pictures';
import { Specimen } from './Specimen';
import type { Samples } from './samples';

const nothing = () => {};

export function LearningPage({ title, name, sentence }: Samples) {
  const lesson = { name: title, brand: name, onPress: nothing };
  return (
    <>
      <Specimen name="LearningLessonCard: the next one, one that is done, on offer, rated">
        <View style={styles.row}>
          <LearningLessonCard {...lesson} picture={pictures.coffee} isNext />
          <LearningLessonCard
            {...lesson}
            picture={pictures.coffee}
            medal="GOLD"
            isCompleted
            promo={title}
          />
        </View>
        <LearningLessonCard {...lesson} picture={null} isHorizontal promo="" rating={4} />
      </Specimen>
      <Specimen name="LearningResultCard">
        <LearningResultCard result={{ title, desc: sentence }} />
      </Specimen>
    </>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 20, paddingTop: 10 } });
