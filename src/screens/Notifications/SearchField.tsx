import { Input } from '@/components/common/Input';
import { useTexts } from '@/localization/useTexts';
import { colors } from '@/theme/theme';

type SearchFieldProps = {
  words: string;
  onType: (words: string) => void;
  /** The search that the list shows. */
  shownSearch: string;
  onSearch: () => void;
};

/** Searches on Enter, or when the field loses the focus. */
export function SearchField({ words, onType, shownSearch, onSearch }: SearchFieldProps) {
  const { t } = useTexts();
  return (
    <Input
      icon="search"
      color={colors.profil}
      backgroundColor={colors.white}
      value={words}
      onChangeText={onType}
      onSubmitEditing={onSearch}
      onBlur={() => words !== shownSearch && onSearch()}
      placeholder={t('notif_view_search_placeholder')}
      placeholderTextColor={colors.grey}
      enterKeyHint="search"
    />
  );
}
