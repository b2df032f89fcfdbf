/*
 * Draws the top of the catalogue and turns taps into navigation, a change of section and analytics
 * events. The section itself lives with the caller: keyOf turns it into the key of the active tab,
 * and sectionOf turns a tapped key back into a section for setSection. The avatar comes from the
 * store, the scan button and the active colour from the brand's settings.
 */
import { StyleSheet, View } from 'react-native';
import { type Section, useSections } from '@/components/Learning/useSections';
import { column, GUTTER } from '@/components/layout/measures';
import { openOwnProfile } from '@/components/Members/openOwnProfile';
import { useManagerLike } from '@/components/Members/useManagerLike';
import { Filters } from '@/components/molecules/Filters';
import { SearchAvatar } from '@/components/molecules/SearchAvatar';
import { ROUTES } from '@/constants/routes';
import { go } from '@/navigation/navigate';
import { fanalytics } from '@/services/analytics';
import { profileSelector } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { REPORTS } from '../sections';

const screen = 'learning_view';

/**
 * Reported twice: as a section with the id 'search', in the same event the tabs use, and as a
 * search event of its own. The chosen section does not change.
 */
function search() {
  go(ROUTES.APP.LEARNING.SEARCHV2);
  fanalytics.logEvent('section_learning_event', { screen, id_section: 'search' });
  fanalytics.logEvent('learning_search_event', { screen });
}

function scan() {
  fanalytics.logEvent('learning_scan_event', { screen });
  go(ROUTES.APP.COMMON.SCANPRODUCT);
}

type LearningCategoriesHeaderProps = { section: Section; setSection: (section: Section) => void };

/** Header of the catalogue: avatar, search, scanner and the tabs of the sections. */
export function LearningCategoriesHeader({ section, setSection }: LearningCategoriesHeaderProps) {
  // Takes a fallback as its second argument: false for the scanner, which keeps the button hidden,
  // and colors.challenge for the active tab.
  const brand = useBrand();
  const { tabs, keyOf, sectionOf } = useSections();
  // Undefined as long as there is no profile, so SearchAvatar has to cope without a source.
  const avatar = useAppSelector((state) => profileSelector(state)?.avatar);

  function choose(key: string) {
    // REPORTS is indexed by section and not by tab key, so the key is translated once for both the
    // setter and the event.
    const chosen = sectionOf(key);
    setSection(chosen);
    fanalytics.logEvent('section_learning_event', { screen, id_section: REPORTS[chosen].id });
  }

  return (
    <View style={styles.header}>
      <SearchAvatar
        source={avatar}
        like={useManagerLike()}
        path={openOwnProfile}
        pressButton={search}
        onScan={scan}
        showScanButton={brand((s) => s.toolbox.available.scan, false)}
      />
      <Filters
        categories={tabs}
        category={keyOf(section)}
        setCategory={choose}
        source="learning_categories_lessons_"
        colors={{
          active: brand((s) => s.learning.color.categories, colors.challenge),
          inactive: colors.grey,
        }}
        bounces
        style={styles.tabs}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // Aligns the labels with the cards.
  tabs: { marginHorizontal: -10 },
  header: { ...column, gap: 14, paddingBottom: 8, paddingHorizontal: GUTTER, paddingTop: 14 },
});
