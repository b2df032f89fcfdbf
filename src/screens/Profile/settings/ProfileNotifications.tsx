import { StyleSheet, View } from 'react-native';
import { CheckRow } from '@/components/common/CheckRow';
import { Divider } from '@/components/common/Divider';
import { Text } from '@/components/common/Text';
import { AppLayout } from '@/components/layout/AppLayout';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { go } from '@/navigation/navigate';
import type { NotificationPreference } from '@/records/launch';
import type { OnOff } from '@/records/values';
import { selectLaunch } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { colors, fonts } from '@/theme/theme';
import { useProfilePage } from '../profilePage';
import { TitledPage } from '../TitledPage';
import { preferenceGroups } from './preferences';
import { useAccountForm } from './useAccountForm';

type Preferences = Partial<Record<NotificationPreference, OnOff>>;

/** Which pushes the member wants. */
export default function ProfileNotifications() {
  const { t } = useTexts();
  const { page, color } = useProfilePage();
  const dispatch = useAppDispatch();
  const held = useAppSelector((state) => selectLaunch(state).member.notifications);
  const { form, change, button, close } = useAccountForm<Preferences>({
    held: held ?? {},
    updateOf: (changes) => changes,
    answered: () => dispatch(actions.auth.launch()),
  });

  return (
    <AppLayout {...page} backgroundImage={null} onClose={close} semiButtonConfig={button}>
      <TitledPage
        title={t('profile_notifications_title')}
        description={
          <Text>
            {`${t('profile_notifications_description')} `}
            <Text onPress={() => go(ROUTES.APP.HOME.HOME)} style={styles.bold}>
              {t('profile_notifications_dashboard')}
            </Text>
          </Text>
        }
        color={color}
      >
        <View style={styles.heads}>
          <Text style={[styles.head, { color }]}>{t('profile_notifications_category_type')}</Text>
          <Text style={[styles.bold, { color }]}>{t('profile_notifications_category_push')}</Text>
        </View>
        <Divider color={color} fullWidth />
        {preferenceGroups.map(({ title, items }) => (
          <View key={title} role="group" aria-label={t(title)}>
            <Text role="heading" aria-level={2} style={[styles.group, { color }]}>
              {t(title)}
            </Text>
            {items.map((name) => (
              <CheckRow
                key={name}
                isReversed
                label={t(`profile_notifications_${name}`)}
                isChecked={form[name] === 'on'}
                // Undefined: the server doesn't offer this notification.
                disabled={!form[name]}
                onPress={() => change({ [name]: form[name] === 'on' ? 'off' : 'on' })}
                color={color}
                backgroundColor={colors.input}
              />
            ))}
          </View>
        ))}
      </TitledPage>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  bold: { fontFamily: fonts.gilroy.bold },
  heads: { flexDirection: 'row', gap: 12, marginTop: 8 },
  head: { flex: 1, fontFamily: fonts.gilroy.bold },
  group: { fontFamily: fonts.gilroy.bold, fontSize: 18, lineHeight: 24, marginBottom: 2 },
});
