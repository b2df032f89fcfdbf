import { useState } from 'react';
import { ROUTES } from '@/constants/routes';
import { faultHandlers } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import { back, go } from '@/navigation/navigate';
import { useParams } from '@/navigation/useParams';
import { storeSelector } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { useAppSelector } from '@/state/store';
import { useRequest } from '@/state/useRequest';
import { AuthInput } from './frame/AuthInput';
import { AuthTemplate } from './frame/AuthTemplate';

const SENT = 'auth_password_feedback_ok';
const REFUSED = 'auth_password_feedback_ko';

/** Requests an e-mail with a link to choose a new password. */
export default function Password() {
  const { t } = useTexts();
  const store = useAppSelector(storeSelector);
  const given = useParams(ROUTES.AUTH.PASSWORD).email;
  const [email, setEmail] = useState(given ?? '');
  const [outcome, setOutcome] = useState<TextKey | null>(null);
  const request = useRequest(actions.auth.getPassword, {
    answered: () => setOutcome(SENT),
    ...faultHandlers(setOutcome, REFUSED),
  });
  const isSent = outcome === SENT;
  const isJudged = isSent || outcome === REFUSED;

  function change(text: string) {
    setEmail(text);
    setOutcome(null);
  }

  function submit() {
    if (isSent) return go(ROUTES.AUTH.CONNECTION, { email });
    setOutcome(null);
    request.send({ email: email.trim(), code_store: store?.code ?? '' });
  }

  return (
    <AuthTemplate
      customization={store?.settings}
      titleConfig={{ label: t('auth_password_title') }}
      descriptionConfig={{ content: t('auth_password_description') }}
      isSending={request.isWaiting}
      goBack={() => back()}
      form={
        <AuthInput
          kind="email"
          placeholder={t('auth_password_placeholder')}
          value={email}
          onChangeText={change}
          isValid={isJudged ? isSent : null}
          feedback={isJudged ? t(outcome) : undefined}
          onReset={() => change('')}
        />
      }
      fault={outcome && !isJudged ? t(outcome) : undefined}
      buttonConfig={{
        label: t(isSent ? 'auth_password_button_return' : 'auth_password_button'),
        action: submit,
        disabled: !email,
      }}
    />
  );
}
