interface Emitter {
  emit(event: string, ...args: unknown[]): void;
}

const callable = new Map<string, () => unknown>();

/** The app's script hands over whom the native side may call. */
export const register = (name: string, make: () => unknown) => void callable.set(name, make);
export const called = <Module>(name: string) => callable.get(name)?.() as Module;

/** What the native side tells the app. */
export const emit = (event: string, ...args: unknown[]) =>
  called<Emitter>('RCTDeviceEventEmitter').emit(event, ...args);
