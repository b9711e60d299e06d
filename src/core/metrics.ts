import { Dimensions, PixelRatio, Platform } from 'react-native';

/** In a browser the app lives in a phone-wide column; that column is its window. */
export const COLUMN_WIDTH = 430;

export function windowSize() {
  const { width, height } = Dimensions.get('window');
  return { width: Platform.OS === 'web' ? Math.min(width, COLUMN_WIDTH) : width, height };
}

const { width, height } = windowSize();
const screen = Dimensions.get('screen');
const factor = Math.min(height / 667, width / 375);

export const deviceWidth = width;
export const deviceHeight = height;
export const deviceScreenWidth = Platform.OS === 'web' ? width : screen.width;
export const deviceScreenHeight = screen.height;
export const _deviceWidth = () => windowSize().width;

/** Turns a size of the designs, drawn 750 units wide, into a layout size of this screen. */
export const scaleSize = (designSize: number) => Math.floor(designSize * factor + 0.5 + 0.5) / 2;
export const setSpText = scaleSize;

/** Like `scaleSize`, but exact to the screen's points: for hairlines. A browser may leave out a thinner line than 1. */
export function pixelRatio(designSize: number) {
  const size = Math.floor(designSize * factor + 0.5) / PixelRatio.get();
  return Platform.OS === 'web' && size > 0 ? Math.max(size, 1) : size;
}

const isiOS = Platform.OS === 'ios';

export const Device = { width, height, isiOS, isAndroid: !isiOS, isiOSX_pro: isiOS && height > 779 };
