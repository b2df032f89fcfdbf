import { ROUTES } from '@/constants/routes';
import { useParams } from '@/navigation/useParams';
import { LessonList } from './LessonList';

export default function LearningLessons() {
  return <LessonList {...useParams(ROUTES.APP.LEARNING.LESSONS)} />;
}
