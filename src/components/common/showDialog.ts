type Content = {
  title?: string;
  text?: string;
  confirm: string;
  /** Without it the member can only take note. */
  cancel?: string;
};

type ShownDialog = Content & { answer: (confirmed: boolean) => void };

let waiting: readonly ShownDialog[] = [];
const listeners = new Set<() => void>();

function change(next: readonly ShownDialog[]) {
  waiting = next;
  for (const listener of listeners) listener();
}

/**
 * Shows a dialog from anywhere, and gives whether the member confirmed it. Several wait for each
 * other. Unlike the system's own alert it also works in browsers.
 */
export function showDialog(content: Content): Promise<boolean> {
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

export const currentDialog = (): ShownDialog | undefined => waiting[0];
