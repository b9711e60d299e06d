/*
 * Builds the style tables of a button once, when the module loads, so scaled sizes are not worked
 * out again at drawing. Small builders return a box style and a text style, and the tables call
 * them for colours and for sizes. The two colour tables share one set of keys, as do the two size
 * tables, so one key picks a matching pair.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BORDER_COLOR, FONT_SIZE, TEXT_COLOR, VIEW_COLOR } from './KitThemeConstants';

interface Look {
  box: ViewStyle;
  text: TextStyle;
}

const filled = (backgroundColor: string, color: string): Look => ({ box: { backgroundColor }, text: { color } });

const outlined = (borderColor: string, color: string): Look => ({
  box: { backgroundColor: VIEW_COLOR.WHITE, borderWidth: pixelRatio(1), borderColor },
  text: { color },
});

const sized = (width: number, height: number, fontSize: number): Look => ({
  box: { width: scaleSize(width), height: scaleSize(height) },
  text: { fontSize },
});

/**
 * With no margin given, 0 && scaleSize(0) stops at 0, so the style holds a plain 0. icon(36, 8)
 * scales both numbers.
 */
const icon = (size: number, marginRight = 0): ViewStyle => ({
  width: scaleSize(size),
  height: scaleSize(size),
  marginRight: marginRight && scaleSize(marginRight),
});

export const typeMap = {
  default: filled(VIEW_COLOR.WHITE, TEXT_COLOR.TITLE),
  primary: filled(VIEW_COLOR.THEME, TEXT_COLOR.WHITE),
  danger: filled(VIEW_COLOR.DANGER, TEXT_COLOR.WHITE),
  warning: filled(VIEW_COLOR.WARNING, TEXT_COLOR.WHITE),
  success: filled(VIEW_COLOR.SUCCESS, TEXT_COLOR.WHITE),
  disabled: filled(VIEW_COLOR.V_CCC, TEXT_COLOR.WHITE),
};

/**
 * The Record type ties this to typeMap: a type added there does not compile until it has an
 * outlined look here.
 */
export const lineMap: Record<keyof typeof typeMap, Look> = {
  default: outlined(BORDER_COLOR.B_DDD, TEXT_COLOR.TITLE),
  primary: outlined(BORDER_COLOR.THEME, TEXT_COLOR.THEME),
  danger: outlined(BORDER_COLOR.DANGER, TEXT_COLOR.DANGER),
  warning: outlined(BORDER_COLOR.WARNING, TEXT_COLOR.WARNING),
  success: outlined(BORDER_COLOR.SUCCESS, TEXT_COLOR.SUCCESS),
  disabled: outlined(BORDER_COLOR.B_CCC, TEXT_COLOR.T_CCC),
};

export const sizeMap = {
  large: sized(180, 96, FONT_SIZE.PX_32),
  normal: sized(160, 88, FONT_SIZE.PX_32),
  small: sized(120, 60, FONT_SIZE.PX_28),
  mini: sized(80, 44, FONT_SIZE.PX_24),
};

export const iconSizeMap: Record<keyof typeof sizeMap, ViewStyle> = {
  large: icon(48),
  normal: icon(48),
  small: icon(36, 8),
  mini: icon(32, 4),
};
