import { useEffect, useEffectEvent, useRef } from 'react';
import { type HostInstance, StyleSheet, View, type ViewStyle } from 'react-native';
import { Spinner } from '@/components/common/Spinner';
import { colors, theme } from '@/theme/theme';
import { watchPulls } from './pullDown';
import type { RefreshControl as Native } from './RefreshControl';

const DISC = 40;
/** Where the disc stands while the page refreshes. */
const REFRESHING_AT = 60;

/** `down`: how far the disc has come out of the upper edge. */
function moveDisc(disc: HTMLElement, down: number, isPulled: boolean) {
  disc.style.transition = isPulled ? 'none' : 'transform 200ms, visibility 200ms';
  disc.style.transform = `translateY(${down - DISC}px)`;
  disc.style.visibility = down > 0 ? 'visible' : 'hidden';
}

/** Browsers lack this control: a disc follows the finger or the mouse. */
export const RefreshControl: typeof Native = ({ refreshing, onRefresh, style, children }) => {
  const host = useRef<HostInstance>(null);
  const disc = useRef<HostInstance>(null);
  const settle = useEffectEvent(() =>
    moveDisc(disc.current as unknown as HTMLElement, refreshing ? REFRESHING_AT : 0, false),
  );
  const release = useEffectEvent((isFarEnough: boolean) => {
    if (isFarEnough && !refreshing) onRefresh();
    settle();
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the disc stands where `refreshing` says
  useEffect(() => settle(), [refreshing]);

  useEffect(() => {
    const node = host.current as unknown as HTMLElement;
    return watchPulls(node, node.lastElementChild as HTMLElement, {
      moved: (distance) => moveDisc(disc.current as unknown as HTMLElement, distance, true),
      ended: (isFarEnough) => release(isFarEnough),
    });
  }, []);

  return (
    <View ref={host} style={[style, styles.host]}>
      <View ref={disc} aria-hidden={!refreshing} style={[styles.disc, unseen]}>
        <Spinner on={colors.white} />
      </View>
      {children}
    </View>
  );
};

/** Otherwise the disc's shadow shows at the top of each new page. */
const unseen = { visibility: 'hidden' } as ViewStyle;

const styles = StyleSheet.create({
  host: { overflow: 'hidden' },
  disc: {
    alignItems: 'center',
    alignSelf: 'center',
    backgroundColor: colors.white,
    borderRadius: DISC / 2,
    boxShadow: theme.shadow,
    height: DISC,
    justifyContent: 'center',
    position: 'absolute',
    top: 0,
    // Start position; `moveDisc` moves it from there.
    transform: [{ translateY: -DISC }],
    width: DISC,
    zIndex: 20,
  },
});
