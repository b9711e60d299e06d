/*
 * Sets up the globals that the app's script expects from a phone, and returns the handle by which
 * tests steer and watch it. This has to happen before the script runs, while `start` needs the
 * script to have registered its `AppRegistry`. Timers, start-up and the exceptions module lead
 * errors into one list of faults. Drawing and requests note the time of the last change, from
 * which `settled` works out whether the app is at rest.
 */
import type { Outside, Timers } from '../outside';
import { called, register } from './bus';
import { createExpo } from './expoModules';
import { createModules } from './modules';
import { countPlaying } from './sharedObjects';
import { createViews } from './views';

interface Fault {
  message?: string;
  originalMessage?: string;
  componentStack?: string;
}

interface Registry {
  runApplication(name: string, options: object): void;
}

/** Puts into this world what the app's script finds on a phone. `stored` is what its storage holds. */
export function createNativeSide(outside: Outside, stored: Record<string, string>) {
  const faults: string[] = [];
  let asked = 0;
  let lastChange = Date.now();
  const noteChange = () => {
    lastChange = Date.now();
  };

  const onFault = (fault: unknown) => {
    const { originalMessage, message, componentStack = '' } = fault as Fault;
    // Takes the component names from the lines of the stack. The message "Boom" with the lines "
    // at Row" and "  at List" becomes "Boom < Row < List", with four names at most.
    const components = Array.from(componentStack.matchAll(/^ +(?:at|in) ([\w$.]+)/gm), ([, name]) => name);
    faults.push([originalMessage ?? message ?? String(fault), ...components.slice(0, 4)].join(' < '));
  };
  // An error thrown by the task becomes a fault and goes no further. This covers only what is
  // thrown before the task returns, not a promise it leaves behind.
  const guarded =
    <Args extends unknown[]>(task: (...args: Args) => void) =>
    (...args: Args) => {
      try {
        task(...args);
      } catch (error) {
        onFault(error);
      }
    };
  const timer =
    (begin: Timers['setTimeout']) =>
    (task: (...args: unknown[]) => void, time?: number, ...args: unknown[]) =>
      begin(
        guarded(() => task(...args)),
        time,
      );

  const { setTimeout: later, setInterval: again, clearTimeout: stop } = outside.timers;
  // Counts open requests. Each start and each end is also a change, so the quiet time begins anew
  // after a reply.
  const isAsking = (change: 1 | -1) => {
    asked += change;
    noteChange();
  };
  const setTimeout = timer(later);
  // The guarded timers come after the spread and so replace the plain ones of the same name.
  Object.assign(globalThis, {
    ...outside.timers,
    setTimeout,
    setInterval: timer(again),
    // Returns the id of a timer, which is why the plain `clearTimeout` can serve to cancel a
    // frame.
    requestAnimationFrame: (task: (now: number) => void) => setTimeout(() => task(Date.now()), 16),
    cancelAnimationFrame: stop,
    requestIdleCallback: (task: (deadline: object) => void) =>
      setTimeout(() => task({ didTimeout: false, timeRemaining: () => 10 }), 5),
    cancelIdleCallback: stop,
    queueMicrotask: (task: () => void) => void Promise.resolve().then(guarded(task)),
  });

  const views = createViews(noteChange);
  const { moduleNamed, older } = createModules({ outside, stored, isAsking, onFault });
  // A name without an answer gives a function that wraps its argument: called with 5 it returns {
  // value: 5 }.
  const reanimated = (answers: Record<string, unknown>) =>
    new Proxy(answers, { get: (known, name: string) => known[name] ?? ((value: unknown) => ({ value })) });
  Object.assign(globalThis, {
    RN$Bridgeless: true,
    RN$registerCallableModule: register,
    HermesInternal: { hasPromise: () => true, getRuntimeProperties: () => ({}) },
    nativePerformanceNow: Date.now,
    nativeLoggingHook() {},
    nativeFabricUIManager: views.manager,
    __turboModuleProxy: moduleNamed,
    nativeModuleProxy: older,
    __nativeComponentRegistry__hasComponent: (name: string) => name !== 'DebuggingOverlay',
    expo: createExpo(outside),
    /** Gives moving views their places. */
    UpdatePropsManager: { update() {}, flush() {} },
    __workletsModuleProxy: reanimated({}),
    __reanimatedModuleProxy: reanimated({ registerEventHandler: () => 1, getStaticFeatureFlag: () => false }),
  });

  return {
    start: guarded(() => {
      called<Registry>('AppRegistry').runApplication('main', { rootTag: 11, initialProps: {}, fabric: true });
    }),
    onFault,
    texts: views.texts,
    growing: views.growing,
    press: views.press,
    countPlaying,
    // Hands over the faults and empties the list, so each is reported once.
    takeFaults: () => faults.splice(0),
    /** Waits until nothing is asked for or drawn for that long, at most ten seconds: clocks go on. */
    async settled(quiet: number) {
      const until = Date.now() + 10_000;
      // Counting starts at the call, so `settled(300)` lasts at least 300 ms even when nothing
      // moves. This leaves time for work that has yet to begin.
      noteChange();
      // When the ten seconds are over it returns without an error, even if requests are still
      // open.
      while (Date.now() < until && (asked > 0 || Date.now() - lastChange < quiet))
        await new Promise<void>((resolve) => later(resolve, 5));
    },
  };
}

export type NativeSide = ReturnType<typeof createNativeSide>;
