/** A browser needs nothing above its gestures, so their code stays out of the start. */
export { View as GestureRoot } from 'react-native';
