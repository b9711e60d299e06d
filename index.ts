/*
 * Starts the app. The imports without names run for their effect and stand first, so that they
 * come before the rest. The root component is registered last, under two names.
 */
import './src/app/browserStyle';
import './src/app/fixedFontSize';
import './src/app/sharedScripts';
import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { AppRoot } from './src/app/AppRoot';
import { connectSurroundings } from './src/app/connectSurroundings';
import { offerDevelopmentHandle } from './src/app/developmentHandle';
import { appNameRecord } from './src/core/appNameRecord';

connectSurroundings();
offerDevelopmentHandle();
AppRegistry.registerComponent(appNameRecord.name, () => AppRoot);
// A prebuilt phone project starts the component named `main`.
registerRootComponent(AppRoot);
