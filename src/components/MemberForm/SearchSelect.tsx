import { type ComponentProps, useState } from 'react';
import { Select } from '@/components/common/Select';
import type { Option } from '@/components/common/SelectSheet';
import { shades } from '@/components/common/shades';
import { useBackOnline } from '@/components/common/useBackOnline';
import { faultText } from '@/localization/failureText';
import { useTexts } from '@/localization/useTexts';
import type { usePages } from '@/state/usePages';
import { colors } from '@/theme/theme';

/** Letters needed to start a search: fewer would find too much. */
export const MIN_LETTERS = 3;

type FoundPages = Pick<ReturnType<typeof usePages<unknown, unknown, object>>, 'status' | 'fault'>;

type SearchSelectProps<Item extends Option> = ComponentProps<typeof Select<Item>> & {
  found: FoundPages;
  onSearch: (text: string) => void;
  /** Text shown if nothing was found. */
  nothing: string;
};

/** A drop-down whose list the server looks up while the member types. */
export function SearchSelect<Item extends Option>(props: SearchSelectProps<Item>) {
  const { found, onSearch, nothing, ...select } = props;
  const { status, fault } = found;
  const { t } = useTexts();
  const [text, setText] = useState('');

  function askAgain() {
    if (fault) onSearch(text);
  }
  useBackOnline(askAgain);

  function emptyText() {
    if (text.trim().length < MIN_LETTERS) {
      return t('common_min_letters', { count: MIN_LETTERS });
    }
    if (fault) return t(faultText(fault));
    return status === 'done' ? nothing : '';
  }

  return (
    <Select
      backgroundColor={colors.input}
      placeholderTextColor={shades.hint}
      {...select}
      searchable
      onOpen={askAgain}
      onSearch={(typed) => {
        setText(typed);
        onSearch(typed);
      }}
      loading={status === 'loading'}
      emptySearchLabel={emptyText()}
    />
  );
}
