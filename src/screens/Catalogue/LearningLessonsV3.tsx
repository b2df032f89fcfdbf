import { ROUTES } from '@/constants/routes';
import { useParams } from '@/navigation/useParams';
import { LessonList } from './LessonList';

export default function LearningLessonsV3() {
  return <LessonList {...useParams(ROUTES.APP.LEARNING.LESSONSV3)} reportedAs="home_view" />;
}
