/*
 * Draws a single word inside a store provider, a navigation container and a native stack, with a
 * reducer that hands back its state unchanged. Its start therefore shows what these libraries cost
 * before an app adds screens or data.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { applyMiddleware, createStore } from 'redux';
import { thunk } from 'redux-thunk';

const store = createStore((state = {}) => state, applyMiddleware(thunk));
const Stack = createNativeStackNavigator();
const Home = () => <Text>ready</Text>;

registerRootComponent(() => (
  <Provider store={store}>
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Home" component={Home} />
      </Stack.Navigator>
    </NavigationContainer>
  </Provider>
));
