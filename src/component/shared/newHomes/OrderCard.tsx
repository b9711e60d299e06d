/*
 * Draws one order of a list as a card: a first row with the report number and the status, then one
 * row for each label and value, then an optional button. Props that the card doesn't use itself go
 * on to `StatusText`. `cardHeight` tells how high such a card is from the number of its lines
 * alone, so rows have fixed heights and their texts are kept to one line.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { FactList, FactRow } from '@/component/shared/details/FactRow';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { StatusText, type StatusTextProps } from './StatusText';

/**
 * The label serves as the React key too, so no two lines of a card may share one. A missing or
 * empty value shows as 暂无数据; so does an amount of 0 that went through `yuan`.
 */
export type OrderLine = readonly [label: string, value?: string];

interface Props extends StatusTextProps {
  reportNum?: string;
  /** Left of the status. */
  beside?: ReactNode;
  lines: readonly OrderLine[];
  onPress: () => void;
  /** A button of its own, below the lines. */
  children?: ReactNode;
}

/** Amounts of nothing are unknown. */
export const yuan = (amount?: number) => (amount ? `¥${amount}` : '');

/** A report, take-look or subscription in its list. */
export const OrderCard = ({ reportNum, beside, lines, onPress, children, ...status }: Props) => (
  <PressableCard
    holdsButton={Boolean(children)}
    style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    onPress={onPress}
  >
    <View style={styles.first}>
      <View style={styles.bar} />
      <Text style={styles.number} numberOfLines={1}>
        报备单号：{reportNum}
      </Text>
      {beside}
      <StatusText {...status} style={status.remarks?.length ? styles.longStatus : styles.status} />
    </View>
    <FactList>
      {lines.map(([label, value]) => (
        <FactRow key={label} label={`${label}：`} value={value || '暂无数据'} numberOfLines={1} style={styles.line} />
      ))}
    </FactList>
    {children}
  </PressableCard>
);

/**
 * The styles below and `cardHeight` share these four sizes, so a change here reaches both. Three
 * lines give 20 + 2 * 32 + 68 + 3 * 48 = 296 before scaling; a button passed as `children` is not
 * counted.
 */
const GAP = scaleSize(20);
const PADDING = scaleSize(32);
const FIRST = scaleSize(68);
const LINE = scaleSize(48);

/** With the gap above it. */
export const cardHeight = (lines: number) => GAP + 2 * PADDING + FIRST + lines * LINE;

/**
 * The first row aligns its parts at the top, so the bar needs a margin to sit in the middle of the
 * number's line: (44 - 28) / 2 = 8.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: GAP,
    padding: PADDING,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  pressed: { opacity: 0.8 },
  first: { flexDirection: 'row', alignItems: 'flex-start', gap: scaleSize(12), height: FIRST },
  bar: {
    width: scaleSize(6),
    height: scaleSize(28),
    marginTop: scaleSize(8),
    borderRadius: scaleSize(3),
    backgroundColor: TEXT_COLOR.THEME,
  },
  number: {
    flex: 1,
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    lineHeight: scaleSize(44),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  status: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(44) },
  longStatus: {
    maxWidth: scaleSize(256),
    marginTop: scaleSize(6),
    fontSize: TEXT_FONTSIZE.TEXT_11_SIZE,
    lineHeight: scaleSize(32),
    textAlign: 'right',
  },
  line: { alignItems: 'center', height: LINE },
});
