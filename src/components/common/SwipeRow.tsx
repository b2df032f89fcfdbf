import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import {
  Animated,
  Easing,
  PanResponder,
  Platform,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useTexts } from '@/localization/useTexts';
import { colors } from '@/theme/theme';
import { useReducedMotion } from '@/utils/useReducedMotion';
import { Icon } from './Icon';
import { swallowClick } from './list/swallowClick';
import { Pressable, TOUCH_TARGET } from './Pressable';

/** Distance by which a row opens, and by which it hints that it can. */
const [ROOM, HINT] = [100, 80];
/** Pull distance that removes a row, if it can be swiped away. */
const AWAY = 250;
/** How far a finger may move during a press. */
const SLIP = 6;

type PulledTo = 'closed' | 'open' | 'away';

interface Pull {
  /** How far the row can be pulled. */
  reach: number;
  begin(): void;
  end(to: PulledTo): void;
}

function pullOf(left: Animated.Value, { reach, begin, end }: Pull) {
  let start = 0;
  const positionAt = (dx: number) => Math.min(0, Math.max(-reach, start + dx));
  const resultOf = (dx: number): PulledTo => {
    if (positionAt(dx) < -AWAY) return 'away';
    return positionAt(dx) < -ROOM / 2 ? 'open' : 'closed';
  };
  return PanResponder.create({
    onMoveShouldSetPanResponder: (_event, { dx, dy }) =>
      Math.abs(dx) > SLIP && Math.abs(dx) > Math.abs(dy),
    onPanResponderGrant() {
      begin();
      left.stopAnimation((now) => {
        start = now;
      });
    },
    onPanResponderMove: (_event, { dx }) => left.setValue(positionAt(dx)),
    // A fast swipe counts as a longer one.
    onPanResponderRelease(_event, { dx, vx }) {
      swallowClick();
      end(resultOf(dx + vx * 100));
    },
    onPanResponderTerminate: (_event, { dx }) => end(resultOf(dx)),
    onPanResponderTerminationRequest: () => false,
  });
}

function moves(left: Animated.Value) {
  const to = (toValue: number, duration: number, easing = Easing.out(Easing.cubic)) =>
    Animated.timing(left, { duration, easing, toValue, useNativeDriver: Platform.OS !== 'web' });
  return {
    settle: (toValue: number, isStill: boolean) => to(toValue, isStill ? 0 : 200),
    hint: () => Animated.sequence([to(-HINT, 500), Animated.delay(200), to(0, 750, Easing.bounce)]),
  };
}

type SwipeRowProps = {
  /** Names the row for screen readers: there may be twenty. */
  label: string;
  children: ReactNode;
  /** The buttons behind the row's right end. */
  behind: ReactNode;
  isOpen: boolean;
  onChange: (isOpen: boolean) => void;
  /** Called when the row has been swiped away. Undefined: it can only be opened. */
  onPulledAway?: () => void;
  /** Moves the row briefly to reveal the buttons, each time this becomes true. */
  hints?: boolean;
};

/**
 * A row that can be swiped aside to reach the buttons behind it, or opened by the dots in its upper
 * right corner. Leave that corner free.
 */
export function SwipeRow({ label, children, behind, isOpen, onChange, ...props }: SwipeRowProps) {
  const { onPulledAway, hints = false } = props;
  const { t } = useTexts();
  const isStill = useReducedMotion();
  const { width } = useWindowDimensions();
  const [left] = useState(() => new Animated.Value(0));
  const [move] = useState(() => moves(left));
  const [isMoving, setIsMoving] = useState(false);
  const [pulls, setPulls] = useState(0);
  const [pulled, setPulled] = useState<{ to: PulledTo }>();
  const [{ panHandlers }] = useState(() =>
    pullOf(left, {
      reach: onPulledAway ? Number.POSITIVE_INFINITY : ROOM,
      begin() {
        setIsMoving(true);
        setPulls((before) => before + 1);
      },
      end: (to) => setPulled({ to }),
    }),
  );

  const isAway = pulled?.to === 'away';
  const tell = useEffectEvent((to: PulledTo) =>
    to === 'away' ? onPulledAway?.() : onChange(to === 'open'),
  );
  useEffect(() => {
    if (pulled) tell(pulled.to);
  }, [pulled]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: back to its place after each pull
  useEffect(() => {
    const animation = move.settle(isAway ? -width : isOpen ? -ROOM : 0, isStill);
    animation.start(({ finished }) => finished && setIsMoving(false));
    return () => animation.stop();
  }, [isOpen, pulled, isStill, move]);

  const hint = useEffectEvent(() => {
    if (isOpen || isStill) return;
    setIsMoving(true);
    move.hint().start(({ finished }) => finished && setIsMoving(false));
  });
  useEffect(() => {
    if (!hints) return;
    const timer = setTimeout(() => hint(), 500);
    return () => clearTimeout(timer);
  }, [hints]);

  return (
    <View>
      <Animated.View
        {...panHandlers}
        style={[styles.row, OWN_TOUCH, { transform: [{ translateX: left }] }]}
      >
        {children}
        <Pressable
          label={`${t('common_more')}: ${label}`}
          aria-expanded={isOpen}
          onPress={() => onChange(!isOpen)}
          style={styles.dots}
        >
          <Icon name="more-vertical" size={20} color={colors.grey} />
        </Pressable>
      </Animated.View>
      {(isOpen || isMoving) && (
        // Each pull resets a delete button that waits for confirmation.
        <View key={pulls} style={styles.behind}>
          {behind}
        </View>
      )}
    </View>
  );
}

/** Browsers scroll vertically, and leave horizontal swipes to us. Phones ignore this. */
const OWN_TOUCH: object = { touchAction: 'pan-y' };

const styles = StyleSheet.create({
  row: { cursor: 'auto', userSelect: 'none', zIndex: 1 },
  dots: {
    alignItems: 'center',
    height: TOUCH_TARGET,
    justifyContent: 'center',
    position: 'absolute',
    right: 0,
    top: 0,
    width: TOUCH_TARGET,
  },
  // Keeps the buttons near the top of a row that is taller than the screen.
  behind: {
    alignItems: 'flex-end',
    bottom: 0,
    gap: 8,
    justifyContent: 'center',
    maxHeight: 220,
    position: 'absolute',
    right: 0,
    top: 0,
    width: ROOM,
  },
});
