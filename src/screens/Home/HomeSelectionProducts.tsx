import { StyleSheet } from 'react-native';
import { legible } from '@/components/common/legible';
import { Title } from '@/components/common/Title';
import { CardSkeletons } from '@/components/Learning/CardSkeletons';
import { ProductRow } from '@/components/Learning/ProductRow';
import { pairsOf, ROW_BY_ROW } from '@/components/Learning/rows';
import { AppLayout } from '@/components/layout/AppLayout';
import { ListFooter } from '@/components/layout/ListFooter';
import { column, TITLE_MARGIN } from '@/components/layout/measures';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back, go } from '@/navigation/navigate';
import { useParams } from '@/navigation/useParams';
import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { type SelectedProduct, useSelection } from './useSelection';
import { useUnpin } from './useUnpin';

/** The products that a banner is about, or those of the member's own list. */
export default function HomeSelectionProducts() {
  const { selection } = useParams(ROUTES.APP.HOME.SELECTION_PRODUCTS);
  const { t } = useTexts();
  const color = useBrand()((s) => s.home.title_2, colors.profil);
  const { products, pinnedLessons } = useSelection(selection);
  const isComing = products.status === 'loading' && products.items.length === 0;
  const unpin = useUnpin();

  function open(item: SelectedProduct) {
    const idlesson = selection.pinned ? pinnedLessons(item)[0] : item.lessons[0]?.idlesson;
    go(ROUTES.APP.LEARNING.DETAILS, { ...item, idlesson, product: item });
  }

  const takeOff = (item: SelectedProduct) => unpin(...pinnedLessons(item));

  return (
    <AppLayout
      onClose={() => back()}
      list={{
        data: pairsOf(products.items),
        keyExtractor: (row) => String(row[0]?.idproduct),
        renderItem: ({ item: row }) => (
          <ProductRow
            hasMedals
            items={row}
            onPress={open}
            onUnpin={selection.pinned ? takeOff : undefined}
          />
        ),
        ListFooterComponent: isComing ? (
          <CardSkeletons count={selection.data.idproducts.length} />
        ) : (
          <ListFooter
            pages={products}
            empty={{ picture: pictures.coffee, text: t('home_selection_products_empty') }}
          />
        ),
        contentContainerStyle: styles.list,
        ...ROW_BY_ROW,
      }}
    >
      <Title
        level={1}
        label={selection.title ?? ''}
        color={legible(color, colors.white)}
        style={styles.title}
      />
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  list: column,
  title: { marginBottom: 24, marginHorizontal: TITLE_MARGIN, marginTop: 20, minHeight: 26 },
});
