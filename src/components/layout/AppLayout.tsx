import { TabBarLayoutContext } from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useContext, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Image } from '@/components/common/Image';
import { KeyboardRoom } from '@/components/common/KeyboardRoom';
import { SemiButton } from '@/components/common/SemiButton';
import { useKeyboardHeight } from '@/components/common/useKeyboardHeight';
import { Tour } from '@/components/Tour/Tour';
import { colors, theme } from '@/theme/theme';
import { isColorLight } from '@/utils/isColorLight';
import { ConnectionBanners } from './ConnectionBanners';
import { FrameControls, type FrameControlsProps } from './FrameControls';
import { FrameScroll, type FrameScrollProps } from './FrameScroll';
import { Ground } from './ground';
import { useFreshLaunch } from './useFreshLaunch';

type AppLayoutProps<Row> = FrameScrollProps<Row> &
  FrameControlsProps & {
    /** The content fills the screen and does not scroll. */
    isFlex?: boolean;
    /** Stays above the content. */
    header?: ReactNode;
    backgroundColor?: string | undefined;
    backgroundImage?: number | string | null | undefined;
    /** The screen's main action, docked at its foot. */
    semiButtonConfig?:
      | { label: string; action?: () => void; disabled?: boolean; loading?: boolean }
      | undefined;
    /** Floats over the foot of the content. */
    fixedFooter?: ReactNode;
    /** Covers the whole screen: the news that access is refused, for instance. */
    filter?: ReactNode;
    /** Sends no launch request when the screen opens. */
    cancelLaunchDispatch?: boolean;
  };

/** What the tab bar, if there is one, or else the phone itself takes of the screen's foot. */
function useFoot() {
  const { bottom } = useSafeAreaInsets();
  const isAboveTabBar = useContext(TabBarLayoutContext) !== undefined;
  const keyboard = useKeyboardHeight();
  // The keyboard lies over both.
  return Math.max(0, bottom + (isAboveTabBar ? theme.bottomNav.height : 0) - keyboard);
}

/**
 * The frame of every signed-in screen. It scrolls the children, or a list under them:
 *
 *     <AppLayout onRefreshMethod={load} refreshingState={isLoading}>…</AppLayout>
 *     <AppLayout list={{ data, renderItem, keyExtractor }} paginate={loadMore}>…</AppLayout>
 */
export function AppLayout<Row = never>(props: AppLayoutProps<Row>) {
  const { children, isFlex, backgroundColor = colors.white, semiButtonConfig: button } = props;
  const { top } = useSafeAreaInsets();
  const foot = useFoot();
  const isFocused = useIsFocused();
  const [floating, setFloating] = useState(0);
  useFreshLaunch({ atOpening: !props.cancelLaunchDispatch });

  const controls = <FrameControls {...props} ground={backgroundColor} />;
  const space = (button ? CORNER : foot) + floating;
  return (
    <View role="main" style={[styles.frame, { backgroundColor, paddingTop: top }]}>
      {isFocused && (
        <StatusBar
          animated
          barStyle={isColorLight(backgroundColor) ? 'dark-content' : 'light-content'}
        />
      )}
      {props.backgroundImage && (
        <Image source={props.backgroundImage} contentFit="cover" style={styles.picture} />
      )}
      <Ground value={backgroundColor}>
        <KeyboardRoom>
          <View style={styles.content}>
            <ConnectionBanners />
            {props.header}
            {isFlex ? (
              <View style={[styles.content, { paddingBottom: Math.max(space, 30) }]}>
                {children}
                {controls}
              </View>
            ) : (
              <FrameScroll {...props} foot={space}>
                {controls}
                {children}
              </FrameScroll>
            )}
            {button && (
              <SemiButton
                label={button.label}
                onPress={button.action}
                disabled={button.disabled}
                loading={button.loading}
                style={[styles.docked, { paddingBottom: 20 + foot }]}
              />
            )}
            {props.fixedFooter && (
              <View
                onLayout={({ nativeEvent }) => setFloating(nativeEvent.layout.height)}
                style={[styles.floating, { bottom: foot }]}
              >
                {props.fixedFooter}
              </View>
            )}
          </View>
        </KeyboardRoom>
      </Ground>
      {props.filter}
      <Tour />
    </View>
  );
}

/** The docked button's round corners lie over the content. */
const CORNER = 25;

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  picture: { height: '120%', left: 0, position: 'absolute', top: 0, width: '100%' },
  content: { flex: 1 },
  docked: { marginTop: -CORNER, position: 'relative' },
  floating: {
    alignItems: 'center',
    left: 0,
    pointerEvents: 'box-none',
    position: 'absolute',
    right: 0,
    zIndex: 11,
  },
});
