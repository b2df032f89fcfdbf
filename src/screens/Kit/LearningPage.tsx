import { StyleSheet, View } from 'react-native';
import { LearningLessonCard } from '@/components/Learning/LearningLessonCard';
import { LearningResultCard } from '@/components/Learning/LearningResultCard';
import { LearningFixedButtons } from '@/screens/Lesson/parts/LearningFixedButtons';
import { pictures } from '@/theme/pictures';
import { Specimen } from './Specimen';
import type { Samples } from './samples';

const nothing = () => {};

const pause = () => new Promise<void>((done) => setTimeout(done, 1000));

export function LearningPage({ title, name, sentence }: Samples) {
  const lesson = { name: title, brand: name, onPress: nothing };
  return (
    <>
      <Specimen name="LearningLessonCard: to do, done, on offer, rated, on the list">
        <View style={styles.row}>
          <LearningLessonCard {...lesson} picture={pictures.coffee} />
          <LearningLessonCard
            {...lesson}
            picture={pictures.coffee}
            medal="GOLD"
            isCompleted
            promo={title}
          />
        </View>
        <LearningLessonCard {...lesson} picture={null} isHorizontal promo="" rating={4} />
        <LearningLessonCard
          {...lesson}
          picture={pictures.coffee}
          isHorizontal
          period={{ startAt: '2027-03-01', endAt: '2027-03-31' }}
          onUnpin={pause}
        />
      </Specimen>
      <Specimen name="LearningFixedButtons: beside a video, before and after it was seen">
        <LearningFixedButtons onVideo={nothing} onQuiz={nothing} />
        <LearningFixedButtons onVideo={nothing} onQuiz={nothing} isVideoSeen />
      </Specimen>
      <Specimen name="LearningResultCard">
        <LearningResultCard result={{ title, desc: sentence }} />
      </Specimen>
    </>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 20, paddingTop: 10 } });
