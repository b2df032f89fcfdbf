import { createContext, useContext, useEffect, useState } from 'react';
import type { ModalQueue as Other } from './ModalQueue';

type Open = () => void;

/** Where one modal at a time can be: over the app, or over another modal. */
function createPlace() {
  /** The first has its turn. */
  let line: Open[] = [];
  let onFree: (() => void) | undefined;
  return {
    /** Runs it once no modal is here, at once if there is none. */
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

const Place = createContext(createPlace());

/** iOS says nothing of a modal that it never showed, or that went with its screen. */
const MAX_CLOSING_MS = 450;

/**
 * iOS refuses to open a modal while another one is there or still on its way out, and never tries
 * again (React Native issue 48611). So each waits for its turn. One that closes under another stays
 * for good, unseen, and takes all touches (issue 54856). So it waits for those over it.
 */
export const ModalQueue: typeof Other = ({ isWanted, children }) => {
  const place = useContext(Place);
  const [inside] = useState(createPlace);
  const [isOpen, setIsOpen] = useState(false);
  const [leave, setLeave] = useState<() => void>();

  useEffect(() => {
    if (!isWanted) return;
    const open = () => setIsOpen(true);
    function close() {
      setIsOpen(false);
      if (!place.isFirst(open)) return place.leave(open);
      const timer = setTimeout(() => place.leave(open), MAX_CLOSING_MS);
      setLeave(() => () => {
        clearTimeout(timer);
        place.leave(open);
      });
    }
    place.ask(open);
    return () => inside.whenFree(close);
  }, [isWanted, place, inside]);

  return <Place value={inside}>{children({ visible: isOpen, onDismiss: leave })}</Place>;
};
