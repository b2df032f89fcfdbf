import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Outcome } from '@/components/common/Outcome';
import { Pressable, TOUCH_TARGET } from '@/components/common/Pressable';
import { QrCode } from '@/components/common/QrCode';
import { Text } from '@/components/common/Text';
import { useNotice } from '@/components/common/useNotice';
import { AppLayout } from '@/components/layout/AppLayout';
import { column, GUTTER } from '@/components/layout/measures';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import { useParams } from '@/navigation/useParams';
import { formGenerator } from '@/records/form';
import { actions } from '@/state/domains';
import { useRequest } from '@/state/useRequest';
import { colors, fonts, theme } from '@/theme/theme';
import { openAddress, wholeAddress } from '@/utils/openAddress';
import { useMount } from '@/utils/useMount';
import { ToolHeader } from '../ToolHeader';

const CODE = 220;

/** QR code and link of a form, to open it on a colleague's phone. */
export default function ToolboxFormsDetails() {
  const { t } = useTexts();
  const notice = useNotice();
  const known = useParams(ROUTES.APP.TOOLBOX.FORMSDETAILS).form;
  const [form, setForm] = useState(known);
  const [isGone, setIsGone] = useState(false);
  const { send } = useRequest(actions.form.get, {
    answered: ({ response }) => setForm(formGenerator(response.form)),
    refused: () => setIsGone(true),
  });
  useMount(() => void send({ idform: known.id }));

  const { name, url } = form;
  return (
    <AppLayout onClose={() => back()}>
      <ToolHeader tool="forms" title={t('toolbox_forms_details_title')} text={name} />
      <View style={styles.page}>
        <Outcome text={isGone ? t('common_gone') : undefined} isGood={false} />
        {url && !isGone ? (
          <>
            <View style={styles.frame}>
              <QrCode value={wholeAddress(url)} label={name} size={CODE} />
            </View>
            <Pressable
              role="link"
              label={url}
              onPress={async () => (await openAddress(url)) || notice('common_error')}
              style={styles.link}
            >
              <Text style={styles.address}>{url}</Text>
            </Pressable>
          </>
        ) : null}
      </View>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  page: {
    ...column,
    alignItems: 'center',
    gap: 16,
    padding: GUTTER,
  },
  frame: {
    backgroundColor: colors.white,
    borderRadius: 20,
    boxShadow: theme.shadow,
    padding: 14,
  },
  link: { justifyContent: 'center', maxWidth: '100%', minHeight: TOUCH_TARGET },
  address: {
    fontFamily: fonts.gilroy.bold,
    textAlign: 'center',
    textDecorationLine: 'underline',
  },
});
