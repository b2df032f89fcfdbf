import { useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { legible } from '@/components/common/legible';
import { Spinner } from '@/components/common/Spinner';
import { Title } from '@/components/common/Title';
import { useButtonColors } from '@/components/common/useButtonColors';
import { AppLayout } from '@/components/layout/AppLayout';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back, go, goToTab, leave } from '@/navigation/navigate';
import { useOpen } from '@/navigation/open/useOpen';
import { useOnFocus } from '@/navigation/useOnFocus';
import { actions } from '@/state/domains';
import { useAppDispatch } from '@/state/store';
import { useHasElapsed } from '@/utils/useHasElapsed';
import { arrivalOf } from './arrival';
import { LANDINGS, openerOf, toItsBattle } from './openers';
import { useLandingLook } from './useLandingLook';

const { BATTLES, HOME } = ROUTES.APP;

/** Saved content opens sooner than this: a loading page would only flicker. */
const SPINNER_DELAY = 250;

/**
 * The first screen of a tapped message or link. The page that they name replaces it. If that can't
 * open, the member is told and returns to the tabs.
 */
export default function Landing() {
  const { name, params } = useRoute();
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const opener = openerOf(name);
  const isBattle = opener === toItsBattle;
  const { backgroundColor, ...look } = useLandingLook(isBattle);
  const { backgroundColor: color } = useButtonColors('primary');
  const isLong = useHasElapsed(SPINNER_DELAY);
  const open = useOpen('notification_view', () => leave(...LANDINGS));

  const followed = useRef<object | undefined | null>(null);

  useOnFocus(() => {
    // These params were followed before: the member is on the way back, so skip this page.
    if (followed.current === params) return back();
    followed.current = params;
    const arrival = arrivalOf(params);
    const { idnotification } = arrival;
    let isCurrent = true;
    if (idnotification) void dispatch(actions.notifications.readNotifications({ idnotification }));
    void open(opener, arrival).then((isOpen) => {
      if (isOpen || !isCurrent) return;
      if (isBattle) go(BATTLES.HOME);
      else goToTab(HOME.HOME);
    });
    return () => {
      isCurrent = false;
    };
    // Another message of the same kind brings new params to this screen.
  }, params);

  if (!isLong) return null;
  return (
    <AppLayout
      {...look}
      isFlex
      cancelLaunchDispatch
      backgroundColor={backgroundColor}
      onClose={() => go(HOME.HOME)}
    >
      <View role="status" style={styles.page}>
        <Title
          level={1}
          fontSize={35}
          label={t('loading_app_title')}
          color={legible(color, backgroundColor, 3)}
        />
        <Spinner size="large" />
      </View>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', flex: 1, gap: 20, justifyContent: 'center', padding: 20 },
});
