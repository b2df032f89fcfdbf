import { ROUTES } from '@/constants/routes';
import { useParams } from '@/navigation/useParams';
import { othersGenerator } from '@/records/others';
import { Documents } from './Documents';

/** The documents of a collection, whose files can be shared. */
export default function LearningAnnexesCollection() {
  const { dataCollection } = useParams(ROUTES.APP.LEARNING.ANNEXESCOLLECTION);
  const { title, others } = dataCollection;
  return <Documents subject={title} groups={othersGenerator(others)} canShare />;
}
