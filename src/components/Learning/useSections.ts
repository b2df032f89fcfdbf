import { LEARNING_CATEGORIES } from '@/constants/enums';
import { selectLaunch } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';

const { PRODUCTS, SKILLS, BRANDS } = LEARNING_CATEGORIES;

export type Section = typeof PRODUCTS | typeof SKILLS | typeof BRANDS;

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
    /** Finds a section by its name in a tab, a link or another screen. */
    sectionOf(name: string | null | undefined): Section {
      if (name === BRANDS && showBrandsCategory) return BRANDS;
      const isSkills = name === SKILLS || name === skills;
      return isSkills && showSkillCategory ? SKILLS : PRODUCTS;
    },
  };
}
