import { device, fire } from './app.ts';

const last = (selector: string) => [...document.querySelectorAll(selector)].at(-1);

const openModal = () => last('[data-view$="ModalHostView"]:not([hidden])');

/** The key of Android. With a modal open the system asks that alone. */
function pressKey() {
  const modal = openModal();
  if (modal) fire(modal, 'topRequestClose');
  else device('hardwareBackPress');
}

/** The swipe from an iPhone's edge. It does nothing to a modal: there a member presses beside it. */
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
