import { ROUTES } from '@/constants/routes';
import { useParams } from '@/navigation/useParams';
import { Lesson } from './LearningDetails';

/** An earlier form of the lesson's page, which waits for its product. No route leads here. */
export function LearningDetailsBis() {
  const { idlesson, idproduct } = useParams(ROUTES.APP.LEARNING.DETAILS);
  return (
    <Lesson key={`${idproduct} ${idlesson}`} idlesson={idlesson} idproduct={idproduct} isEarlier />
  );
}
