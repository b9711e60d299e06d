import { createContext, type ReactNode, useContext, useLayoutEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text, useTextSize } from '@/component/PQComponent/Text';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

const LabelWidth = createContext<{ width: number; widen: (width: number) => void } | undefined>(undefined);

/** Gives the labels of the rows inside the width of the longest one, so that their values begin at one place. */
export function FactList({ children }: { children: ReactNode }) {
  const [width, setWidth] = useState(0);
  const [widen] = useState(() => (wanted: number) => setWidth((held) => Math.max(held, wanted)));
  return <LabelWidth.Provider value={{ width, widen }}>{children}</LabelWidth.Provider>;
}

interface Props {
  /** With its colon, where it has one. */
  label: string;
  /** A missing one reads "-". */
  value?: ReactNode;
  numberOfLines?: number;
  /** The value stands at the right edge. */
  isRight?: boolean;
  /** After the value, such as a button to call. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  valueStyle?: StyleProp<TextStyle>;
}

const SIZE = TEXT_FONTSIZE.TEXT_14_SIZE;

/** Latin letters and digits take little more than half of what a Chinese one takes. */
const widthOf = (label: string, size: number) =>
  Math.ceil([...label].reduce((width, letter) => width + (letter.charCodeAt(0) < 256 ? 0.62 : 1), 0) * size) + 1;

/** A grey label with its value; in a `FactList` all values begin below each other. */
export function FactRow({ label, value, numberOfLines = 10, isRight, children, style, valueStyle }: Props) {
  const list = useContext(LabelWidth);
  const own = widthOf(label, useTextSize(SIZE));
  const widen = isRight ? undefined : list?.widen;
  useLayoutEffect(() => widen?.(own), [widen, own]);

  return (
    <View style={[styles.row, style]}>
      <Text style={[styles.label, !isRight && list && { minWidth: list.width }]}>{label}</Text>
      <Text
        style={[styles.value, (isRight || !children) && styles.whole, isRight && styles.right, valueStyle]}
        numberOfLines={numberOfLines}
      >
        {value ?? '-'}
      </Text>
      {children}
    </View>
  );
}

const LINE = scaleSize(42);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: scaleSize(12) },
  label: { flexShrink: 0, maxWidth: '50%', fontSize: SIZE, lineHeight: LINE, color: TEXT_COLOR.T_999 },
  value: { flexShrink: 1, fontSize: SIZE, lineHeight: LINE, color: TEXT_COLOR.TITLE },
  whole: { flex: 1 },
  right: { textAlign: 'right' },
});
