import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Image } from '@/components/common/Image';
import { legible } from '@/components/common/legible';
import { Pressable, TOUCH_TARGET } from '@/components/common/Pressable';
import { Text } from '@/components/common/Text';
import { useCountUp } from '@/components/common/useCountUp';
import { useTextColor } from '@/components/common/useTextColor';
import { useManagerLike } from '@/components/Members/useManagerLike';
import { ProgressAvatar } from '@/components/molecules/ProgressAvatar';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { go } from '@/navigation/navigate';
import { levelPercent } from '@/records/levelPercent';
import { list } from '@/records/values';
import { fanalytics } from '@/services/analytics';
import { profileSelector, selectLaunch } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import { colors, fonts, theme } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

function openProfile() {
  fanalytics.logEvent('myprofil_event', { screen: 'home_view', id_menu: 'profil_view' });
  go(ROUTES.APP.PROFILE.HOME);
}

function openNotifications() {
  fanalytics.logEvent('notification_event', { screen: 'home_view', id_menu: 'notification_view' });
  go(ROUTES.APP.NOTIFICATIONS.NOTIFICATION_LIST);
}

/** The member's picture, level and progress, with the manager's latest like. */
function Member() {
  const { t } = useTexts();
  const brand = useBrand();
  const profile = useAppSelector(profileSelector);
  const levels = useAppSelector((state) => selectLaunch(state).levels);
  const level = list(levels).find(({ id }) => id === profile?.level?.id);
  const percent = useCountUp(levelPercent(profile?.key_points));
  const like = useManagerLike();
  const name = level?.code ? `${t('home_level')}.${level.code}` : 'N/A';
  const textColor = brand((s) => s.user.current.avatar.level, colors.profil);
  return (
    <View style={styles.member}>
      <ProgressAvatar
        label={`${t('onboarding_bubbles_profile_title')}, ${name}`}
        source={profile?.avatar}
        size={52}
        normalSize
        percent={percent}
        borderWidth={4}
        color={brand((s) => s.user.current.avatar.ring, colors.defi)}
        shadowColor={colors.tags}
        onPress={openProfile}
      />
      {like && <Image source={like} style={styles.like} />}
      {/* The avatar's label already contains the level. */}
      <View aria-hidden style={styles.level}>
        <Text style={[styles.levelText, { color: legible(textColor, colors.white) }]}>{name}</Text>
      </View>
    </View>
  );
}

function Bell() {
  const { t } = useTexts();
  const brand = useBrand();
  const count = useAppSelector((state) => state.auth.data.notificationsCount) ?? 0;
  const textColor = brand((s) => s.general.notification.home_notif_bell_color, colors.profil);
  const background = brand((s) => s.general.notification.home_notif_bell_txt_bg_color, colors.grey);
  const color = useTextColor()(
    (s) => s.general.notification.home_notif_bell_txt_color,
    colors.white,
    background,
  );
  const name = t('notif_view_title');
  return (
    <Pressable
      label={count ? `${name}: ${count}` : name}
      onPress={openNotifications}
      style={styles.bell}
    >
      <Icon name="bell" size={24} color={legible(textColor, colors.white)} />
      {count > 0 && (
        <View style={[styles.badge, { backgroundColor: background }]}>
          <Text style={[styles.count, { color }]}>{count > 99 ? '99+' : String(count)}</Text>
        </View>
      )}
    </Pressable>
  );
}

/** The member and the notification bell, at the top of Home. */
export function HomeHeader({ isOnCarousel = false }: { isOnCarousel?: boolean }) {
  return (
    <View style={[styles.header, isOnCarousel && styles.over]}>
      <Member />
      <Bell />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    alignItems: 'flex-start',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  over: { left: 0, pointerEvents: 'box-none', position: 'absolute', right: 0, top: 0 },
  member: { alignItems: 'center' },
  like: { height: 25, position: 'absolute', right: -6, top: 32, width: 25 },
  level: {
    backgroundColor: colors.white,
    borderRadius: 10,
    boxShadow: theme.shadow,
    marginTop: -8,
    paddingHorizontal: 8,
    paddingVertical: 2,
    pointerEvents: 'none',
  },
  levelText: {
    fontFamily: fonts.gilroy.black,
    fontSize: 11,
    lineHeight: 14,
    textTransform: 'uppercase',
  },
  bell: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: TOUCH_TARGET,
    boxShadow: theme.shadow,
    height: TOUCH_TARGET,
    justifyContent: 'center',
    width: TOUCH_TARGET,
  },
  badge: {
    alignItems: 'center',
    borderRadius: 10,
    height: 20,
    justifyContent: 'center',
    minWidth: 20,
    paddingHorizontal: 4,
    position: 'absolute',
    right: -4,
    top: -4,
  },
  count: { fontFamily: fonts.gilroy.bold, fontSize: 11, lineHeight: 14 },
});
