/*
 * Lays out figures in equal shares of a row, optionally with thin lines between them. The row
 * hands its size of text on to each figure, and each figure decides by its own `onPress` whether
 * it is a button or plain text.
 */
import { Fragment } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

export interface Figure {
  /**
   * Also the key within the row, so no two figures of one row may share it.
   */
  name: string;
  /** A missing one reads "-". */
  value?: string | number | null;
  /**
   * Without it the figure is not announced as a button and shows no pressed state.
   */
  onPress?: () => void;
}

/**
 * Shared by the row and its figures, but `style` given to the row stays on the row: the figures
 * get their equal share instead.
 */
interface Look {
  /** For those who like to read large texts. */
  isLarge?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A figure over its name. */
function FigureOverName({ name, value, onPress, isLarge = false, style }: Figure & Look) {
  // Only null and undefined become "-", while 0 stays 0. The spoken label uses this too, so a
  // missing value is read out as it is shown.
  const figure = value ?? '-';
  const texts = (
    <>
      <Text style={[styles.value, isLarge && styles.largeValue]} numberOfLines={1} adjustsFontSizeToFit>
        {figure}
      </Text>
      <Text style={[styles.name, isLarge && styles.largeName]} numberOfLines={1}>
        {name}
      </Text>
    </>
  );
  if (!onPress) {
    // `accessible` joins the two texts into one element, so a screen reader gives name and figure
    // together, as it does for the button below.
    return (
      <View style={[styles.figure, style]} accessible accessibilityLabel={`${name} ${figure}`}>
        {texts}
      </View>
    );
  }
  return (
    <Pressable
      style={({ pressed }) => [styles.figure, style, pressed && styles.pressed]}
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={`${name} ${figure}`}
    >
      {texts}
    </Pressable>
  );
}

interface Props extends Look {
  figures: readonly Figure[];
  /** Upright lines stand between them. */
  isParted?: boolean;
}

/** Figures side by side, each over its name. */
export const FigureRow = ({ figures, isLarge, isParted = false, style }: Props) => (
  <View style={[styles.row, style]}>
    {figures.map((figure, place) => (
      <Fragment key={figure.name}>
        {isParted && place > 0 && <View style={styles.part} />}
        <FigureOverName {...figure} isLarge={isLarge} style={styles.share} />
      </Fragment>
    ))}
  </View>
);

/**
 * The large styles follow the normal ones in each list, so they replace the size and leave the
 * weight as it is.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  figure: { alignItems: 'center', gap: scaleSize(8), paddingVertical: scaleSize(16) },
  share: { flex: 1 },
  part: {
    alignSelf: 'center',
    width: pixelRatio(1),
    height: scaleSize(48),
    backgroundColor: LINE_COLOR.LINE_GRAY_I_COLOR,
  },
  pressed: { opacity: 0.6 },
  value: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  name: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  largeValue: { fontSize: TEXT_FONTSIZE.TEXT_22_SIZE },
  largeName: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.T_666 },
});
