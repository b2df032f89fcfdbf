import { DialogHost } from './DialogHost';
import { BareModal, type ModalProps } from './modal/BareModal';

/** A panel over the dimmed screen. Dialogs that are asked for meanwhile show over it. */
export function Modal({ children, ...props }: ModalProps) {
  return (
    <BareModal {...props}>
      {children}
      {props.isVisible && <DialogHost />}
    </BareModal>
  );
}
