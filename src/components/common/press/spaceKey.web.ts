/** What the space bar presses besides buttons, for which react-native-web sees to it. */
const ROLES = ['checkbox', 'radio', 'switch', 'tab'];

document.addEventListener('keydown', (event) => {
  const { target, key } = event;
  if (key !== ' ' || !(target instanceof HTMLElement)) return;
  if (!ROLES.includes(target.getAttribute('role') ?? '')) return;
  // The page would scroll.
  event.preventDefault();
  target.click();
});

export {};
