import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { type Section, useSections } from '@/components/Learning/useSections';
import type { ROUTES } from '@/constants/routes';
import type { CatalogueList } from '@/database/schema';
import { go } from '@/navigation/navigate';
import { CategoryList } from './CategoryList';
import { LearningCategoriesHeader } from './cards/LearningCategoriesHeader';
import { type LessonsRoute, openLessons, reportCard } from './openCategory';
import { useSectionReports } from './sections';

type ParentRoute = (typeof ROUTES.APP.LEARNING)['LEARNINGV3DETAILSPARENT' | 'LEARNINGV2DETAILS'];

interface CatalogueProps {
  /** The catalogue's list for each section. */
  lists: Record<Section, CatalogueList>;
  lessonsRoute: LessonsRoute;
  /** Where the categories of a group are shown. */
  parentRoute?: ParentRoute;
  /** The screen's name in the analytics when a card is tapped. */
  reportedAs: string;
  typeCollection?: boolean;
}

/** The section shown: the member's choice, or the one that a link asked for. */
function useSection() {
  const { sectionOf } = useSections();
  const { params } = useRoute();
  const [opening, setOpening] = useState<object | undefined>();
  const [section, setSection] = useState<Section>('products');
  if (params !== opening) {
    setOpening(params);
    const { cat } = (params ?? {}) as { cat?: string };
    if (cat) setSection(sectionOf(cat));
  }
  return [section, setSection] as const;
}

/** The Learning tab: shows the stored catalogue first, then the server's. */
export function Catalogue({ lists, lessonsRoute, parentRoute, ...props }: CatalogueProps) {
  const { reportedAs, typeCollection } = props;
  const [section, setSection] = useSection();
  useSectionReports(section);

  return (
    <CategoryList
      header={<LearningCategoriesHeader section={section} setSection={setSection} />}
      name={lists[section]}
      typeCollection={typeCollection}
      onPressCategory={(category) => {
        openLessons(lessonsRoute, category, section);
        reportCard(section, reportedAs, category);
      }}
      onPressParent={(item) => {
        if (parentRoute) go(parentRoute, { item, cat: section });
        reportCard(section, reportedAs, item);
      }}
    />
  );
}
