import { type ComponentProps, useState } from 'react';
import type { Option } from '@/components/common/SelectSheet';
import { useBackOnline } from '@/components/layout/useBackOnline';
import { useTexts } from '@/localization/useTexts';
import { AuthSelect } from '@/screens/Auth/frame/AuthSelect';
import type { Status } from './useLookUp';

/** With fewer letters, nothing is looked up. */
const LEAST = 3;

type SearchSelectProps<Item extends Option> = ComponentProps<typeof AuthSelect<Item>> & {
  status: Status;
  onSearch: (text: string) => void;
  /** Said when nothing was found. */
  nothing: string;
};

/** A drop-down whose list the server looks up while the member types. */
export function SearchSelect<Item extends Option>(props: SearchSelectProps<Item>) {
  const { status, onSearch, nothing, ...select } = props;
  const { t } = useTexts();
  const [text, setText] = useState('');

  function askAgain() {
    if (status === 'failed') onSearch(text);
  }
  useBackOnline(askAgain);

  function emptyText() {
    if (text.trim().length < LEAST) return t('common_min_letters', { count: LEAST });
    if (status === 'failed') return t('popup_internet');
    return status === 'found' ? nothing : '';
  }

  return (
    <AuthSelect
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
