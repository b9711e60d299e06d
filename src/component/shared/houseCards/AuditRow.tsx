/*
 * Draws one row of an audit list: picture, name, status, price and time, with a stamp over the
 * corner when the state asks for it. The row loads and formats nothing; the caller hands over a
 * finished picture and finished texts. A struck row gets a veil over its picture and grey,
 * crossed-out texts, while the status keeps its own colour. The caller's children are not struck
 * by the row, for which struckText is exported.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { ReviewStamp } from '@/component/shared/details/ReviewStamp';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { AuditState } from './auditStates';

interface Props {
  /** Layout units. */
  height: number;
  /**
   * Wrapped in a view of its own, so that the veil of a struck row covers exactly the picture and
   * not the texts.
   */
  picture: ReactNode;
  name?: string | null;
  price: string;
  priceUnit: string;
  /** By default that of all prices. */
  priceColor?: string;
  time?: string | null;
  /**
   * Without a state the status stays blank and no stamp is drawn.
   */
  state?: AuditState;
  /** It came to nothing. */
  isStruck?: boolean;
  onPress: () => void;
  /** Between name and price. */
  children?: ReactNode;
}

/** A house in a list of audits, with how its audit stands. */
export function AuditRow({ height, picture, state, isStruck = false, onPress, children, ...texts }: Props) {
  // Either the struck style or false, which React Native skips in a style array.
  const struck = isStruck && struckText;
  // In the price's styles the later entry wins: priceColor replaces the default colour, and struck
  // comes last, so a struck price turns grey even when a priceColor is given. The unit is nested
  // in the price and sets only its font size, so it takes over colour and line.
  return (
    <PressableCard style={[styles.row, { height }]} onPress={onPress}>
      <View>
        {picture}
        {isStruck && <View style={styles.veil} />}
      </View>
      <View style={styles.texts}>
        <View style={styles.top}>
          <Text style={[styles.name, struck]} numberOfLines={2}>
            {texts.name}
          </Text>
          <Text style={[styles.status, { color: state?.color }]}>{state?.text}</Text>
        </View>
        {children}
        <Text style={[styles.price, texts.priceColor !== undefined && { color: texts.priceColor }, struck]}>
          {texts.price}
          <Text style={styles.unit}>{texts.priceUnit}</Text>
        </Text>
        <Text style={[styles.time, struck]}>{texts.time}</Text>
      </View>
      {state?.isStamped && <ReviewStamp style={styles.stamp} />}
    </PressableCard>
  );
}

/** Of whatever stands in a row that came to nothing. */
export const struckText = { color: TEXT_COLOR.T_CCC, textDecorationLine: 'line-through' } as const;

/**
 * The stamp is positioned absolutely, so it lies over the row's lower right corner and takes no
 * width from the texts. The gap between two rows is the thick top border in the background colour,
 * which counts towards the row's height.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    paddingHorizontal: scaleSize(32),
    borderTopWidth: scaleSize(16),
    borderColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
    backgroundColor: '#FFFFFF',
  },
  veil: { ...StyleSheet.absoluteFillObject, backgroundColor: 'rgba(255,255,255,0.4)' },
  texts: { flex: 1, gap: scaleSize(8) },
  top: { flexDirection: 'row', justifyContent: 'space-between', gap: scaleSize(16) },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  status: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE },
  price: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_PRICE_COLOR },
  unit: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE },
  time: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  stamp: { position: 'absolute', right: scaleSize(24), bottom: scaleSize(8) },
});
