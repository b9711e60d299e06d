import { type ParamListBase, type RouteProp, StackActions, useNavigation } from '@react-navigation/native';
import { type ComponentType, lazy, Suspense, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenContext, type ScreenHandle } from '@/core/hooks/useScreen';
import type { ScreenProps } from '@/core/routes';
import { BrokenScreen } from './BrokenScreen';
import { routeTable } from './routeTable';

const screens = new Map<string, ComponentType<ScreenProps>>();

function screenOf(name: string) {
  const known = screens.get(name);
  if (known) return known;
  const screen = lazy(routeTable[name] as () => Promise<{ default: ComponentType<ScreenProps> }>);
  screens.set(name, screen);
  return screen;
}

const NO_PARAMS = {};

/** Draws the screen of a route; one that breaks breaks alone. */
export function ScreenFrame({ route }: { route: RouteProp<ParamListBase> }) {
  const navigation = useNavigation();
  const Screen = screenOf(route.name);

  const handle = useMemo<ScreenHandle>(
    () => ({
      closeScreen: () =>
        navigation.dispatch({ ...StackActions.pop(), source: route.key, target: navigation.getState()?.key }),
      isOnTop: () => navigation.isFocused(),
    }),
    [navigation, route.key],
  );

  return (
    <ScreenContext.Provider value={handle}>
      <BrokenScreen onRetry={() => screens.delete(route.name)} onClose={handle.closeScreen}>
        <Suspense fallback={<View style={styles.waiting} />}>
          <Screen params={route.params ?? NO_PARAMS} />
        </Suspense>
      </BrokenScreen>
    </ScreenContext.Provider>
  );
}

const styles = StyleSheet.create({ waiting: { flex: 1, backgroundColor: '#FFFFFF' } });
