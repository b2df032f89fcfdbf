import type { Section } from '@/components/Learning/useSections';
import { useOnFocus } from '@/navigation/useOnFocus';
import { fanalytics } from '@/services/analytics';

/** Names in the analytics: of the section, a tap on its cards, and its screen view. */
export const REPORTS = {
  products: { id: 'products', card: 'categorie_view', view: 'categorie_view' },
  skills: { id: 'skills', card: 'skills_view', view: null },
  brands: { id: 'brand', card: 'brand_view', view: 'brand_view' },
} as const;

export function useSectionReports(section: Section): void {
  useOnFocus(() => {
    const { view, id } = REPORTS[section];
    if (view) fanalytics.logScreenView(view);
    fanalytics.logEvent('learning_event', { screen: 'learning_view', id_section: id });
  }, section);
}
