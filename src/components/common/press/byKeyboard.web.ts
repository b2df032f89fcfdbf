/** Roles that each key activates, besides buttons and native links. */
const KEYS: Record<string, string[]> = {
  ' ': ['checkbox', 'radio', 'switch', 'tab'],
  Enter: ['link'],
};

function press(event: KeyboardEvent) {
  const { target, key, repeat } = event;
  if (!(target instanceof HTMLElement) || target instanceof HTMLAnchorElement) return;
  // Held down, a key would press a button again and again.
  if (repeat && key === 'Enter' && target instanceof HTMLButtonElement) event.preventDefault();
  if (!KEYS[key]?.includes(target.getAttribute('role') ?? '')) return;
  // The page would scroll.
  event.preventDefault();
  if (!repeat) target.click();
}

/** Browsers don't scroll to a tile that is partly visible. */
function show({ target }: FocusEvent) {
  if (target instanceof HTMLElement && target.matches('[tabindex="0"]:focus-visible'))
    target.scrollIntoView({ block: 'nearest', inline: 'nearest' });
}

// On the way down: react-native-web lets nobody else hear of Enter.
document.addEventListener('keydown', press, true);
document.addEventListener('focusin', show);

export {};
