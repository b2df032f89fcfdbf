type Content = {
  title?: string;
  text?: string;
  confirm: string;
  /** Undefined: there is only the confirm button. */
  cancel?: string;
};

/** Undefined: closed without an answer. */
type Answer = boolean | undefined;

type ShownDialog = Content & { answer: (confirmed: Answer) => void };

let waiting: readonly ShownDialog[] = [];
/** Places that can draw a dialog: the app, and each open modal. The last one does. */
let hosts: readonly string[] = [];
const listeners = new Set<() => void>();

function tell() {
  for (const listener of listeners) listener();
}

function change(next: readonly ShownDialog[]) {
  waiting = next;
  tell();
}

/**
 * Shows a dialog from anywhere, and returns whether the member confirmed it. Dialogs queue up.
 * Unlike React Native's `Alert`, this also works in browsers.
 */
export function showDialog(content: Content): Promise<Answer> {
  return new Promise((resolve) => {
    const dialog: ShownDialog = {
      ...content,
      answer(confirmed) {
        change(waiting.filter((other) => other !== dialog));
        resolve(confirmed);
      },
    };
    change([...waiting, dialog]);
  });
}

export function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Adds a host on top of the others; returns a function that removes it. */
export function addHost(name: string) {
  hosts = [...hosts, name];
  tell();
  return () => {
    hosts = hosts.filter((other) => other !== name);
    tell();
  };
}

/** The dialog that a host has to draw. */
export const dialogOf = (host: string): ShownDialog | undefined =>
  hosts.at(-1) === host ? waiting[0] : undefined;
