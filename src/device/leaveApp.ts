import { BackHandler } from 'react-native';

/** Apple's phones let no app close itself; there the call does nothing. */
export const leaveApp = () => BackHandler.exitApp();
