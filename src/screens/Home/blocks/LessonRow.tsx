import { TileRow } from '@/components/molecules/TileRow';
import type { RawFeedLesson } from '@/records/feed';
import { list } from '@/records/values';
import { useLessonMarks } from '@/state/products/lessonMarks';
import { pictureOf } from './blocks';
import { HomeCatCard } from './HomeCatCard';
import { LESSON_TILE } from './lessonTile';

type LessonRowProps = {
  lessons: readonly (RawFeedLesson | null)[] | null | undefined;
  onPress: (lesson: RawFeedLesson) => void;
  /** Removes a lesson from the member's list; only offered for lessons on it. */
  onUnpin?: (idlesson: number) => Promise<void>;
};

/** Lessons side by side, with the medals that the member has won. */
export function LessonRow({ lessons, onPress, onUnpin }: LessonRowProps) {
  const { medalOf, isPinned } = useLessonMarks();
  return (
    <TileRow
      {...LESSON_TILE}
      data={list(lessons)}
      keyOf={(lesson) => lesson.idlesson}
      renderTile={(lesson) => (
        <HomeCatCard
          name={lesson.title}
          brand={lesson.brand}
          picture={pictureOf(lesson)}
          medal={medalOf(lesson.idlesson)}
          onPress={() => onPress(lesson)}
          onUnpin={
            onUnpin && isPinned(lesson.idlesson) ? () => onUnpin(lesson.idlesson) : undefined
          }
        />
      )}
    />
  );
}
