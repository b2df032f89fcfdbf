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

/** Pulled so far, or let go so fast, a sheet closes. */
const [FAR, FAST] = [90, 0.6];
/** So far a finger may slip on a press. */
const SLIP = 6;

interface Pulled {
  /** The panel follows the finger down. */
  pull(distance: number): void;
  /** It was let go: back to its place, unless it closes. */
  letGo(isClosing: boolean): void;
}

/** Given by the panel that a grip moves. */
export const PulledContext = createContext<Pulled>({ pull() {}, letGo() {} });

/** The upper edge of a sheet: pulled down, it closes the sheet. */
export function Grip({ onClose, children }: { onClose: () => void; children: ReactNode }) {
  const { pull, letGo } = useContext(PulledContext);
  const [isClosing, setIsClosing] = useState(false);
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      // From the start: a fast mouse is soon beside it.
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponder: (_event, { dy, dx }) => dy > SLIP && dy > Math.abs(dx),
      onPanResponderMove: (_event, { dy }) => pull(Math.max(0, dy)),
      onPanResponderRelease(_event, { dy, vy }) {
        const isEnough = dy > FAR || (dy > SLIP && vy > FAST);
        letGo(isEnough);
        setIsClosing(isEnough);
      },
      onPanResponderTerminate: () => letGo(false),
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

/** Else a browser takes the pull for its own, and loads the page anew. Phones know no such style. */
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
