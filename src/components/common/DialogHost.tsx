import { useSyncExternalStore } from 'react';
import { Dialog } from './Dialog';
import { currentDialog, subscribe } from './showDialog';

/** Draws what `showDialog` asks for. The app has one, at its root. */
export function DialogHost() {
  const dialog = useSyncExternalStore(subscribe, currentDialog);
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
    >
      {text}
    </Dialog>
  );
}
