import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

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
  <View style={[styles.row, contain]}>
    <Text style={styles.title}>{title}：</Text>
    <Text style={[styles.content, !rightView && styles.whole, contentsStyle]} numberOfLines={numberofLine}>
      {(content ?? '') === '' ? NO_DATA : content}
    </Text>
    {rightView || null}
  </View>
);

const LINE = scaleSize(40);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', marginTop: scaleSize(16) },
  title: { flexShrink: 0, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: LINE, color: TEXT_COLOR.T_999 },
  content: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: LINE, color: TEXT_COLOR.T_333 },
  whole: { flex: 1 },
});
