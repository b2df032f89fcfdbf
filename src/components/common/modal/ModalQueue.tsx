import type { ReactElement } from 'react';

type ModalQueueProps = {
  isWanted: boolean;
  /** Draws the modal with what the phone wants to know. */
  children: (turn: { visible: boolean; onDismiss?: (() => void) | undefined }) => ReactElement;
};

/** Says when a modal may open. Only iOS can't do it at any time; see there. */
export function ModalQueue({ isWanted, children }: ModalQueueProps) {
  return children({ visible: isWanted });
}
