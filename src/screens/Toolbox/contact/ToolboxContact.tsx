import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/common/Button';
import { Form } from '@/components/common/Form';
import { Icon } from '@/components/common/Icon';
import { Input } from '@/components/common/Input';
import { Outcome } from '@/components/common/Outcome';
import { Pressable, TOUCH_TARGET } from '@/components/common/Pressable';
import { SendingContext } from '@/components/common/sendingContext';
import { Text } from '@/components/common/Text';
import { AppLayout } from '@/components/layout/AppLayout';
import { column, GUTTER } from '@/components/layout/measures';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import { textOf } from '@/records/values';
import { fanalytics, toParam } from '@/services/analytics';
import { storeSelector } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { useAppSelector } from '@/state/store';
import { colors, fonts } from '@/theme/theme';
import { openAddress } from '@/utils/openAddress';
import { useMount } from '@/utils/useMount';
import { ToolHeader, useToolColor } from '../ToolHeader';
import { useDraftForm } from '../useDraftForm';

const view = 'contact_view';

const words = {
  about: 'toolbox_contact_title',
  sent: 'toolbox_contact_success_feedback',
  refused: 'toolbox_contact_error_feedback',
} as const;

/** A message to the company. */
export default function ToolboxContact() {
  const { t } = useTexts();
  const labelColor = useToolColor();
  const phone = textOf(useAppSelector(storeSelector)?.phone);
  const member = useAppSelector((state) => state.auth.data.currentMember?.idmember);
  const { draft, write, isSent, isRefused, outcome, ...message } = useDraftForm(
    'contact',
    actions.auth.contact,
    words,
  );
  useMount(() => fanalytics.logScreenView(view));

  function press() {
    if (isSent) return back();
    fanalytics.logEvent('contact_event', { screen: view, id_user: toParam(member) });
    message.send();
  }

  const field = {
    labelColor,
    color: colors.profil,
    backgroundColor: colors.tags,
    isValid: isSent || (isRefused ? false : null),
  };
  return (
    <AppLayout onBack={() => back()}>
      <ToolHeader
        tool="contact"
        title={t('toolbox_contact_title')}
        text={t('toolbox_contact_description')}
      />
      <View style={styles.form}>
        <SendingContext value={message.isWaiting}>
          <Form onSubmit={() => {}}>
            <Input
              {...field}
              label={t('toolbox_contact_subject_label')}
              value={draft.subject}
              onChangeText={(subject) => write({ subject })}
              onReset={() => write({ subject: '' })}
            />
            <Input
              {...field}
              isTextarea
              label={t('toolbox_contact_details_label')}
              value={draft.message}
              onChangeText={(text) => write({ message: text })}
              onReset={() => write({ message: '' })}
            />
          </Form>
        </SendingContext>
        <Button
          label={t(isSent ? 'toolbox_contact_button_success' : 'toolbox_contact_button')}
          loading={message.isWaiting}
          onPress={press}
          style={styles.button}
        />
        <Outcome text={outcome ? t(outcome) : undefined} isGood={isSent} />
        <Text style={styles.help}>{t('toolbox_contact_help')}</Text>
        {phone ? (
          <Pressable
            role="link"
            label={phone}
            onPress={() => void openAddress(`tel:${phone.replace(/[^+\d]/g, '')}`)}
            style={styles.phone}
          >
            <Icon name="phone" size={20} color={colors.grey} />
            <Text style={styles.number}>{phone}</Text>
          </Pressable>
        ) : null}
      </View>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  form: { ...column, gap: 16, padding: GUTTER },
  button: { alignSelf: 'stretch' },
  help: { color: colors.grey, lineHeight: 22, textAlign: 'center' },
  phone: {
    alignItems: 'center',
    alignSelf: 'center',
    backgroundColor: colors.tags,
    borderRadius: 15,
    flexDirection: 'row',
    gap: 12,
    minHeight: TOUCH_TARGET,
    paddingHorizontal: 18,
  },
  number: { fontFamily: fonts.gilroy.bold },
});
