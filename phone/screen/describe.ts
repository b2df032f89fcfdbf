import type { Props } from '../messages.ts';

const ROLES: Record<string, string> = {
  header: 'heading',
  image: 'img',
  imagebutton: 'button',
  adjustable: 'slider',
};

const STATES = ['busy', 'checked', 'disabled', 'expanded', 'selected'] as const;

function roleOf(name: string, { role, accessibilityRole, accessibilityLabel }: Props): string {
  if (/ModalHostView$/.test(name)) return 'dialog';
  const own = accessibilityLabel && /Image$/.test(name) ? 'img' : '';
  const given = String(role ?? accessibilityRole ?? own);
  return ROLES[given] ?? given;
}

/** Gives an element the role, name and state that a phone's screen reader would find. */
export function describe(element: HTMLElement, name: string, props: Props) {
  const role = roleOf(name, props);
  const isHidden =
    props.accessibilityElementsHidden || props.importantForAccessibility === 'no-hide-descendants';
  const marks: Record<string, unknown> = {
    role: role || undefined,
    'aria-label': props.accessibilityLabel,
    'aria-hidden': isHidden || undefined,
    // Headings have no levels on phones.
    'aria-level': role === 'heading' ? 1 : undefined,
    tabindex: role ? 0 : undefined,
  };
  const states = (props.accessibilityState ?? {}) as Props;
  for (const state of STATES) marks[`aria-${state}`] = states[state];
  for (const [mark, value] of Object.entries(marks)) {
    if (value === undefined || value === null) element.removeAttribute(mark);
    else element.setAttribute(mark, String(value));
  }
  // On phones, a modal has no name except its text.
  if (role === 'dialog') element.ariaLabelledByElements = [element];
}
