/*
 * Builds the browser's stack navigator: `StackRouter` keeps the list of open routes, and each is
 * drawn in a layer that fills the stack. The screens below the top stay mounted and are just
 * hidden, so their state is still there on the way back.
 */
import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type EventMapBase,
  type NavigationListBase,
  type ParamListBase,
  type StackNavigationState,
  StackRouter,
  type StackRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

type Options = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  StackNavigationState<ParamListBase>,
  object,
  EventMapBase,
  NavigationListBase<ParamListBase>
> &
  StackRouterOptions;

/** The open screens above each other, of which the top one shows. A browser needs neither headers nor gestures. */
function ScreenStack(options: Options) {
  // Layers are keyed by the route's key, not its name, so the same screen opened twice has two
  // separate states.
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, options);
  return render(
    <View style={styles.stack}>
      {state.routes.map(({ key }, index) => (
        <View key={key} style={[styles.screen, index !== state.index && styles.below]}>
          {descriptors[key].render()}
        </View>
      ))}
    </View>,
  );
}

export const createScreenStack = createNavigatorFactory(ScreenStack);

const styles = StyleSheet.create({
  stack: { flex: 1 },
  screen: StyleSheet.absoluteFillObject,
  below: { display: 'none' },
});
