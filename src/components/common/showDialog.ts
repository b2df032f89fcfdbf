type Content = {
  title?: string;
  text?: string;
  confirm: string;
  /** Without it the member can only take note. */
  cancel?: string;
};

/** Undefined: put away without an answer. */
type Answer = boolean | undefined;

type ShownDialog = Content & { answer: (confirmed: Answer) => void };

let waiting: readonly ShownDialog[] = [];
/** Who could draw them: the app itself, and each open modal. */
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
 * Shows a dialog from anywhere, and gives whether the member confirmed it. Several wait for each
 * other. Unlike the system's own alert it also works in browsers.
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

/** Takes in a host, over all others; gives the way to take it out again. */
export function addHost(name: string) {
  hosts = [...hosts, name];
  tell();
  return () => {
    hosts = hosts.filter((other) => other !== name);
    tell();
  };
}

/** What a host has to draw. */
export const dialogOf = (host: string): ShownDialog | undefined =>
  hosts.at(-1) === host ? waiting[0] : undefined;
