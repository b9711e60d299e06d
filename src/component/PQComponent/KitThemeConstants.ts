/*
 * Collects the colours, sizes and fonts that the kit's components draw with, partly from the app's
 * tokens and partly fixed here. One palette is spread into the four colour tables, so a name such
 * as `DANGER` means the same colour in each. Sizes are scaled once, when the module loads, and are
 * plain numbers afterwards.
 */
import { Platform } from 'react-native';
import { scaleSize, setSpText } from '@/core/metrics';
import { TEXT_COLOR as TEXT } from '@/core/ThemeTokens';

export { FONT_WEIGHT } from '@/core/ThemeTokens';

/** The kit's names for the colours of the app's tokens. */
const palette = {
  THEME: TEXT.THEME,
  STRESS: TEXT.THEME,
  SUCCESS: TEXT.T_3CB298,
  DANGER: TEXT.TEXT_E64340_COLOR,
  WARNING: TEXT.TEXT_FF6010_COLOR,
  ASSIST_1: '#F5A623',
  ASSIST_2: TEXT.TEXT_425987_COLOR,
  BLACK: TEXT.TEXT_000_COLOR,
  WHITE: TEXT.T_FFF,
};

export const TEXT_COLOR = {
  ...palette,
  TITLE: TEXT.TITLE,
  SUBTITLE: TEXT.SUBTITLE,
  T_999: TEXT.T_999,
  T_CCC: TEXT.T_CCC,
  T_EEE: TEXT.TEXT_EEE_COLOR,
};
export const VIEW_COLOR = { ...palette, V_F5: '#F5F5F5', V_FA: '#FAFAFA', V_CCC: '#CCCCCC' };
export const TAG_COLOR = { ...palette, BADGE: '#E64340' };
export const BORDER_COLOR = { ...palette, B_DDD: '#DDDDDD', B_EEE: '#EEEEEE', B_CCC: '#CCCCCC' };

/**
 * The key is the design size and the value is already scaled, so do not pass it through
 * `setSpText` again.
 */
export const FONT_SIZE = {
  PX_12: setSpText(12),
  PX_14: setSpText(14),
  PX_16: setSpText(16),
  PX_18: setSpText(18),
  PX_20: setSpText(20),
  PX_24: setSpText(24),
  PX_28: setSpText(28),
  PX_32: setSpText(32),
  PX_36: setSpText(36),
};

/** A browser does not know these names and would fall back to a serif font. */
const fontFamily = (name: string) => (Platform.OS === 'web' ? 'System' : name);

/**
 * On the web all three are the same family, and only `fontWeight` can tell them apart there.
 */
export const FONT_FAMILY = {
  REGULAR: fontFamily('PingFangSC-Regular'),
  MEDIUM: fontFamily('PingFangSC-Medium'),
  SEMIBOLD: fontFamily('PingFangSC-Semibold'),
};

/**
 * The key is the opacity in percent: 75 stands for 0.75.
 */
export const MASK = { 75: 'rgba(0,0,0,0.75)', 50: 'rgba(0,0,0,0.50)', 5: 'rgba(0,0,0,0.05)' };

export const RADIOS = { 4: scaleSize(4), 8: scaleSize(8), 12: scaleSize(12), 16: scaleSize(16) };

export const SPACE = {
  8: scaleSize(8),
  10: scaleSize(10),
  12: scaleSize(12),
  16: scaleSize(16),
  24: scaleSize(24),
  32: scaleSize(32),
  48: scaleSize(48),
};
