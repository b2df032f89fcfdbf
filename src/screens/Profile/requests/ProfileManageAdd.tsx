import { Form } from '@/components/common/Form';
import { Input } from '@/components/common/Input';
import { AppLayout } from '@/components/layout/AppLayout';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import { actions } from '@/state/domains';
import { useProfilePage } from '../profilePage';
import { TitledPage } from '../TitledPage';
import { useRequestForm } from './useRequestForm';

/** Asks the company to add somebody to the member's shop. */
export default function ProfileManageAdd() {
  const { t } = useTexts();
  const { page, color } = useProfilePage();
  const { form, change, button, isValid } = useRequestForm(
    actions.auth.addMember,
    { login: '', message: '' },
    (filled) => (filled.login && filled.message ? filled : null),
  );
  const field = { color, isValid, keyboardAppearance: 'dark' } as const;

  return (
    <AppLayout {...page} onClose={() => back()} semiButtonConfig={button}>
      <TitledPage title={t('profile_manage_add_title')} color={color}>
        <Form onSubmit={() => {}}>
          <Input
            {...field}
            kind="login"
            autoComplete="off"
            label={t('profile_manage_add_login_label')}
            value={form.login}
            onChangeText={(text) => change({ ...form, login: text })}
            onReset={() => change({ ...form, login: '' })}
          />
          <Input
            {...field}
            isTextarea
            label={t('profile_manage_add_message_label')}
            value={form.message}
            onChangeText={(text) => change({ ...form, message: text })}
            onReset={() => change({ ...form, message: '' })}
          />
        </Form>
      </TitledPage>
    </AppLayout>
  );
}
