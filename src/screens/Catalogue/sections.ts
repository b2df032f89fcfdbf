import { LEARNING_CATEGORIES } from '@/constants/enums';
import { useOnFocus } from '@/navigation/useOnFocus';
import { fanalytics } from '@/services/analytics';
import { selectLaunch } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';

const { PRODUCTS, SKILLS, BRANDS } = LEARNING_CATEGORIES;

export type Section = typeof PRODUCTS | typeof SKILLS | typeof BRANDS;

/** What the reports call a section, the tap on one of its cards, and its screen view. */
export const REPORTS = {
  products: { id: 'products', card: 'categorie_view', view: 'categorie_view' },
  skills: { id: 'skills', card: 'skills_view', view: null },
  brands: { id: 'brand', card: 'brand_view', view: 'brand_view' },
} as const;

/** The parts of the catalogue that the company shows. It may have a name of its own for skills. */
export function useSections() {
  const { settings, language_settings } = useAppSelector(selectLaunch);
  const { showSkillCategory = true, showBrandsCategory = true } = settings?.general ?? {};
  const skills = language_settings?.skillCategoryName || SKILLS;
  const tabs = [
    { key: PRODUCTS },
    { key: skills, api: skills !== SKILLS, isHidden: !showSkillCategory },
    { key: BRANDS, isHidden: !showBrandsCategory },
  ];
  return {
    tabs,
    keyOf: (section: Section): string => (section === SKILLS ? skills : section),
    /** By the name that a tab, a link or another screen has for it. */
    sectionOf(name: string | null | undefined): Section {
      if (name === BRANDS && showBrandsCategory) return BRANDS;
      const isSkills = name === SKILLS || name === skills;
      return isSkills && showSkillCategory ? SKILLS : PRODUCTS;
    },
  };
}

export function useSectionReports(section: Section): void {
  useOnFocus(() => {
    const { view, id } = REPORTS[section];
    if (view) fanalytics.logScreenView({ screen_name: view, screen_class: view });
    fanalytics.logEvent('learning_event', { screen: 'learning_view', id_section: id });
  }, section);
}
