import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';
import { PanResponder, StyleSheet, View } from 'react-native';
import { shades } from '../shades';

/** Pull distance, or speed on release, that closes a sheet. */
const [FAR, FAST] = [90, 0.6];
/** How far a finger may move during a press. */
const SLIP = 6;

interface Pulled {
  /** Moves the panel down with the finger. */
  pull(distance: number): void;
  /** Called on release: the panel moves back unless it closes. */
  release(isClosing: boolean): void;
}

/** Provided by the panel that the grip moves. */
export const PulledContext = createContext<Pulled>({ pull() {}, release() {} });

/** The upper edge of a sheet: pulled down, it closes the sheet. */
export function Grip({ onClose, children }: { onClose: () => void; children: ReactNode }) {
  const { pull, release } = useContext(PulledContext);
  const [isClosing, setIsClosing] = useState(false);
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      // Respond from the start: a fast mouse soon leaves the grip.
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponder: (_event, { dy, dx }) => dy > SLIP && dy > Math.abs(dx),
      onPanResponderMove: (_event, { dy }) => pull(Math.max(0, dy)),
      onPanResponderRelease(_event, { dy, vy }) {
        const isEnough = dy > FAR || (dy > SLIP && vy > FAST);
        release(isEnough);
        setIsClosing(isEnough);
      },
      onPanResponderTerminate: () => release(false),
    }),
  );

  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (isClosing) close();
  }, [isClosing]);

  return (
    <View {...panHandlers} style={[styles.grip, OWN_TOUCH]}>
      <View style={styles.bar} />
      {children}
    </View>
  );
}

/** Keeps browsers from reloading the page on a pull. Phones ignore this. */
const OWN_TOUCH: object = { touchAction: 'none' };

const styles = StyleSheet.create({
  grip: { cursor: 'auto', userSelect: 'none' },
  bar: {
    alignSelf: 'center',
    backgroundColor: shades.tint,
    borderRadius: 2,
    height: 4,
    marginBottom: 8,
    marginTop: 8,
    width: 40,
  },
});
