import { BareModal, type ModalProps } from './BareModal';
import { DialogHost } from './DialogHost';

/** A panel over the dimmed screen. Dialogs that are asked for meanwhile show over it. */
export function Modal({ children, ...props }: ModalProps) {
  return (
    <BareModal {...props}>
      {children}
      {props.isVisible && <DialogHost />}
    </BareModal>
  );
}
