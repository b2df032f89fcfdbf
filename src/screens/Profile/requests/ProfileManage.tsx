import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/common/Card';
import { Icon } from '@/components/common/Icon';
import { Image } from '@/components/common/Image';
import { Title } from '@/components/common/Title';
import { AppLayout } from '@/components/layout/AppLayout';
import { column, GUTTER } from '@/components/layout/measures';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back, go } from '@/navigation/navigate';
import { AnimatedView, keyframes } from '@/platform/keyframes';
import { fanalytics } from '@/services/analytics';
import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { useReducedMotion } from '@/utils/useReducedMotion';
import { useProfilePage } from '../profilePage';

const { ADD, REMOVE } = ROUTES.APP.PROFILE;

const requests = [
  {
    route: ADD,
    text: 'profile_manage_add',
    picture: pictures.profile.add,
    sign: 'plus',
    event: 'add_members_event',
  },
  {
    route: REMOVE,
    text: 'profile_manage_remove',
    picture: pictures.profile.remove,
    sign: 'minus',
    event: 'delete_members_event',
  },
] as const;

/** Offers the requests to add or remove a colleague. */
export default function ProfileManage() {
  const { t } = useTexts();
  const { page } = useProfilePage();
  const own = useBrand()((s) => s.profile.images.manage, null);
  const isStill = useReducedMotion();
  return (
    <AppLayout {...page} onClose={() => back()} isFlex>
      <View style={styles.page}>
        {requests.map(({ route, text, picture, sign, event }) => (
          <AnimatedView key={route} style={[styles.place, !isStill && moves[sign]]}>
            <Card
              label={t(text)}
              backgroundColor={colors.white}
              onPress={() => {
                fanalytics.logEvent(event, { screen: 'add_delete_members' });
                go(route);
              }}
              style={styles.card}
            >
              <View style={styles.picture}>
                <Image source={own ?? picture} contentFit="contain" style={styles.fill} />
                {own && (
                  <View style={styles.sign}>
                    <Icon name={sign} size={20} color={colors.white} />
                  </View>
                )}
              </View>
              <Title level={0} label={t(text)} color={colors.profil} fontSize={18} />
            </Card>
          </AnimatedView>
        ))}
      </View>
    </AppLayout>
  );
}

const rise = (animationDelay: `${number}ms`) =>
  ({
    animationDelay,
    animationDuration: '300ms',
    animationFillMode: 'both',
    animationName: {
      from: { opacity: 0, transform: [{ translateY: 120 }] },
      to: { opacity: 1, transform: [{ translateY: 0 }] },
    },
    animationTimingFunction: 'ease-out',
  }) as const;

const moves = keyframes({ plus: rise('100ms'), minus: rise('250ms') });

const styles = StyleSheet.create({
  page: {
    ...column,
    flex: 1,
    gap: 20,
    justifyContent: 'center',
    paddingHorizontal: GUTTER,
    // Keeps the cards below the close button.
    paddingTop: 65,
  },
  // Shrinks on small phones, so that both cards are visible.
  place: { flexShrink: 1, height: 265 },
  card: { alignItems: 'center', flex: 1, gap: 12, padding: 20 },
  picture: { flex: 1, width: 180 },
  fill: { height: '100%', width: '100%' },
  sign: {
    alignItems: 'center',
    backgroundColor: colors.profil,
    borderRadius: 18,
    bottom: 0,
    height: 36,
    justifyContent: 'center',
    position: 'absolute',
    right: 10,
    width: 36,
  },
});
