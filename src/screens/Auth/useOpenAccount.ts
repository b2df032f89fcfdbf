import { shallowEqual } from 'react-redux';
import { useTexts } from '@/localization/useTexts';
import { openAccountOf } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';

/**
 * Says from which account another one is being added, on each page where somebody may sign in: a
 * colleague's would be linked to it for good.
 */
export function useOpenAccount(): { content: string } | undefined {
  const { t } = useTexts();
  const open = useAppSelector(
    (state) => (state.auth.data.accountChange?.kind === 'adding' ? openAccountOf(state) : null),
    shallowEqual,
  );
  return open ? { content: t('common_account_open', open) } : undefined;
}
