/*
 * Answers for React Native's own modules and for packages built in the same manner.
 * `createModules` joins fixed constants with working answers for storage, animations and the
 * network, and leaves whatever else is asked to `withTheRest`. The script gets modules in two
 * ways: `moduleNamed` makes up a module for nearly any name, while `older` gives only those with
 * an entry here. Requests are reported through `isAsking` and errors through `onFault`, so the
 * caller can tell when the app is at rest and what went wrong.
 */
import type { Outside } from '../outside';
import { type Answers, withTheRest } from './answers';
import { networkModules } from './network';
import { FRAME, INSETS, WINDOW } from './views';

/**
 * Sizes in physical pixels, that is the window's size times its scale: 411 × 2.625 = 1078.875 wide
 * and 891 × 2.625 = 2338.875 high.
 */
const inPixels = {
  ...WINDOW,
  width: WINDOW.width * WINDOW.scale,
  height: WINDOW.height * WINDOW.scale,
  densityDpi: 420,
};

/**
 * What `getConstants` returns, by module name. A module that is not listed returns an empty
 * object.
 */
const constants: Record<string, object> = {
  PlatformConstants: {
    Version: 35,
    Release: '15',
    Brand: 'Phone',
    Model: 'Phone',
    uiMode: 'normal',
    isTesting: false,
    reactNativeVersion: { major: 0, minor: 83, patch: 0, prerelease: null },
  },
  DeviceInfo: { Dimensions: { windowPhysicalPixels: inPixels, screenPhysicalPixels: inPixels }, isEdgeToEdge: true },
  SourceCode: { scriptURL: 'file:///app/main.jsbundle' },
  AppState: { initialAppState: 'active' },
  I18nManager: { isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'zh_CN' },
  StatusBarManager: { HEIGHT: INSETS.top, DEFAULT_BACKGROUND_COLOR: 0 },
  BlobModule: { BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'app.blobs' },
  RNCSafeAreaContext: { initialWindowMetrics: { insets: INSETS, frame: FRAME } },
  ReactNativeBlobUtil: { DocumentDir: 'documents', CacheDir: 'cache' },
};

type Tell = (...answer: unknown[]) => void;
const off = (tell: Tell) => tell(false);

/** Keeps texts by key; `stored` is what it holds from before. */
function storage(stored: Record<string, string>): Answers {
  // Works on a copy, so `stored` itself stays as it was handed over.
  const values = new Map(Object.entries(stored));
  // Answers arrive only after the call has returned, as they would from a native module. The
  // leading null says that there was no error.
  const later = (done: Tell, answer?: unknown) => void setTimeout(() => done(null, answer), 0);
  return {
    multiGet: (keys: string[], done: Tell) =>
      later(
        done,
        keys.map((key) => [key, values.get(key) ?? null]),
      ),
    multiSet(pairs: [string, string][], done: Tell) {
      for (const [key, value] of pairs) values.set(key, value);
      later(done);
    },
    multiRemove(keys: string[], done: Tell) {
      for (const key of keys) values.delete(key);
      later(done);
    },
    getAllKeys: (done: Tell) => later(done, [...values.keys()]),
  };
}

/** Animations end after their time, which closes what slides away; their steps are not drawn. */
function animations(): Answers {
  // Holds for each running animation the function that breaks it off.
  const running = new Map<number, () => void>();
  return {
    startAnimatingNode(id: number, _node: number, { frames = [] }: { frames?: number[] }, onEnd: Tell) {
      // Both ways of ending come through here. Clearing the timer and forgetting the id make sure
      // that `onEnd` is told once only.
      const end = (finished: boolean) => {
        clearTimeout(timer);
        running.delete(id);
        onEnd({ finished });
      };
      // Each frame counts 16 ms, so 30 frames end after 480 ms. An animation without frames ends
      // as soon as timers run.
      const timer = setTimeout(() => end(true), frames.length * 16);
      running.set(id, () => end(false));
    },
    // The app hears `finished: false` at once. An id that has already ended is ignored.
    stopAnimation: (id: number) => running.get(id)?.(),
    getValue: (_node: number, tell: Tell) => tell(0),
  };
}

interface Needs {
  outside: Outside;
  stored: Record<string, string>;
  /**
   * Called with 1 when a request starts and with -1 when it is answered. The two must balance, or
   * the phone never counts as settled before its time limit.
   */
  isAsking: (change: 1 | -1) => void;
  onFault: (fault: unknown) => void;
}

/** React Native's modules, and those of packages that are built like them. */
export function createModules({ outside, stored, isAsking, onFault }: Needs) {
  const known: Record<string, Answers> = {
    ...networkModules(outside, isAsking),
    RNCAsyncStorage: storage(stored),
    NativeAnimatedModule: animations(),
    AppState: { getCurrentAppState: (tell: Tell) => tell({ app_state: 'active' }) },
    Appearance: { getColorScheme: () => 'light' },
    AccessibilityInfo: {
      isReduceMotionEnabled: off,
      isTouchExplorationEnabled: off,
      isAccessibilityServiceEnabled: off,
    },
    // What is written to the console as an error comes here too, and stops nothing.
    ExceptionsManager: { reportException: (fault: Error) => fault.name !== 'console.error' && onFault(fault) },
    NativeMicrotasksCxx: { queueMicrotask },
    NativeDOMCxx: { linkRootNode: () => ({}), isConnected: () => true },
    NativePerformanceCxx: { now: Date.now },
    ImageLoader: { getSize: async () => ({ width: 100, height: 100 }), prefetchImage: async () => true },
    IntentAndroid: { getInitialURL: async () => null, canOpenURL: async () => true, openURL: async () => {} },
    PermissionsAndroid: { checkPermission: async () => true, requestPermission: async () => 'granted' },
  };
  // Both names lead to the same functions and the same set of running animations, so one started
  // under either name can be stopped under the other.
  known.NativeAnimatedTurboModule = known.NativeAnimatedModule;

  const made = new Map<string, Answers>();
  const moduleNamed = (name: string) => {
    if (ABSENT.test(name)) return null;
    // The answers in `known` are spread last, so one of them could replace `getConstants`.
    const module = made.get(name) ?? withTheRest({ getConstants: () => constants[name] ?? {}, ...known[name] });
    made.set(name, module);
    return module;
  };
  // In this older way the app asks for modules of its own as well, which a plain build lacks.
  const older = new Proxy(
    {},
    { get: (_, name: string) => (known[name] || constants[name] ? moduleNamed(name) : undefined) },
  );
  // `older` ends in `moduleNamed` too, so a module is the same object whichever way it is asked
  // for.
  return { moduleNamed, older };
}

/** Other packages offer the same under these names, or another system does. */
const ABSENT =
  /^(PlatformLocalStorage|RNC_AsyncSQLiteDBStorage|RNEdgeToEdge|LinkingManager|SettingsManager|ActionSheetManager|AccessibilityManager|AlertManager|PushNotificationManager)$/;
