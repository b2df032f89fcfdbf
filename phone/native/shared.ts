/**
 * Keeps listeners by event name and calls them synchronously, in the order they were added; a
 * function added twice for one name is called once.
 */
type Listener = (...args: unknown[]) => void;

/** Base class of all native Expo objects. */
export class EventEmitter {
  private readonly heard = new Map<string, Set<Listener>>();

  addListener(name: string, listener: Listener) {
    const listeners = this.heard.get(name) ?? new Set();
    this.heard.set(name, listeners.add(listener));
    return { remove: () => void listeners.delete(listener) };
  }
  removeAllListeners(name: string) {
    // Drops the whole set, so an older `remove` can't affect listeners added later.
    this.heard.delete(name);
  }
  emit(name: string, ...args: unknown[]) {
    for (const listener of this.heard.get(name) ?? []) listener(...args);
  }
}

export class SharedObject extends EventEmitter {
  release() {}
}
