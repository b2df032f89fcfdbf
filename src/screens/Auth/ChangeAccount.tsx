import { ScrollView, StyleSheet, View } from 'react-native';
import { Image } from '@/components/common/Image';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { useConnection } from '@/components/common/useConnection';
import { useNotice } from '@/components/common/useNotice';
import { AppLayout } from '@/components/layout/AppLayout';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import { storage } from '@/platform/storage';
import type { KnownAccount } from '@/state/auth/data';
import { actions } from '@/state/domains';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { flashes, logo } from '@/theme/firstPictures';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { AccountTile } from './AccountTile';
import { AuthLink } from './frame/AuthLink';
import { signInBackground } from './frame/signInBackground';

/** Switches to another of the company's accounts used on this device. */
export default function ChangeAccount() {
  const { t } = useTexts();
  const brand = useBrand();
  const notice = useNotice();
  const dispatch = useAppDispatch();
  const { isOffline } = useConnection();
  const known = useAppSelector(({ auth }) => auth.data.accounts);
  const idstore = useAppSelector(({ auth }) => auth.data.launch.store?.idstore);
  const [first, ...others] = known.filter((account) => account.idstore === idstore);

  function pick(account?: KnownAccount) {
    // Offline, the sign-in page would be a browser error with no way back.
    if (isOffline) return notice('popup_internet');
    storage.set('@changeAccount', 'false').catch(() => undefined);
    const login = account?.email || account?.registrationnum || '';
    dispatch(actions.auth.disableChangeAccount({ after: 'choice', login }));
  }

  return (
    <AppLayout
      onClose={() => back()}
      backgroundColor={signInBackground(brand)}
      backgroundImage={flashes.light}
    >
      <View style={styles.page}>
        <Image
          source={brand((s) => s.general.logo, logo)}
          contentFit="contain"
          style={styles.logo}
        />
        <View style={styles.texts}>
          <Title label={t('auth_multi_connect_title')} color={colors.white} level={1} />
          <Text style={styles.text}>{t('auth_multi_connect_description')}</Text>
        </View>
        {first && <AccountTile account={first} size={90} onPress={() => pick(first)} />}
        {others.length > 0 ? (
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            style={styles.others}
            contentContainerStyle={styles.row}
          >
            {others.map((account) => (
              <AccountTile
                key={account.id}
                account={account}
                size={60}
                onPress={() => pick(account)}
              />
            ))}
          </ScrollView>
        ) : (
          <Text style={styles.text}>{t('auth_multi_connect_empty_list')}</Text>
        )}
        <View style={styles.foot}>
          <Text style={styles.text}>{t('auth_multi_connect_link_description')}</Text>
          <AuthLink label={t('auth_multi_connect_link')} action={() => pick()} />
        </View>
      </View>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', flexGrow: 1, gap: 22, paddingVertical: 20 },
  logo: { height: 150, width: 150 },
  texts: { gap: 10, width: '67%' },
  text: {
    color: colors.white,
    fontFamily: fonts.gilroy.light,
    fontSize: 14,
    textAlign: 'center',
  },
  others: { flexGrow: 0, width: '100%' },
  row: { flexGrow: 1, gap: 10, justifyContent: 'center', paddingHorizontal: 20 },
  foot: { gap: 6, marginTop: 'auto' },
});
