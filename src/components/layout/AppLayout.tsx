import { TabBarLayoutContext } from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useContext, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackgroundContext } from '@/components/common/background';
import { Image } from '@/components/common/Image';
import { KeyboardRoom } from '@/components/common/keyboard/KeyboardRoom';
import { useKeyboardHeight } from '@/components/common/keyboard/useKeyboardHeight';
import { PageStatusBar } from '@/components/common/PageStatusBar';
import { SendingContext } from '@/components/common/sendingContext';
import { whenVisible } from '@/components/common/whenVisible';
import { Tour } from '@/components/Tour/Tour';
import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import { usePageFocus } from '@/platform/usePageFocus';
import { colors, theme } from '@/theme/theme';
import { ConnectionBanners } from './ConnectionBanners';
import { BUTTON, DockedButton, type DockedButtonConfig } from './DockedButton';
import { FrameControls, type FrameControlsProps } from './FrameControls';
import { FrameScroll, type FrameScrollProps } from './FrameScroll';
import { useFreshLaunch } from './useFreshLaunch';

type AppLayoutProps<Row> = FrameScrollProps<Row> &
  FrameControlsProps & {
    /** Name of the page for screen readers in browsers, if it has no title. */
    name?: TextKey;
    /** Heading of the current part, if the page shows several in turn: each takes the focus. */
    part?: string | undefined;
    /** The content fills the screen and does not scroll. */
    isFlex?: boolean;
    /** As `isFlex`, but without space for what floats over the bottom. */
    isEdgeToEdge?: boolean;
    /** Identifies the list or page if a screen shows several: each starts at its top. */
    listKey?: string | undefined;
    /** Header that stays above the content. */
    header?: ReactNode;
    backgroundColor?: string | undefined;
    /** Colour of a sheet that goes down to the edge, drawn behind the bottom of the screen. */
    bottomColor?: string | undefined;
    backgroundImage?: number | string | null | undefined;
    /** The screen's main action, docked at the bottom. */
    semiButtonConfig?: DockedButtonConfig | undefined;
    /** Element that floats over the bottom of the content. */
    fixedFooter?: ReactNode;
    /** Covers the whole screen: the news that access is refused, for instance. */
    filter?: ReactNode;
    /** Sends no launch request when the screen opens. */
    cancelLaunchDispatch?: boolean;
  };

/** Height that the phone and the tab bar, if there is one, take at the bottom. */
function useBottomInset() {
  const { bottom } = useSafeAreaInsets();
  const isAboveTabBar = useContext(TabBarLayoutContext) !== undefined;
  const keyboard = useKeyboardHeight();
  // An open keyboard covers the tab bar and the phone's own space.
  return Math.max(0, bottom + (isAboveTabBar ? theme.bottomNav.height : 0) - keyboard);
}

/** Makes the page unreachable for keyboards and screen readers. */
const INERT: object = Platform.OS === 'web' ? { inert: true } : { 'aria-hidden': true };

/**
 * Layout of every signed-in screen. It scrolls the children, and the list below them, if any:
 *
 *     <AppLayout onRefreshMethod={load} refreshingState={isLoading}>…</AppLayout>
 *     <AppLayout list={{ data, renderItem, keyExtractor }} paginate={loadMore}>…</AppLayout>
 */
export function AppLayout<Row = never>(props: AppLayoutProps<Row>) {
  const {
    children,
    isEdgeToEdge,
    backgroundColor = colors.white,
    semiButtonConfig: button,
  } = props;
  const isFlex = props.isFlex || isEdgeToEdge;
  const { t } = useTexts();
  const { top } = useSafeAreaInsets();
  const bottom = useBottomInset();
  const isFocused = useIsFocused();
  const frame = usePageFocus(isFocused, props.part);
  const [floating, setFloating] = useState(0);
  const [isCovered, setIsCovered] = useState(false);
  // Reserve the button's height from the start, or the page jumps.
  const [covered, setCovered] = useState(button?.isHidden === undefined ? 0 : BUTTON + bottom);
  useFreshLaunch({ atOpening: !props.cancelLaunchDispatch });

  const controls = <FrameControls {...props} />;
  const space = (button ? covered : bottom) + floating;
  return (
    <View
      ref={frame}
      role="main"
      // With a label, phones would read out the whole page as one element.
      aria-label={props.name && Platform.OS === 'web' ? t(props.name) : undefined}
      style={[styles.frame, { backgroundColor, paddingTop: top }]}
    >
      {isFocused && <PageStatusBar on={backgroundColor} />}
      {props.backgroundImage && (
        <View style={styles.behind}>
          <Image source={props.backgroundImage} contentFit="cover" style={styles.picture} />
        </View>
      )}
      {props.bottomColor && (
        <View style={[styles.bottom, { backgroundColor: props.bottomColor }]} />
      )}
      <BackgroundContext value={backgroundColor}>
        <KeyboardRoom>
          <View {...(isCovered && INERT)} style={styles.content}>
            <ConnectionBanners />
            {props.header}
            <SendingContext value={button?.isSending ?? false}>
              {isFlex ? (
                <View
                  style={[styles.content, !isEdgeToEdge && { paddingBottom: Math.max(space, 30) }]}
                >
                  {controls}
                  {children}
                </View>
              ) : (
                <FrameScroll key={props.listKey} {...props} bottom={space}>
                  {controls}
                  {children}
                </FrameScroll>
              )}
            </SendingContext>
            {button && <DockedButton {...button} bottom={bottom} onCover={setCovered} />}
            {props.fixedFooter && (
              <View
                onLayout={whenVisible(({ height }) => setFloating(height))}
                style={[styles.floating, { bottom }]}
              >
                {props.fixedFooter}
              </View>
            )}
          </View>
        </KeyboardRoom>
      </BackgroundContext>
      {props.filter}
      <Tour onCover={setIsCovered} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  // Clip the picture: browsers scroll the frame to show a field, as far as anything overflows.
  behind: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  picture: { height: '120%', width: '100%' },
  // Colours the bottom of the screen, beginning lower than any sheet.
  bottom: { bottom: 0, height: '30%', left: 0, position: 'absolute', right: 0 },
  content: { flex: 1 },
  floating: {
    alignItems: 'center',
    left: 0,
    pointerEvents: 'box-none',
    position: 'absolute',
    right: 0,
    zIndex: 11,
  },
});
