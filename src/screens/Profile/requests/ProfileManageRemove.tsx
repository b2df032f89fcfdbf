import { useState } from 'react';
import { Input } from '@/components/common/Input';
import { AppLayout } from '@/components/layout/AppLayout';
import { ListFooter } from '@/components/layout/ListFooter';
import { useCachedList } from '@/components/layout/useCachedList';
import { memberChoice } from '@/components/Members/memberChoice';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import { currentPosSelector } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { useAppSelector } from '@/state/store';
import { useProfilePage } from '../profilePage';
import { TitledPage } from '../TitledPage';
import { useRequestForm } from './useRequestForm';

/** Asks the company to take somebody out of the member's shop. */
export default function ProfileManageRemove() {
  const { t } = useTexts();
  const { page, color } = useProfilePage();
  const idstore_pos = useAppSelector(({ auth }) => auth.data.currentMember?.idstore_pos);
  const members = useAppSelector(currentPosSelector)?.members ?? [];
  const team = useCachedList(
    actions.auth.getCurrentPos,
    idstore_pos ? { idstore_pos } : null,
    members,
  );
  const [search, setSearch] = useState('');
  const { form, change, button, isValid } = useRequestForm(
    actions.auth.removeMember,
    { picked: [] as number[], message: '' },
    ({ picked: [idmember], message }) => (idmember && message ? { idmember, message } : null),
  );
  const rows = memberChoice({
    members,
    search,
    picked: form.picked,
    onPick: (picked) => change({ ...form, picked }),
    isSingle: true,
  });
  const field = { color, keyboardAppearance: 'dark' } as const;

  return (
    <AppLayout
      {...page}
      onClose={() => back()}
      semiButtonConfig={button}
      list={{
        ...rows,
        ListFooterComponent: (
          <ListFooter
            pages={{ ...team, items: rows.data }}
            empty={{ text: t('profile_manage_remove_empty') }}
          />
        ),
      }}
    >
      <TitledPage
        color={color}
        title={t('profile_manage_remove_title')}
        description={t('profile_manage_remove_description')}
      >
        <Input
          {...field}
          isTextarea
          isValid={isValid}
          placeholder={t('profile_manage_remove_details_placeholder')}
          value={form.message}
          onChangeText={(text) => change({ ...form, message: text })}
          onReset={() => change({ ...form, message: '' })}
        />
        <Input
          {...field}
          kind="search"
          icon="search"
          placeholder={t('profile_manage_remove_search_placeholder')}
          value={search}
          onChangeText={setSearch}
        />
      </TitledPage>
    </AppLayout>
  );
}
