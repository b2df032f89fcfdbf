import { shallowEqual } from 'react-redux';
import { useTexts } from '@/localization/useTexts';
import { openAccountOf } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';

/**
 * Names the open account on sign-in pages that add another one: a colleague's would be linked to it
 * for good.
 */
export function useOpenAccount(): { content: string } | undefined {
  const { t } = useTexts();
  const open = useAppSelector(
    (state) => (state.auth.data.accountChange?.kind === 'adding' ? openAccountOf(state) : null),
    shallowEqual,
  );
  return open ? { content: t('common_account_open', open) } : undefined;
}
