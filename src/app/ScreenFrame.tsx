import {
  type ParamListBase,
  type RouteProp,
  StackActions,
  useIsFocused,
  useNavigation,
} from '@react-navigation/native';
import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ShownContext } from '@/core/hooks/useIsShown';
import { ScreenContext, type ScreenHandle } from '@/core/hooks/useScreen';
import { BrokenScreen } from './BrokenScreen';
import { screenOf, useScreenCode } from './screenLoader';

const NO_PARAMS = {};

/** Draws the screen of a route; one that breaks breaks alone. */
export function ScreenFrame({ route }: { route: RouteProp<ParamListBase> }) {
  const navigation = useNavigation();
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
      <ShownContext.Provider value={useIsFocused()}>
        <BrokenScreen onClose={handle.closeScreen}>
          <Screen name={route.name} params={route.params ?? NO_PARAMS} />
        </BrokenScreen>
      </ShownContext.Provider>
    </ScreenContext.Provider>
  );
}

/** Coming to the top or leaving it draws no screen again. */
const Screen = memo(function Screen({ name, params }: { name: string; params: object }) {
  const Code = useScreenCode(screenOf(name));
  return Code ? <Code params={params} /> : <View style={styles.waiting} />;
});

const styles = StyleSheet.create({ waiting: { flex: 1, backgroundColor: '#FFFFFF' } });
