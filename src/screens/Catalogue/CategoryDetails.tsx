import { StyleSheet, View } from 'react-native';
import { FeatherButton } from '@/components/common/FeatherButton';
import { shades } from '@/components/common/shades';
import { type Section, useSections } from '@/components/Learning/useSections';
import { column, GUTTER } from '@/components/layout/measures';
import { LEARNING_CATEGORIES } from '@/constants/enums';
import type { CatalogueList } from '@/database/schema';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import type { ParamsOf } from '@/navigation/params';
import type { RawParentCategory } from '@/records/category';
import { list } from '@/records/values';
import { colors } from '@/theme/theme';
import { CategoryList } from './CategoryList';
import { NamedPicture } from './cards/NamedPicture';
import { type LessonsRoute, openLessons, reportCard } from './openCategory';
import { useSectionReports } from './sections';

type CategoryDetailsProps = ParamsOf<'learning_categoriesV3details_view_parent'> & {
  /** The catalogue's list for each section. */
  lists: Record<Section, CatalogueList>;
  lessonsRoute: LessonsRoute;
};

function Banner({ item }: { item: RawParentCategory }) {
  const { t } = useTexts();
  return (
    <View style={styles.head}>
      <View style={styles.banner}>
        <NamedPicture isTitle {...item} style={styles.picture} />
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

/** The categories of a group. */
export function CategoryDetails({ item, cat, lists, lessonsRoute }: CategoryDetailsProps) {
  const section = useSections().sectionOf(cat);
  useSectionReports(section);
  // Some servers send the ids as strings.
  const ids = new Set(list(item?.categories).map(Number));
  const isBrands = section === LEARNING_CATEGORIES.BRANDS;

  return (
    <CategoryList
      header={item && <Banner item={item} />}
      name={lists[section]}
      isShown={({ idcategory_store }) => isBrands || ids.has(idcategory_store)}
      onPressCategory={(category) => {
        openLessons(lessonsRoute, category, section);
        reportCard(section, 'learning_view', category);
      }}
    />
  );
}

const styles = StyleSheet.create({
  head: { ...column, padding: GUTTER },
  banner: { borderRadius: 15, overflow: 'hidden' },
  picture: { minHeight: 140 },
  back: { left: 8, position: 'absolute', top: 8 },
});
