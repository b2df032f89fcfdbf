/** Roles that each key activates, besides buttons and native links. */
const KEYS: Record<string, string[]> = {
  ' ': ['checkbox', 'radio', 'switch', 'tab'],
  Enter: ['link'],
};

function press(event: KeyboardEvent) {
  const { target, key, repeat } = event;
  if (!(target instanceof HTMLElement) || target instanceof HTMLAnchorElement) return;
  // A held key must press the button only once.
  if (repeat && key === 'Enter' && target instanceof HTMLButtonElement) event.preventDefault();
  if (!KEYS[key]?.includes(target.getAttribute('role') ?? '')) return;
  // Keep the space bar from scrolling the page.
  event.preventDefault();
  if (!repeat) target.click();
}

/** Browsers don't scroll to a tile that is partly visible. */
function show({ target }: FocusEvent) {
  if (target instanceof HTMLElement && target.matches('[tabindex="0"]:focus-visible'))
    target.scrollIntoView({ block: 'nearest', inline: 'nearest' });
}

// In the capture phase, as React Native for Web stops the propagation of Enter.
document.addEventListener('keydown', press, true);
document.addEventListener('focusin', show);

export {};
