import { StyleSheet, View } from 'react-native';
import { ProductRow } from '@/components/Learning/ProductRow';
import { lessonOf, rowsOf } from '@/components/Learning/rows';
import { GUTTER } from '@/components/layout/measures';
import { ROUTES } from '@/constants/routes';
import { go } from '@/navigation/navigate';
import type { RawCatalogueItem } from '@/records/catalogue';
import { fanalytics, toParam } from '@/services/analytics';

function openProduct(product: RawCatalogueItem) {
  const { idproduct } = product;
  const idlesson = lessonOf(product);
  const screen = 'collection_view';
  const id_product = String(idproduct);
  fanalytics.logEvent('lesson_view', {
    screen,
    id_menu: 'lesson_view',
    id_lesson: toParam(idlesson),
    id_product,
  });
  if (!idlesson) {
    fanalytics.logEvent('product_view', { screen, id_menu: 'product_view', id_product });
  }
  go(ROUTES.APP.LEARNING.DETAILS, { idproduct, idlesson, product });
}

/** A collection's products: those with a lesson two per row, then the others one per row. */
export function CollectionProducts({ products }: { products: readonly RawCatalogueItem[] }) {
  return (
    <View style={styles.rows}>
      {rowsOf(products).map((row) => (
        <ProductRow
          key={row[0]?.idproduct}
          items={row}
          isWide={row.every((product) => lessonOf(product) === undefined)}
          onPress={openProduct}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ rows: { marginHorizontal: -GUTTER, paddingTop: 10 } });
