import { StyleSheet, View } from 'react-native';
import { FailureState } from '@/components/common/FailureState';
import { Text } from '@/components/common/Text';
import { CardSkeletons } from '@/components/Learning/CardSkeletons';
import { type Section, useSections } from '@/components/Learning/useSections';
import { GUTTER } from '@/components/layout/measures';
import { Filters } from '@/components/molecules/Filters';
import { LEARNING_CATEGORIES } from '@/constants/enums';
import { useCatalogue } from '@/database/useRows';
import { useTexts } from '@/localization/useTexts';
import { useOnFocus } from '@/navigation/useOnFocus';
import type { Profile } from '@/records/profile';
import { list } from '@/records/values';
import { fanalytics } from '@/services/analytics';
import { actions } from '@/state/domains';
import { useRequest } from '@/state/useRequest';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { SectionTitle } from '../cards/SectionTitle';
import { openFromProfile } from './openFromProfile';
import { ProfileLessonCard } from './ProfileLessonCard';

const { PRODUCTS, BRANDS } = LEARNING_CATEGORIES;

/** Names of the sections in usage reports. */
const REPORTS = { products: 'category', skills: 'skills', brands: 'brand' } as const;

type ProfileLessonsProps = Pick<Profile, 'medals'> & {
  section: Section;
  setSection: (section: Section) => void;
};

/** How far the member has come in each category and brand of the catalogue. */
export function ProfileLessons({ medals, section, setSection }: ProfileLessonsProps) {
  const { t } = useTexts();
  const brand = useBrand();
  const { tabs, keyOf, sectionOf } = useSections();
  // Under parent categories, lessons are listed without collections.
  const isPlain = brand((s) => s.general.categories_parent_switch, false);
  const name = section === PRODUCTS && !isPlain ? 'categories_products' : section;
  const { catalogue, isLoading } = useCatalogue(name);
  const entries = catalogue && list(catalogue[name]);
  const shown = list(entries).filter((entry) => entry.lessons_quizz_available > 0);
  const request = useRequest(actions.products.getCategories);
  const isMissing = !isLoading && !catalogue;
  useOnFocus(() => {
    if (isMissing) void request.send();
  }, isMissing);

  function choose(key: string) {
    const chosen = sectionOf(key);
    setSection(chosen);
    fanalytics.logEvent('profil_event', { screen: 'profil_view', id_section: REPORTS[chosen] });
  }

  return (
    <View>
      <SectionTitle>{t('profile_label_lessons')}</SectionTitle>
      <Filters
        categories={tabs}
        category={keyOf(section)}
        setCategory={choose}
        source="learning_categories_lessons_"
        colors={{
          active: brand((s) => s.profile.color.section, colors.challenge),
          inactive: colors.grey,
        }}
        contentContainerStyle={styles.tabs}
      />
      {entries?.length === 0 && <Text style={styles.empty}>{t('profile_lessons_empty')}</Text>}
      {!entries && !request.fault && (isLoading || request.isWaiting) && (
        <CardSkeletons count={4} />
      )}
      {isMissing && request.fault && (
        <FailureState
          fault={request.fault}
          onRetry={() => request.send()}
          isTrying={request.isWaiting}
        />
      )}
      <View style={styles.cards}>
        {shown.map((entry) => {
          const sums = section === BRANDS ? medals.brands : medals.categories_stores;
          const id = section === BRANDS ? entry.idbrand : entry.idcategory;
          return (
            <ProfileLessonCard
              key={id}
              lesson={entry}
              medals={sums.find((sum) => sum.id === id)?.medals}
              onPress={() => openFromProfile(entry, section, isPlain)}
            />
          );
        })}
        {/* Fills the row, so that a last single card is not wider. */}
        {shown.length % 2 === 1 && <View style={styles.gap} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { paddingHorizontal: GUTTER - 10 },
  empty: { margin: GUTTER },
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: GUTTER, margin: GUTTER, marginBottom: 0 },
  gap: { flexBasis: '40%', flexGrow: 1 },
});
