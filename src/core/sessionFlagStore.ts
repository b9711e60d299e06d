/** Flags that live as long as the app's process and are never written to the phone. */
class SessionFlagStore {
  private flags = new Map<string, unknown>();

  getItem<T>(key: string) {
    return this.flags.get(key) as T | undefined;
  }

  setItem(key: string, value: unknown) {
    this.flags.set(key, value);
  }
}

export const sessionFlagStore = new SessionFlagStore();
