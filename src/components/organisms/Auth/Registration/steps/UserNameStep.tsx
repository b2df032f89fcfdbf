import { StyleSheet, View } from 'react-native';
import { CheckBox } from '@/components/common/CheckBox';
import { Input } from '@/components/common/Input';
import { Text } from '@/components/common/Text';
import { ValidCGU } from '@/components/molecules/ValidCGU';
import { useTexts } from '@/localization/useTexts';
import { actions } from '@/state/domains';
import { colors, fonts } from '@/theme/theme';
import { openAddress } from '@/utils/openAddress';
import { usernameOf } from '../form';
import { StepFrame } from '../StepFrame';
import { useCheck } from '../useCheck';
import { useSubmission } from '../useSubmission';
import { report, useWizard } from '../wizard';

export function UserNameStep() {
  const { t } = useTexts();
  const { company, member, form, change, code_store, step, nextStep, next } = useWizard();
  const username = usernameOf(form, member);
  const submission = useSubmission();
  const goOn = nextStep ? next : submission.submit;
  const check = useCheck(actions.auth.checkUsername, username, goOn);

  function press() {
    report(step);
    if (username === member?.username) goOn();
    else check.send({ username, code_store });
  }

  return (
    <StepFrame
      title={t('auth_pseudo_title')}
      label={t('auth_pseudo_button')}
      isReady={Boolean(username.trim()) && form.cgu}
      isWaiting={check.isWaiting || submission.isWaiting}
      fault={check.hasFailed ? 'popup_internet' : submission.fault}
      onNext={press}
    >
      <Input
        kind="userName"
        placeholder={t('auth_pseudo_placeholder')}
        value={username}
        onChangeText={(text) => change({ username: text })}
        isValid={check.isRefused ? false : null}
        feedback={t('auth_pseudo_username_feedback')}
        onReset={() => change({ username: '' })}
        keyboardAppearance="dark"
      />
      <ValidCGU
        isChecked={form.cgu}
        setIsChecked={() => change({ cgu: !form.cgu })}
        color={colors.white}
        action="validate_registration"
        setPDFIsActive={(document) => openAddress(company?.documents?.[document])}
      />
      {company?.settings?.general.newsletterAvailable && <Newsletter />}
    </StepFrame>
  );
}

function Newsletter() {
  const { t } = useTexts();
  const { form, change } = useWizard();
  const isChecked = form.newsletters === 'on';
  const toggle = () => change({ newsletters: isChecked ? 'off' : 'on' });
  return (
    <View style={styles.newsletter}>
      <CheckBox
        label={t('auth_pseudo_newsletter')}
        isChecked={isChecked}
        onPress={toggle}
        size={20}
        backgroundColor={colors.input}
        color={colors.white}
      />
      <Text style={styles.text}>{t('auth_pseudo_newsletter')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  newsletter: { flexDirection: 'row', gap: 10, marginLeft: 20, width: '90%' },
  text: { color: colors.white, flex: 1, fontFamily: fonts.gilroy.light, fontSize: 14 },
});
