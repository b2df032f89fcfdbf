/*
 * Turns the route's parameters into a comparison by sections. `selectedProducts` gives the order,
 * names and pictures, while `compared` gives the product pages from which the technical sheets are
 * generated. `compare` merges the two sheets, its sections become the tabs, and `active` picks the
 * one in the table. Nothing is fetched here, so both parameters have to be complete when the page
 * opens.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChipTabs } from '@/components/common/ChipTabs';
import { EmptyState } from '@/components/common/EmptyState';
import { AppLayout } from '@/components/layout/AppLayout';
import { FrameControls } from '@/components/layout/FrameControls';
import { column, GUTTER } from '@/components/layout/measures';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import { useParams } from '@/navigation/useParams';
import { productDetailGenerator } from '@/records/productPage';
import { fanalytics } from '@/services/analytics';
import { useMount } from '@/utils/useMount';
import { ComparatorTitle } from './ComparatorTitle';
import { ComparedHeader } from './ComparedHeader';
import { ComparedTable } from './ComparedTable';
import { compare } from './table';

const view = 'comparator_product_view';

/** Two products side by side, a tab for each part of their technical sheet. */
export default function ToolboxComparatorDetails() {
  const { selectedProducts, compared } = useParams(ROUTES.APP.TOOLBOX.COMPARATOR_DETAILS);
  const { t } = useTexts();
  // An index into `sections`, which are computed again on each render. It stays right as long as
  // the parameters do not change.
  const [active, setActive] = useState(0);
  // Logged once when the page opens, not at each change of tab.
  useMount(() => fanalytics.logScreenView(view));

  // Pages are matched by id, because the columns follow the order of choice and not that of the
  // answer. If products 1 and 2 were chosen and only 1 was returned, `two` is undefined: product 1
  // then decides which features are listed, and the second column shows dashes.
  const [one, two] = selectedProducts.map((selected) => {
    const page = compared.find(({ idproduct }) => idproduct === selected.idproduct);
    return page && productDetailGenerator(page);
  });
  const sections = compare(one, two);
  // Undefined if there are no sections; the tabs are then left out and a text takes the place of
  // the table.
  const section = sections[active];

  return (
    <AppLayout
      header={
        <View>
          <ComparatorTitle />
          <View style={styles.head}>
            <ComparedHeader products={selectedProducts} />
            {sections.length > 0 && (
              <ChipTabs
                tabs={sections}
                active={active}
                onChange={setActive}
                contentContainerStyle={styles.tabs}
              />
            )}
          </View>
          <FrameControls onClose={() => back()} />
        </View>
      }
      listKey={String(active)}
    >
      <View style={styles.page}>
        {section ? (
          <ComparedTable
            label={section.title}
            features={section.features}
            names={selectedProducts.map(({ name = '' }) => name)}
          />
        ) : (
          <EmptyState text={t('toolbox_comparator_no_match')} />
        )}
      </View>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  head: column,
  page: { ...column, paddingBottom: 20 },
  tabs: { paddingHorizontal: GUTTER },
});
