import { getOrientationAsync, lockAsync, Orientation, OrientationLock } from 'expo-screen-orientation';

/** Some phones and most browsers refuse; the app then simply turns with them. */
const lockTo = (lock: OrientationLock) => lockAsync(lock).catch(() => undefined);

export const lockToPortrait = () => lockTo(OrientationLock.PORTRAIT_UP);
export const lockToLandscape = () => lockTo(OrientationLock.LANDSCAPE_LEFT);

export const isLandscapeLeft = async () => (await getOrientationAsync()) === Orientation.LANDSCAPE_LEFT;
