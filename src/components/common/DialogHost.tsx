import { useEffect, useId, useSyncExternalStore } from 'react';
import { Dialog } from './Dialog';
import { addHost, dialogOf, subscribe } from './showDialog';

/**
 * Draws the dialogs of `showDialog`. The app's root has one, and so has each modal: over an open
 * modal, phones show only its own children.
 */
export function DialogHost() {
  const name = useId();
  const dialog = useSyncExternalStore(subscribe, () => dialogOf(name));
  useEffect(() => addHost(name), [name]);
  if (!dialog) return null;
  const { title = '', text, confirm, cancel, answer } = dialog;
  return (
    <Dialog
      isVisible
      title={title}
      confirm={confirm}
      cancel={cancel}
      onConfirm={() => answer(true)}
      onCancel={() => answer(false)}
      onClose={() => answer(undefined)}
    >
      {text}
    </Dialog>
  );
}
