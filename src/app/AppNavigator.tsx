/*
 * Builds the app's one screen stack from the route table and lets code outside React steer it. The
 * container reference lives at module level, and `navigation` wraps it; once the container is
 * ready, that object is handed to `NavigationService`. State changes go the other way, out as
 * `ScreenChanged` events. In a browser the back key is tied to the same container.
 */
import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';

import { useEffect } from 'react';
import { Platform } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { events } from '@/core/events';
import { NavigationService, type Route, type StackNavigation } from '@/core/NavigationService';
import { addBackKeyHandler } from '@/device/backKey';
import { hasRoute, routeTable } from './routeTable';
import { ScreenFrame } from './ScreenFrame';
import { createScreenStack } from './screenStack';

const Stack = createScreenStack<ParamListBase>();
const container = createNavigationContainerRef<ParamListBase>();
const routeNames = Object.keys(routeTable);

/** An unknown name leaves the stack as it is: names also arrive as data, for screens this version may lack. */
const onlyKnown =
  <Params extends object | undefined>(move: (name: string, params: Params) => void) =>
  (name: string, params: Params) => {
    if (hasRoute(name)) move(name, params);
    else Toast.show('功能正在开发中，敬请期待…');
  };

/**
 * `navigate` goes back to a screen of that name if the stack holds one, and otherwise opens it.
 * Called without params it merges, so the screen found keeps those it had; new params replace the
 * old ones. `push` adds another screen even if the name is already open.
 */
const navigation: StackNavigation = {
  knows: hasRoute,
  navigate: onlyKnown<object | undefined>((name, params) =>
    container.dispatch(CommonActions.navigate(name, params, { pop: true, merge: !params })),
  ),
  push: onlyKnown((name, params) => container.dispatch(StackActions.push(name, params))),
  replace: onlyKnown((name, params) => container.dispatch(StackActions.replace(name, params))),
  // Moves as if the screen at `index` were on top. With A, B, C, D open and index 2, going to B
  // leaves A, B, and going to X leaves A, B, C, X; D is dropped both times.
  navigateFrom(index, name, params) {
    if (!hasRoute(name)) return;
    const below: { name: string }[] = navigation.getState().routes.slice(0, index + 1);
    const open = below.findLastIndex((route) => route.name === name);
    // Spreading the open route keeps its key, by which the navigator recognises the screen and
    // keeps it mounted with its state; only the params change.
    const routes = open < 0 ? [...below, { name, params }] : [...below.slice(0, open), { ...below[open], params }];
    container.dispatch(CommonActions.reset({ index: routes.length - 1, routes }));
  },
  pop: (count) => container.dispatch(StackActions.pop(count)),
  // Asks first, since at the bottom of the stack no navigator could handle the action.
  goBack: () => container.canGoBack() && container.goBack(),
  reset: (name) => container.dispatch(CommonActions.reset({ index: 0, routes: [{ name }] })),
  getState: () => container.getRootState() as { index: number; routes: Route[] },
};

/**
 * Runs from `onReady`, because actions dispatched before the navigator is mounted go nowhere.
 */
const handOver = () => {
  NavigationService.navigation = navigation;
};
const tellChange = () => {
  // A change of params is a change of state too, so the same name can be told twice in a row.
  const name = container.getCurrentRoute()?.name;
  if (name) events.emit('ScreenChanged', name);
};

interface Props {
  isLogin: boolean;
  launchSwitch: 'Y' | 'N';
}

export function AppNavigator({ isLogin, launchSwitch }: Props) {
  useBrowserBack();
  // The launch page goes before the session. The navigator reads its initial route only when it
  // mounts, so a later change of these props moves nothing unless the parent gives a new `key`.
  const first = launchSwitch === 'Y' ? 'LaunchPage' : isLogin ? 'RootPage' : 'Login';

  return (
    <NavigationContainer
      ref={container}
      onReady={handOver}
      onStateChange={tellChange}
      documentTitle={{ enabled: false }}
    >
      <Stack.Navigator initialRouteName={first} screenOptions={{ headerShown: false }}>
        {routeNames.map((name) => (
          <Stack.Screen key={name} name={name} component={ScreenFrame} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}

/** On phones the navigator takes the back key itself. */
function useBrowserBack() {
  useEffect(() => {
    if (Platform.OS !== 'web') return;
    return addBackKeyHandler(() => {
      // False means that nothing was left to go back to and the press was not used here.
      if (!container.canGoBack()) return false;
      container.goBack();
      return true;
    });
  }, []);
}
