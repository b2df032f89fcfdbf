import type { ReactElement } from 'react';

type ModalQueueProps = {
  isWanted: boolean;
  /** Draws the modal with these props. */
  children: (turn: { visible: boolean; onDismiss?: (() => void) | undefined }) => ReactElement;
};

/** Decides when a modal may open. Only iOS makes it wait; see `ModalQueue.ios.tsx`. */
export function ModalQueue({ isWanted, children }: ModalQueueProps) {
  return children({ visible: isWanted });
}
