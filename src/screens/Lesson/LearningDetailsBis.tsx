import { ROUTES } from '@/constants/routes';
import { useParams } from '@/navigation/useParams';
import { Lesson } from './LearningDetails';

/**
 * An earlier version of the lesson page, which shows nothing of the tapped card. No route opens it.
 */
export function LearningDetailsBis() {
  const { idlesson, idproduct } = useParams(ROUTES.APP.LEARNING.DETAILS);
  return (
    <Lesson key={`${idproduct} ${idlesson}`} idlesson={idlesson} idproduct={idproduct} isEarlier />
  );
}
