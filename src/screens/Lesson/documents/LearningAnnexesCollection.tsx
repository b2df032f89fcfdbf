import { ROUTES } from '@/constants/routes';
import { useParams } from '@/navigation/useParams';
import { documentGroups } from '@/records/productPage';
import { Documents } from './Documents';

/** The documents of a collection, whose files can be handed on. */
export default function LearningAnnexesCollection() {
  const { dataCollection } = useParams(ROUTES.APP.LEARNING.ANNEXESCOLLECTION);
  const { title, others } = dataCollection;
  return <Documents subject={title} groups={documentGroups(others)} canShare />;
}
