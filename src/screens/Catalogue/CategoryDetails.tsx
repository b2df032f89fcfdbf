import { StyleSheet, View } from 'react-native';
import { FeatherButton } from '@/components/common/FeatherButton';
import { shades } from '@/components/common/shades';
import { GUTTER, WIDEST } from '@/components/layout/measures';
import { LEARNING_CATEGORIES } from '@/constants/enums';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import type { ParamsOf } from '@/navigation/params';
import type { RawCatalogue, RawCatalogueCategory } from '@/records/catalogue';
import type { RawParentCategory } from '@/records/category';
import { list } from '@/records/values';
import { colors } from '@/theme/theme';
import { CategoryList } from './CategoryList';
import { NamedPicture } from './cards/NamedPicture';
import { type LessonsRoute, openLessons, reportCard } from './openCategory';
import { type Section, useSectionReports, useSections } from './sections';

type CategoryDetailsProps = ParamsOf<'learning_categoriesV3details_view_parent'> & {
  /** Where the catalogue holds the categories of each section. */
  lists: Record<Section, 'products' | 'skills' | 'brands' | 'categories_products'>;
  lessonsRoute: LessonsRoute;
};

function Banner({ item }: { item: RawParentCategory }) {
  const { t } = useTexts();
  return (
    <View style={styles.head}>
      <View style={styles.banner}>
        <NamedPicture isTitle {...item} />
        <FeatherButton
          label={t('common_back')}
          iconName="chevron-left"
          size={44}
          iconSize={30}
          color={colors.white}
          backgroundColor={shades.veil}
          onPress={() => back()}
          style={styles.back}
        />
      </View>
    </View>
  );
}

function childrenOf(
  catalogue: RawCatalogue,
  name: CategoryDetailsProps['lists'][Section],
  item: RawParentCategory | undefined,
): RawCatalogueCategory[] {
  const entries = list(catalogue[name]);
  if (name === LEARNING_CATEGORIES.BRANDS) return entries;
  const ids = new Set(item?.categories);
  return entries.filter(({ idcategory_store }) => ids.has(idcategory_store));
}

/** The categories of a group. */
export function CategoryDetails({ item, cat, lists, lessonsRoute }: CategoryDetailsProps) {
  const section = useSections().sectionOf(cat);
  useSectionReports(section);

  return (
    <CategoryList
      header={item && <Banner item={item} />}
      name={section}
      pick={(catalogue) => childrenOf(catalogue, lists[section], item)}
      onPressCategory={(category) => {
        openLessons(lessonsRoute, category, section);
        reportCard(section, 'learning_view', category);
      }}
    />
  );
}

const styles = StyleSheet.create({
  head: { alignSelf: 'center', maxWidth: WIDEST, padding: GUTTER, width: '100%' },
  banner: { borderRadius: 15, height: 140, overflow: 'hidden' },
  back: { left: 8, position: 'absolute', top: 8 },
});
