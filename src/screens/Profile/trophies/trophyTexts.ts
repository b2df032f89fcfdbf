import type { TextKey } from '@/localization/texts/types';

interface Subject {
  /** The trophies are a shop's. */
  isPos?: boolean | undefined;
  /** The trophies are a colleague's, or their shop's. */
  isSelected?: boolean | undefined;
}

/** Headings and empty texts for the trophies of a member or a shop. */
export function trophyTexts({ isPos = false, isSelected = false }: Subject) {
  const texts = {
    own: {
      label: 'profile_label_trophies',
      title: 'profile_trophies_title',
      empty: 'profile_trophies_empty',
    },
    ownShop: {
      label: 'profile_label_trophies_pos',
      title: 'profile_trophies_pos_title',
      empty: 'profile_trophies_empty_pos',
    },
    selected: {
      label: 'profile_label_selected_trophies',
      title: 'profile_trophies_selected_title',
      empty: 'profile_trophies_selected_empty',
    },
    selectedShop: {
      label: 'profile_label_selected_trophies_pos',
      title: 'profile_trophies_selected_pos_title',
      empty: 'profile_trophies_selected_empty_pos',
    },
  } satisfies Record<string, Record<string, TextKey>>;
  if (isSelected) return isPos ? texts.selectedShop : texts.selected;
  return isPos ? texts.ownShop : texts.own;
}
