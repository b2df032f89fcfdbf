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
    /** The step's fields. The return key leads through them and presses the main button. */
    form?: ReactNode;
    children?: ReactNode;
    /** What went wrong, where it has no place under the one field. */
    fault?: string | undefined;
    logoSize?: LogoSize;
    /** Leaves the full width to the form. */
    isOnboarding?: boolean;
    /** The title of what the form shows now, where the step has none. */
    part?: string;
  };

/** With less height than this a keyboard is open on a small phone: the fields need all of it. */
const SHORT = 440;

/** What the system's bars take, and the little that keeps the page from touching them. */
function useSafePadding() {
  const { top, bottom } = useSafeAreaInsets();
  if (Platform.OS === 'ios') return { top, bottom: bottom + 40 };
  return { top: Platform.OS === 'android' ? Math.max(top, 25) : top, bottom: bottom || 16 };
}

/** Whether the member goes on or back, where one page shows several steps. */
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
 * The frame of every sign-in step. The main button stays at the foot, above the keyboard; what is
 * over it scrolls when it has to.
 */
export function AuthTemplate({ customization, isOnboarding = false, ...props }: AuthTemplateProps) {
  const { buttonConfig, titleConfig, loading = false } = props;
  const isFocused = useIsFocused();
  const place = usePageFocus(isFocused, props.part ?? titleConfig?.label);
  // Nothing may lie beneath a step that has a way back: the app would close.
  useBackPress(isFocused ? props.goBack : undefined);
  const brand = brandOf(customization);
  const window = useWindowDimensions();
  const [height, setHeight] = useState(window.height);
  const reserve = useSafePadding();
  const isShort = height < SHORT;
  const backgroundColor = signInBackground(brand);
  const direction = useDirection(props.progress);
  // Where the fields are about to scroll, they must not come to lie under the head.
  const isHeadApart = props.progress !== undefined || (isShort && props.goBack !== undefined);
  const paddingTop = (isHeadApart ? 0 : reserve.top + 20) + Math.max(0, (height - 700) * 0.3);
  const paddingBottom = isShort ? 12 : reserve.bottom + 20;

  const isReady = buttonConfig && !buttonConfig.disabled;

  function submit() {
    if (isReady && !loading) buttonConfig.action();
  }

  return (
    <View ref={place} role="main" style={[styles.page, { backgroundColor }]}>
      <PageStatusBar on={colors.black} />
      {/* Cut off in a box of its own: the page would scroll to a field if it were taller inside. */}
      <View style={styles.behind}>
        <Image source={flashes.light} contentFit="cover" style={{ height: window.height + 40 }} />
      </View>
      <AuthHeader
        {...props}
        // As a rule the button itself shows that it works.
        loading={loading && !isReady}
        top={reserve.top}
        background={backgroundColor}
      />
      <KeyboardRoom>
        <View style={styles.column} onLayout={whenVisible((size) => setHeight(size.height))}>
          <Form onSubmit={submit}>
            {isHeadApart && <View style={{ height: reserve.top + HEADER_HEIGHT }} />}
            <KeyboardScroll
              page={titleConfig?.label}
              contentStyle={[styles.content, { paddingTop }, !isOnboarding && styles.sides]}
            >
              {!isShort && (
                <AuthLogo
                  source={brand((s) => s.general.logo, logo)}
                  size={props.logoSize ?? 'medium'}
                  page={height}
                />
              )}
              <SlideIn key={titleConfig?.label} direction={direction} style={styles.step}>
                <AuthHeading {...props} />
                {props.form}
                {props.children}
                {isShort && <AuthLinks {...props} />}
              </SlideIn>
            </KeyboardScroll>
            <View style={[styles.foot, isOnboarding && styles.waitingFoot, { paddingBottom }]}>
              <Outcome text={props.fault} isGood={false} style={!props.fault && styles.none} />
              <AuthButton {...props} brand={brand} />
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
  // Leaves no gap, but is there for screen readers before the text comes.
  none: { position: 'absolute' },
  // The button comes with the last slide: nothing moves then.
  waitingFoot: { minHeight: 99 },
});
