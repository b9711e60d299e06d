/*
 * Surrounds the screen of a route with a handle for closing it, its focus state and an error
 * boundary. The code of the screen is looked up by the route's name, and a waiting screen with a
 * way back stands in until it is there.
 */
import {
  type ParamListBase,
  type RouteProp,
  StackActions,
  useIsFocused,
  useNavigation,
} from '@react-navigation/native';
import { memo, useMemo } from 'react';
import { ShownContext } from '@/core/hooks/useIsShown';
import { ScreenContext, type ScreenHandle } from '@/core/hooks/useScreen';
import { BrokenScreen } from './BrokenScreen';
import { screenOf, useScreenCode } from './screenLoader';
import { WaitingScreen } from './WaitingScreen';

const NO_PARAMS = {};

/** Draws the screen of a route; one that breaks breaks alone. */
export function ScreenFrame({ route }: { route: RouteProp<ParamListBase> }) {
  const navigation = useNavigation();
  const handle = useMemo<ScreenHandle>(
    () => ({
      // Naming source and target removes this very route, even if another one lies on top by then;
      // a bare pop would take the top one.
      closeScreen: () =>
        navigation.dispatch({ ...StackActions.pop(), source: route.key, target: navigation.getState()?.key }),
      isOnTop: () => navigation.isFocused(),
      // Holding switches off the swipe back only; closeScreen still works meanwhile.
      holdOpen: (isHeld) => navigation.setOptions({ gestureEnabled: !isHeld }),
    }),
    [navigation, route.key],
  );

  return (
    <ScreenContext.Provider value={handle}>
      <ShownContext.Provider value={useIsFocused()}>
        <BrokenScreen onClose={handle.closeScreen}>
          <Screen
            name={route.name}
            params={route.params ?? NO_PARAMS}
            onLeave={navigation.canGoBack() ? handle.closeScreen : undefined}
          />
        </BrokenScreen>
      </ShownContext.Provider>
    </ScreenContext.Provider>
  );
}

interface ScreenCodeProps {
  name: string;
  params: object;
  /** The first screen of all can't be left. */
  onLeave?: () => void;
}

/** Coming to the top or leaving it draws no screen again. */
const Screen = memo(function Screen({ name, params, onLeave }: ScreenCodeProps) {
  // Until the code is there this is undefined; its arrival draws the component again with the real
  // screen.
  const Code = useScreenCode(screenOf(name));
  return Code ? <Code params={params} /> : <WaitingScreen onBack={onLeave} />;
});
