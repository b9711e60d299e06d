import { AppStorage } from './AppStorage';
import { setPointParams } from './analytics';
import { events } from './events';
import { onSessionExpired } from './http/sessionExpiry';
import { surroundings } from './surroundings';
import { UserCache } from './UserCache';

type RouteParams = object;

type RouteTable = typeof import('@/app/routeTable').routeTable;

/** What the screen of that name takes; a name that only the server knows takes any record. */
type ParamsOf<Name extends string> = Name extends keyof RouteTable
  ? Parameters<Awaited<ReturnType<RouteTable[Name]>>['default']> extends [{ params: infer Params }, ...unknown[]]
    ? Params
    : RouteParams
  : RouteParams;

export interface Route {
  key: string;
  name: string;
  params?: RouteParams;
}

/** The stack of screens, as the navigator offers it. */
export interface StackNavigation {
  /** Whether this version of the app has a screen of that name. */
  knows(name: string): boolean;
  /** Back to the screen when it is on the stack, else on top. Without params an open screen keeps its own. */
  navigate(name: string, params?: RouteParams): void;
  push(name: string, params: RouteParams): void;
  replace(name: string, params: RouteParams): void;
  /** Drops every screen above the one at `index` and opens the route there, in one change of the stack. */
  navigateFrom(index: number, name: string, params: RouteParams): void;
  /** Drops that many screens, but never the first. */
  pop(count: number): void;
  goBack(): void;
  reset(name: string): void;
  getState(): { index: number; routes: Route[] };
}

interface MiniProgramOptions {
  /** Handed to the mini-program as they are; `path` is the page it opens on. */
  params?: object;
  extraPros?: object;
  BuriedPoints?: string;
}

const LATCH = 500;
/** Outlives a sign-out, for the next sign-in on this phone. */
const KEPT_KEYS = ['IOSDeviceToken', 'SearchKeyWordsCache', UserCache.cacheKey, 'Agree', 'userRandomSign'];

let latchTimer: ReturnType<typeof setTimeout> | undefined;

const isLatched = () => latchTimer !== undefined;

function open(action: string | undefined, move: (navigation: StackNavigation) => void) {
  const { navigation } = NavigationService;
  if (!navigation || isLatched()) return;
  if (action) setPointParams({ action });
  move(navigation);
}

/** Opens screens by route name; the only way from one screen to another. */
export const NavigationService = {
  navigation: undefined as StackNavigation | undefined,

  /** Swallows taps for a moment: one that lands on a list in full flight is no tap on its row. */
  changeDisablePushAction() {
    clearTimeout(latchTimer);
    latchTimer = setTimeout(() => {
      latchTimer = undefined;
    }, LATCH);
  },

  goPage<Name extends string>(params: ParamsOf<Name>, name: Name, action?: string) {
    const isEmpty = Object.keys(params).length === 0;
    open(action, (navigation) => navigation.navigate(name, isEmpty ? undefined : { ...params }));
  },

  pushPage<Name extends string>(params: ParamsOf<Name>, name: Name, action?: string) {
    open(action, (navigation) => navigation.push(name, { ...params }));
  },

  replacePage<Name extends string>(params: ParamsOf<Name>, name: Name, action?: string) {
    open(action, (navigation) => navigation.replace(name, { ...params }));
  },

  /** Goes on to a screen as if the user had come from the oldest screen named `popToName`. */
  redirectPage<Name extends string>(params: ParamsOf<Name>, name: Name, popToName = '') {
    open(undefined, (navigation) => {
      const { routes, index } = navigation.getState();
      const target = popToName ? routes.findIndex((route) => route.name === popToName) : -1;
      navigation.navigateFrom(target >= 0 ? target : index, name, { ...params });
    });
  },

  /** Closes that many screens at once, as the upper level of a trail does. */
  closeScreens(count: number) {
    if (count > 0) NavigationService.navigation?.pop(count);
  },

  goBack() {
    NavigationService.navigation?.goBack();
  },

  /** Opens a packaged mini-program; a name that the server does not offer opens nothing. */
  openUniApp(name = '', { params, extraPros, BuriedPoints }: MiniProgramOptions = {}) {
    const offered = AppStorage.get('MiniAppPackage')?.[name];
    if (!offered || isLatched()) return;
    surroundings.openMiniProgram(offered.appId, {
      ...params,
      version: offered.version,
      url: offered.wgtUrl,
      extraPros: {
        region: AppStorage.get('region') ?? 'sz',
        regionCode: AppStorage.get('regionCode') ?? '320500',
        regionName: AppStorage.get('regionString') ?? '苏州',
        ...extraPros,
      },
    });
    if (BuriedPoints) setPointParams({ action: BuriedPoints });
  },

  /** Signs the user out on this phone and shows `Login`, whatever else is going on. */
  resetToLoginPage() {
    const wasSignedIn = Boolean(AppStorage.get('Token') || AppStorage.get('UserToken'));
    const kept = KEPT_KEYS.map((key) => [key, AppStorage.get(key)] as const);
    const loginName = surroundings.hasRememberedPassword() ? AppStorage.get('loginName') : null;

    AppStorage.clear();
    for (const [key, value] of kept) if (value !== null) AppStorage.save(key, value);
    if (loginName) AppStorage.save('loginName', loginName);

    events.emit('SignedOut');
    if (wasSignedIn) NavigationService.navigation?.reset('Login');
  },
};

onSessionExpired(NavigationService.resetToLoginPage);
