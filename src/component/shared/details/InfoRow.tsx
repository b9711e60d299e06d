/*
 * Lays out one or two label and value pairs in a row. The length of title alone decides this: one
 * label gets the whole width, two share it, and content only fills the values. The memo compares
 * props shallowly, so a title or content array built anew in the parent's render makes the row
 * draw again.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { deviceWidth, scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { LinkageBadge } from './LinkageBadge';

type Value = string | number | null | undefined;

interface Props {
  /** One label, or two for two pairs side by side. */
  title?: readonly [Value, Value?];
  /**
   * Matched to title by position; a missing second value leaves its place blank.
   */
  content?: readonly [Value, Value?];
  /** Of the first value. */
  numberofLine?: number;
  /** Marks a party of the all-staff linkage programme. */
  hasQyldTag?: boolean;
  /** Of the first pair. */
  style?: StyleProp<ViewStyle>;
  /** Of both pairs. */
  addStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  contentsStyle?: StyleProp<TextStyle>;
}

/** Label and value, as the detail screens show them. */
export const InfoRow = memo(function InfoRow(props: Props) {
  // With the tag, the first value gives up its stretching, so the badge follows the text directly
  // instead of standing at the far edge.
  const { title, content, numberofLine = 1, hasQyldTag = false, style, addStyle, titleStyle, contentsStyle } = props;
  // Used for both labels; titleStyle comes last, so it wins over the defaults.
  const label = [styles.label, titleStyle];
  return (
    <View style={styles.row}>
      <View style={[styles.pair, title?.length === 1 ? styles.whole : styles.half, addStyle, style]}>
        <Text style={label}>{`${title ? title[0] : 'title'}:`}</Text>
        <Text style={[styles.value, !hasQyldTag && styles.stretched, contentsStyle]} numberOfLines={numberofLine}>
          {content ? content[0] : 'content'}
        </Text>
        {hasQyldTag && <LinkageBadge style={styles.tag} />}
      </View>
      {title?.length === 2 && (
        <View style={[styles.pair, styles.half, addStyle]}>
          <Text style={label}>{`${title[1]}:`}</Text>
          <Text style={[styles.value, styles.stretched, contentsStyle]} numberOfLines={1}>
            {`  ${content?.[1] ?? ''}`}
          </Text>
        </View>
      )}
    </View>
  );
});

/**
 * Label, value and badge share this margin, so their tops line up.
 */
const TOP = scaleSize(24);
const LINE = TEXT_FONTSIZE.TEXT_14_SIZE * 1.4;

/**
 * The widths allow for the left margin of 24 on each pair. One pair takes 24 + (width - 84), two
 * take 48 + (width - 108); both come to the width less 60, in scaled units and apart from
 * rounding, so single and double rows end at the same place. Change the margin and both widths
 * together.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  pair: { flexDirection: 'row', flexShrink: 1, marginLeft: scaleSize(24) },
  whole: { width: deviceWidth - scaleSize(84) },
  half: { width: (deviceWidth - scaleSize(108)) / 2 },
  label: { marginTop: TOP, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: LINE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  value: {
    flexShrink: 1,
    marginTop: TOP,
    marginLeft: scaleSize(10),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: LINE,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  stretched: { flex: 1 },
  tag: { marginTop: TOP, marginLeft: scaleSize(10) },
});
