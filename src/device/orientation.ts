import { getOrientationAsync, lockAsync, Orientation, OrientationLock } from 'expo-screen-orientation';

/** Some phones and most browsers refuse; the app then simply turns with them. */
export const lockToPortrait = () => lockAsync(OrientationLock.PORTRAIT_UP).catch(() => undefined);

export const isLandscapeLeft = async () => (await getOrientationAsync()) === Orientation.LANDSCAPE_LEFT;
