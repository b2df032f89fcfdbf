import { useIsFocused } from '@react-navigation/native';
import { BlurView } from 'expo-blur';
import { useEffect, useLayoutEffect, useRef } from 'react';
import {
  type HostInstance,
  Platform,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/common/Button';
import { CloseButton } from '@/components/common/CloseButton';
import { legible } from '@/components/common/legible';
import { moveFocusTo } from '@/components/common/moveFocusTo';
import { PageDots } from '@/components/common/PageDots';
import { PageStatusBar } from '@/components/common/PageStatusBar';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { IgnoreEarlyTaps } from '@/navigation/IgnoreEarlyTaps';
import { learningTabRoute } from '@/navigation/learningTabRoute';
import { go, goToTab } from '@/navigation/navigate';
import { useBackPress } from '@/platform/useBackPress';
import { fanalytics } from '@/services/analytics';
import { selectLaunch } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { generateArrow } from './generateArrow';
import { type Step, stops } from './steps';

type OnboardingBubblesProps = {
  /** The screen below the card. */
  route: string;
  step: Step;
  /** Called when the card starts or stops covering the page, which is inert meanwhile. */
  onCover: (isCovered: boolean) => void;
};

/** A card of the tour for new members: explains the current screen, and leads to the next. */
export function OnboardingBubbles({ route, step, onCover }: OnboardingBubblesProps) {
  const { t } = useTexts();
  const brand = useBrand();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { top, bottom } = useSafeAreaInsets();
  // In landscape, the text needs all the height.
  const isLow = useWindowDimensions().height < 450;
  const learning = useAppSelector((state) => learningTabRoute(selectLaunch(state).settings));
  const card = useRef<HostInstance>(null);
  /** Focus the heading on phones: if the whole card were accessible, its buttons would not be. */
  const heading = useRef<HostInstance>(null);
  const { title, texts, section } = step;
  const { HOME, BATTLES, RANKING, TOOLBOX, PROFILE } = ROUTES.APP;
  /** The route of each stop. */
  const routes = [HOME.HOMENEW, learning, BATTLES.HOME, RANKING.HOME, TOOLBOX.HOME, PROFILE.HOME];
  const at = stops.indexOf(step);
  const before = routes[at - 1];
  const next = routes[at + 1];

  // Focus the card: in tab order it comes last.
  useEffect(() => {
    if (isFocused) moveFocusTo(Platform.OS === 'web' ? card.current : heading.current);
  }, [isFocused]);

  useLayoutEffect(() => {
    onCover(true);
    return () => onCover(false);
  }, [onCover]);

  function close() {
    fanalytics.logEvent('onboarding_close_event', { id_section: section });
    dispatch(actions.auth.confirmOnboarding());
  }

  // Back leads to the previous card; from the first, it closes the tour instead of the app.
  useBackPress(isFocused ? () => (before ? goToTab(before) : close()) : undefined);

  function understand() {
    if (!next) {
      close();
      goToTab(HOME.HOMENEW);
      return;
    }
    fanalytics.logEvent('onboarding_next_event', { id_section: section });
    if (next === PROFILE.HOME) go(next);
    else goToTab(next);
  }

  const isProfile = route === PROFILE.HOME;
  const color = brand((s) => s.onboarding.color, colors.challenge);
  return (
    <View
      accessibilityViewIsModal
      onKeyUp={({ nativeEvent }) => nativeEvent.key === 'Escape' && close()}
      style={styles.veil}
    >
      {isFocused && <PageStatusBar on={colors.black} />}
      <BlurView intensity={30} tint="dark" style={StyleSheet.absoluteFill} />
      {/* A double tap on the previous card must not skip this one. */}
      <IgnoreEarlyTaps
        style={[
          styles.room,
          isProfile
            ? { bottom: 10 + bottom, top: isLow ? 90 : 170 }
            : [styles.above, { top: 10 + top }],
        ]}
      >
        <View
          ref={card}
          role="dialog"
          aria-label={t(title)}
          tabIndex={-1}
          style={[styles.card, isLow && styles.low]}
        >
          <View style={generateArrow(route)} />
          <View ref={heading} accessible={Platform.OS !== 'web'} role="heading" aria-level={2}>
            <Title level={0} label={t(title)} fontSize={18} color={legible(color, colors.white)} />
          </View>
          <ScrollView
            style={[styles.scroll, isLow && styles.lowScroll]}
            contentContainerStyle={[styles.texts, isLow && styles.lowTexts]}
          >
            {texts.map((key) => (
              <Text key={key} style={styles.text}>
                {t(key)}
              </Text>
            ))}
          </ScrollView>
          <Button label={t('onboarding_button_understand')} onPress={understand} />
          {!isLow && (
            <PageDots
              count={stops.length}
              index={at}
              background={colors.white}
              style={styles.dots}
            />
          )}
          <CloseButton size={50} color={colors.profil} onPress={close} style={styles.close} />
        </View>
      </IgnoreEarlyTaps>
    </View>
  );
}

const LIGHT = 'rgba(255, 255, 255, 0.2)';

const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, backgroundColor: LIGHT, zIndex: 1000 },
  /** The area that the card can fill. */
  room: { left: 20, position: 'absolute', right: 20 },
  /** Keeps the tab bar free, as the card points at it. */
  above: { bottom: 120, justifyContent: 'flex-end' },
  card: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: 15,
    flexShrink: 1,
    paddingBottom: 24,
    paddingHorizontal: 40,
    paddingTop: 32,
  },
  low: { paddingBottom: 14, paddingTop: 14 },
  /** Scrolls if enlarged text needs more height. */
  scroll: { flexGrow: 0, flexShrink: 1, marginBottom: 22, marginTop: 20 },
  lowScroll: { marginBottom: 10, marginTop: 10 },
  /** Letters reach below their last line, for which a desktop would show a scroll bar. */
  texts: { gap: 16, paddingBottom: 2 },
  lowTexts: { gap: 6 },
  text: { lineHeight: 20, textAlign: 'center' },
  dots: { marginTop: 20 },
  close: { position: 'absolute', right: 8, top: 18 },
});
