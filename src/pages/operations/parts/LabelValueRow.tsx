/*
 * Prints a title with a colon and its content through FactRow, with room for something to the
 * right. Null, undefined and an empty string become NO_DATA, while 0 is printed as a value. A
 * rightView that is an empty string is turned into null, since React Native does not allow bare
 * text outside Text.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { FactRow } from '@/component/shared/details/FactRow';
import { scaleSize } from '@/core/metrics';

export const NO_DATA = '暂无数据';

interface Props {
  title: string;
  content?: string | number | null;
  /** Lines of the content. */
  numberofLine?: number;
  /** After the content. */
  rightView?: ReactNode;
  contain?: StyleProp<ViewStyle>;
  contentsStyle?: StyleProp<TextStyle>;
}

/** One fact of a store, an agent or an order. */
export const LabelValueRow = ({ title, content, numberofLine = 1, rightView, contain, contentsStyle }: Props) => (
  <FactRow
    label={`${title}：`}
    value={(content ?? '') === '' ? NO_DATA : content}
    numberOfLines={numberofLine}
    style={[styles.row, contain]}
    valueStyle={contentsStyle}
  >
    {rightView || null}
  </FactRow>
);

/**
 * contain is applied after this, so a caller can replace the top margin.
 */
const styles = StyleSheet.create({ row: { marginTop: scaleSize(16) } });
