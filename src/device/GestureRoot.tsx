/** Above every screen whose gestures the phone itself recognises. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
