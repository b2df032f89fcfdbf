import type { RawCatalogueItem } from '@/records/catalogue';
import { list } from '@/records/values';
import { lessonMarksSelector, offersSelector } from '@/state/products/lessonMarks';
import { useAppSelector } from '@/state/store';
import { LearningLessonCard } from './LearningLessonCard';

/** The fields of a product that lists need. */
export type ListedProduct = Pick<RawCatalogueItem, 'idproduct' | 'name' | 'picture' | 'lessons'> &
  Partial<RawCatalogueItem>;

type ProductCardProps = {
  item: ListedProduct;
  onPress?: (() => void) | undefined;
  isHorizontal?: boolean;
  /** Takes its lesson off the member's list; offered in the place of the medal. */
  onUnpin?: (() => Promise<void>) | undefined;
  /** Shows the member's medal for the lesson. */
  hasMedal?: boolean | undefined;
  /** Shows neither progress nor promotion. */
  isPlain?: boolean | undefined;
};

/** A product, whether its lesson is done, and its promotion. */
export function ProductCard({ item, hasMedal, isPlain, ...props }: ProductCardProps) {
  const [lesson] = list(item.lessons);
  const medal = useAppSelector((state) => lessonMarksSelector(state).medalOf(lesson?.idlesson));
  const promo = useAppSelector((state) => offersSelector(state).get(item.idproduct)?.[0]);
  const { name, brand, picture } = item;
  const product = { ...props, name, brand, picture };
  if (isPlain) return <LearningLessonCard {...product} />;
  return (
    <LearningLessonCard
      {...product}
      medal={hasMedal ? medal : undefined}
      isCompleted={item.isCompleted || medal !== undefined}
      promo={promo?.product_label}
    />
  );
}
