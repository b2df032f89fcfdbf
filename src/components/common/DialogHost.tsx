import { useEffect, useId, useSyncExternalStore } from 'react';
import { Dialog } from './Dialog';
import { addHost, dialogOf, subscribe } from './showDialog';

/**
 * Draws what `showDialog` asks for. The app has one at its root, and each modal has one: phones show
 * nothing over an open modal but what belongs to it.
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
