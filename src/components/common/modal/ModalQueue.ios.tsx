import { createContext, useContext, useEffect, useState } from 'react';
import type { ModalQueue as Other } from './ModalQueue';

type Open = () => void;

/** A layer for one modal at a time: over the app, or over another modal. */
function createLayer() {
  /** Waiting modals; the first one is open. */
  let line: Open[] = [];
  let onFree: (() => void) | undefined;
  return {
    /** Calls `run` as soon as no modal is left in this layer. */
    whenFree(run: () => void) {
      if (line.length === 0) run();
      else onFree = run;
    },
    ask(open: Open) {
      line.push(open);
      if (line[0] === open) open();
    },
    leave(open: Open) {
      const wasFirst = line[0] === open;
      line = line.filter((other) => other !== open);
      if (wasFirst) line[0]?.();
      if (line.length > 0) return;
      onFree?.();
      onFree = undefined;
    },
    isFirst: (open: Open) => line[0] === open,
  };
}

const Layer = createContext(createLayer());

/** Longest wait for `onDismiss`, which iOS omits if the modal never showed or lost its screen. */
const MAX_CLOSING_MS = 450;

/**
 * iOS can't open a modal while another one is open or closing, and never retries (React Native
 * issue 48611): so modals take turns. A modal that closes under another one stays, invisible, and
 * blocks all touches (issue 54856): so it waits for those over it.
 */
export const ModalQueue: typeof Other = ({ isWanted, children }) => {
  const layer = useContext(Layer);
  const [inside] = useState(createLayer);
  const [isOpen, setIsOpen] = useState(false);
  const [leave, setLeave] = useState<() => void>();

  useEffect(() => {
    if (!isWanted) return;
    const open = () => setIsOpen(true);
    function close() {
      setIsOpen(false);
      if (!layer.isFirst(open)) return layer.leave(open);
      const timer = setTimeout(() => layer.leave(open), MAX_CLOSING_MS);
      setLeave(() => () => {
        clearTimeout(timer);
        layer.leave(open);
      });
    }
    layer.ask(open);
    return () => inside.whenFree(close);
  }, [isWanted, layer, inside]);

  return <Layer value={inside}>{children({ visible: isOpen, onDismiss: leave })}</Layer>;
};
