import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Form } from '@/components/common/Form';
import { Image } from '@/components/common/Image';
import { KeyboardRoom } from '@/components/common/keyboard/KeyboardRoom';
import { KeyboardScroll } from '@/components/common/keyboard/KeyboardScroll';
import { Outcome } from '@/components/common/Outcome';
import { PageStatusBar } from '@/components/common/PageStatusBar';
import { SendingContext } from '@/components/common/sendingContext';
import { whenVisible } from '@/components/common/whenVisible';
import { useBackPress } from '@/platform/useBackPress';
import { usePageFocus } from '@/platform/usePageFocus';
import type { StoreSettings } from '@/records/settings/storeSettings';
import { flashes, logo } from '@/theme/firstPictures';
import { colors } from '@/theme/theme';
import { brandOf } from '@/theme/useBrand';
import { AuthButton, type AuthFooterProps, AuthLinks } from './AuthFooter';
import { AuthHeader, type AuthHeaderProps, HEADER_HEIGHT } from './AuthHeader';
import { AuthHeading, type AuthHeadingProps } from './AuthHeading';
import { AuthLogo, type LogoSize } from './AuthLogo';
import { SlideIn } from './SlideIn';
import { signInBackground } from './signInBackground';

type AuthTemplateProps = AuthHeaderProps &
  AuthHeadingProps &
  AuthFooterProps & {
    /** The company's colours and logo; before the company is known, ours. */
    customization?: StoreSettings | null | undefined;
    /**
     * The step's fields. Enter moves to the next one, and after the last presses the main button.
     */
    form?: ReactNode;
    /** The form is being sent: the fields are read-only until the answer is in. */
    isSending?: boolean;
    children?: ReactNode;
    /** Error message, unless it is shown under a field. */
    fault?: string | undefined;
    logoSize?: LogoSize;
    /** Leaves the full width to the form. */
    isOnboarding?: boolean;
    /** Title of the slide that the form shows, if the step has no title. */
    part?: string;
  };

/** Below this height a keyboard is open on a small phone: leave the room to the fields. */
const SHORT = 440;

/** Insets of the system's bars, plus a small margin. */
function useSafePadding() {
  const { top, bottom } = useSafeAreaInsets();
  if (Platform.OS === 'ios') return { top, bottom: bottom + 40 };
  return { top: Platform.OS === 'android' ? Math.max(top, 25) : top, bottom: bottom || 16 };
}

/** On a page with several steps: 1 if the member went forward, -1 if back. */
function useDirection(progress = 0): 1 | -1 {
  const [seen, setSeen] = useState<{ progress: number; direction: 1 | -1 }>({
    progress,
    direction: 1,
  });
  if (seen.progress !== progress)
    setSeen({ progress, direction: progress > seen.progress ? 1 : -1 });
  return seen.direction;
}

/**
 * The layout of every sign-in step. The main button stays at the bottom, above the keyboard; the
 * rest scrolls.
 */
export function AuthTemplate({ customization, isOnboarding = false, ...props }: AuthTemplateProps) {
  const { buttonConfig, titleConfig, isSending = false } = props;
  const loading = isSending || props.loading;
  const isFocused = useIsFocused();
  const place = usePageFocus(isFocused, props.part ?? titleConfig?.label);
  // Without a page below this one, the default Back would close the app.
  useBackPress(isFocused ? props.goBack : undefined);
  const brand = brandOf(customization);
  const window = useWindowDimensions();
  const [height, setHeight] = useState(window.height);
  const reserve = useSafePadding();
  const isShort = height < SHORT;
  const backgroundColor = signInBackground(brand);
  const direction = useDirection(props.progress);
  // Fields that can scroll must not end up under the header.
  const reservesHeader = props.progress !== undefined || (isShort && props.goBack !== undefined);
  const paddingTop = (reservesHeader ? 0 : reserve.top + 20) + Math.max(0, (height - 700) * 0.3);
  const paddingBottom = isShort ? 12 : reserve.bottom + 20;

  const isReady = buttonConfig && !buttonConfig.disabled;

  function submit() {
    if (isReady && !loading) buttonConfig.action();
  }

  return (
    <View ref={place} role="main" style={[styles.page, { backgroundColor }]}>
      <PageStatusBar on={colors.black} />
      {/*
        Clips the picture separately: if it overflowed the page, focusing a field could scroll it.
      */}
      <View style={styles.behind}>
        <Image source={flashes.light} contentFit="cover" style={{ height: window.height + 40 }} />
      </View>
      <AuthHeader
        {...props}
        // The main button shows its own spinner, unless it is disabled.
        loading={loading && !isReady}
        top={reserve.top}
        background={backgroundColor}
      />
      <KeyboardRoom>
        <View style={styles.column} onLayout={whenVisible((size) => setHeight(size.height))}>
          <Form onSubmit={submit}>
            {reservesHeader && <View style={{ height: reserve.top + HEADER_HEIGHT }} />}
            <KeyboardScroll
              page={titleConfig?.label}
              contentStyle={[styles.content, { paddingTop }, !isOnboarding && styles.sides]}
            >
              {!isShort && (
                <AuthLogo
                  source={brand((s) => s.general.logo, logo)}
                  size={props.logoSize ?? 'medium'}
                  pageHeight={height}
                />
              )}
              <SlideIn key={titleConfig?.label} direction={direction} style={styles.step}>
                <AuthHeading {...props} />
                <SendingContext value={isSending}>{props.form}</SendingContext>
                {props.children}
                {isShort && <AuthLinks {...props} />}
              </SlideIn>
            </KeyboardScroll>
            <View style={[styles.foot, isOnboarding && styles.waitingFoot, { paddingBottom }]}>
              <Outcome text={props.fault} isGood={false} style={!props.fault && styles.none} />
              <AuthButton {...props} loading={loading} brand={brand} />
              {!isShort && <AuthLinks {...props} />}
            </View>
          </Form>
        </View>
      </KeyboardRoom>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  behind: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  // On a desktop the fields would otherwise be as wide as the window.
  column: { alignSelf: 'center', flex: 1, maxWidth: 480, width: '100%' },
  content: { gap: 20, paddingBottom: 20 },
  sides: { paddingHorizontal: 20 },
  step: { flexGrow: 1, gap: 20 },
  foot: { gap: 16, paddingHorizontal: 20, paddingTop: 8 },
  // Takes no room while empty, but must exist for screen readers before its text.
  none: { position: 'absolute' },
  // Reserves the height of the button, which only appears on the last slide.
  waitingFoot: { minHeight: 99 },
});
