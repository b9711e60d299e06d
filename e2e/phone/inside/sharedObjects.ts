type Listener = (...args: unknown[]) => void;

export class EventEmitter {
  private listeners = new Map<string, Set<Listener>>();
  addListener(event: string, listener: Listener) {
    const others = this.listeners.get(event) ?? new Set();
    this.listeners.set(event, others.add(listener));
    return { remove: () => others.delete(listener) };
  }
  removeListener(event: string, listener: Listener) {
    this.listeners.get(event)?.delete(listener);
  }
  removeAllListeners(event: string) {
    this.listeners.delete(event);
  }
  emit(event: string, ...args: unknown[]) {
    for (const listener of [...(this.listeners.get(event) ?? [])]) listener(...args);
  }
  listenerCount(event: string) {
    return this.listeners.get(event)?.size ?? 0;
  }
}

export class NativeModule extends EventEmitter {}

/** Of these the script holds one end and the phone the other, which it can give back. */
export class SharedObject extends EventEmitter {
  release() {}
}

export class SharedRef extends SharedObject {}

const playing = new Set<Player>();
/** How many films and recordings can be heard. */
export const countPlaying = () => playing.size;

/** Once given back, it refuses whatever it is asked for. */
export class Player extends SharedObject {
  playing = false;
  currentTime = 0;
  duration = 60;
  status = 'readyToPlay';

  constructor() {
    super();
    let isReleased = false;
    const own = new Proxy(this, {
      get(player, name) {
        if (name === 'release')
          return () => {
            isReleased = true;
            playing.delete(own);
          };
        if (isReleased && !(name in EventEmitter.prototype)) refuse(name);
        return Reflect.get(player, name);
      },
      set(player, name, value) {
        if (isReleased) refuse(name);
        return Reflect.set(player, name, value);
      },
    });
    // biome-ignore lint/correctness/noConstructorReturn: only so can it refuse
    return own;
  }

  play() {
    playing.add(this);
    this.playing = true;
  }
  pause() {
    playing.delete(this);
    this.playing = false;
  }
  replace() {}
  async replaceAsync() {}
  async seekTo() {}
  /** Takes it off the phone's list, and no more. */
  remove() {}
}

function refuse(name: string | symbol): never {
  throw new Error(`The player was released, and is asked for ${String(name)}.`);
}
