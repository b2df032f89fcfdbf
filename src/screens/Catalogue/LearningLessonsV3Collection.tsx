import { ROUTES } from '@/constants/routes';
import { useParams } from '@/navigation/useParams';
import { LessonList } from './LessonList';

export default function LearningLessonsV3Collection() {
  return <LessonList {...useParams(ROUTES.APP.LEARNING.LESSONSV3COLLECTION)} />;
}
