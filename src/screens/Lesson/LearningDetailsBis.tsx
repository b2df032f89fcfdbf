import { ROUTES } from '@/constants/routes';
import { useParams } from '@/navigation/useParams';
import { Lesson } from './LearningDetails';

/** An earlier form of the lesson's page. No route leads here. */
export function LearningDetailsBis() {
  return <Lesson {...useParams(ROUTES.APP.LEARNING.DETAILS)} hasSocialHead />;
}
