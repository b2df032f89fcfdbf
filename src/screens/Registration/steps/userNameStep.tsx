import { ValidCGU } from '@/components/molecules/ValidCGU';
import { PDFReader } from '@/components/Pdf/PDFReader';
import { termsTitles } from '@/records/documents';
import { AuthInput } from '@/screens/Auth/frame/AuthInput';
import { colors } from '@/theme/theme';
import { usernameOf } from '../form';
import { NewsletterBox } from '../NewsletterBox';
import { StepFrame } from '../StepFrame';
import type { Wizard } from '../useWizard';

export function userNameStep(wizard: Wizard) {
  const { t, company, member, form, change, username, code_store, report } = wizard;
  const { usernameCheck, submission, accept, document, showDocument } = wizard;

  if (document) {
    const source = company?.documents?.[document] ?? '';
    return (
      <PDFReader
        label={t(termsTitles[document])}
        source={source}
        onClose={() => showDocument(null)}
      />
    );
  }

  function goOn() {
    report();
    const wanted = username.trim();
    // An earlier attempt without an answer may have created this account, with this name.
    const sent = submission.unansweredForm && usernameOf(submission.unansweredForm, member).trim();
    if (wanted === member?.username || wanted === sent) accept();
    else usernameCheck.send({ username: wanted, code_store });
  }

  return (
    <StepFrame
      wizard={wizard}
      title={t('auth_pseudo_title')}
      label={t('auth_pseudo_button')}
      isReady={Boolean(username.trim()) && form.cgu}
      isWaiting={usernameCheck.isWaiting}
      fault={usernameCheck.fault}
      onNext={goOn}
    >
      <AuthInput
        kind="userName"
        placeholder={t('auth_pseudo_placeholder')}
        value={username}
        onChangeText={(text) => change({ username: text })}
        isValid={usernameCheck.isRefused ? false : null}
        onReset={() => change({ username: '' })}
      />
      <ValidCGU
        isChecked={form.cgu}
        setIsChecked={() => change({ cgu: !form.cgu })}
        color={colors.white}
        action="validate_registration"
        setPDFIsActive={showDocument}
      />
      {company?.settings?.general.newsletterAvailable && (
        <NewsletterBox
          isChecked={form.newsletters === 'on'}
          onChange={(wanted) => change({ newsletters: wanted ? 'on' : 'off' })}
        />
      )}
    </StepFrame>
  );
}
