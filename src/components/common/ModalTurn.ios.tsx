import { createContext, useContext, useEffect, useState } from 'react';
import type { ModalTurn as Other } from './ModalTurn';

type Open = () => void;

/** Where one modal at a time can be: over the app, or over another modal. */
function createPlace() {
  /** The first has its turn. */
  let line: Open[] = [];
  return {
    ask(open: Open) {
      line.push(open);
      if (line[0] === open) open();
    },
    leave(open: Open) {
      const wasFirst = line[0] === open;
      line = line.filter((other) => other !== open);
      if (wasFirst) line[0]?.();
    },
    isFirst: (open: Open) => line[0] === open,
  };
}

const Place = createContext(createPlace());

/** iOS says nothing of a modal that it never showed, or that went with its screen. */
const LONGEST_WAY_OUT = 450;

/**
 * iOS refuses to open a modal while another one is there or still on its way out, and never tries
 * again (React Native issue 48611). So each waits for its turn.
 */
export const ModalTurn: typeof Other = ({ isWanted, children }) => {
  const place = useContext(Place);
  const [inside] = useState(createPlace);
  const [isOpen, setIsOpen] = useState(false);
  const [leave, setLeave] = useState<() => void>();

  useEffect(() => {
    if (!isWanted) return;
    const open = () => setIsOpen(true);
    place.ask(open);
    return () => {
      setIsOpen(false);
      if (!place.isFirst(open)) return place.leave(open);
      const timer = setTimeout(() => place.leave(open), LONGEST_WAY_OUT);
      setLeave(() => () => {
        clearTimeout(timer);
        place.leave(open);
      });
    };
  }, [isWanted, place]);

  return (
    <Place value={inside}>{children({ visible: isWanted && isOpen, onDismiss: leave })}</Place>
  );
};
