import { ROUTES } from '@/constants/routes';
import { useParams } from '@/navigation/useParams';
import { useProduct } from '@/state/products/useProduct';
import { Documents } from './Documents';

/** The documents of a product. */
export default function LearningAnnexes() {
  const { idproduct } = useParams(ROUTES.APP.LEARNING.ANNEXES);
  const product = useProduct(idproduct);
  if (!product) return null;
  const subject = [product.name, product.brand.name].filter(Boolean).join(' - ');
  return <Documents subject={subject} groups={product.documents} />;
}
