import { device, fire } from './app.ts';

const last = (selector: string) => [...document.querySelectorAll(selector)].at(-1);

const openModal = () => last('[data-view$="ModalHostView"]:not([hidden])');

/** Android's Back button. While a modal is open, the system only notifies the modal. */
function pressKey() {
  const modal = openModal();
  if (modal) fire(modal, 'topRequestClose');
  else device('hardwareBackPress');
}

/** An iPhone's swipe from the edge. Modals ignore it: members tap beside them instead. */
function swipe() {
  const page = last('[data-view="RNSScreenStack"] > :last-child');
  if (openModal()) {
    const beside = document.elementFromPoint(1, 1);
    if (beside) fire(beside, 'topClick');
  } else if (page?.previousElementSibling) fire(page, 'topDismissed', { dismissCount: 1 });
}

export function goBack(os: 'android' | 'ios') {
  if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
  if (os === 'android') pressKey();
  else swipe();
}
