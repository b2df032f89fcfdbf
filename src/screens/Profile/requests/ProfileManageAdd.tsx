import { useState } from 'react';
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
  const [form, setForm] = useState({ login: '', message: '' });
  const { login, message } = form;
  const { button, isValid } = useRequestForm(
    actions.auth.addMember,
    form,
    login && message ? form : null,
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
            value={login}
            onChangeText={(text) => setForm({ ...form, login: text })}
            onReset={() => setForm({ ...form, login: '' })}
          />
          <Input
            {...field}
            isTextarea
            label={t('profile_manage_add_message_label')}
            value={message}
            onChangeText={(text) => setForm({ ...form, message: text })}
            onReset={() => setForm({ ...form, message: '' })}
          />
        </Form>
      </TitledPage>
    </AppLayout>
  );
}
