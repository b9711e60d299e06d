import AsyncStorage from '@react-native-async-storage/async-storage';
import type { StoredValues } from './storedValues';

type ValueOf<Key extends string> = Key extends keyof StoredValues ? StoredValues[Key] : unknown;

const mirror = new Map<string, string>();

/** Writes reach the phone one after the other, so the latest value of a key is the one that stays. */
let writes: Promise<unknown> = Promise.resolve();

function persist(write: () => Promise<unknown>) {
  writes = writes.then(write).catch(() => undefined);
}

/** The phone's key-value store, mirrored in memory so that reads need no waiting. */
export const AppStorage = {
  async init() {
    const keys = await AsyncStorage.getAllKeys();
    for (const [key, text] of await AsyncStorage.multiGet(keys)) {
      if (text !== null) mirror.set(key, text);
    }
  },

  get<Key extends string>(key: Key): ValueOf<Key> | null {
    const text = mirror.get(key);
    if (!text) return null;
    try {
      return JSON.parse(text);
    } catch {
      return null;
    }
  },

  save<Key extends string>(key: Key, value: ValueOf<Key>) {
    const text = JSON.stringify(value ?? null);
    if (mirror.get(key) === text) return;
    mirror.set(key, text);
    persist(() => AsyncStorage.setItem(key, text));
  },

  delete(key: string) {
    mirror.delete(key);
    persist(() => AsyncStorage.removeItem(key));
  },

  clear() {
    mirror.clear();
    persist(() => AsyncStorage.clear());
  },

  /** Settles when everything written so far has reached the phone. */
  flush: () => writes,
};
