/*
 * Lays out the text half of a project card in four lines: name with grade, address, chips, and
 * price with rooms and area. The item supplies the facts, projectChips and roomsAndArea turn some
 * of them into display text, and the caller supplies the finished address. One flag, isLarge,
 * enlarges most of the lines together.
 */
import { StyleSheet, Text, View } from 'react-native';
import { scaleSize, setSpText } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR } from '@/core/ThemeTokens';
import type { NewHouseListItem } from '@/services/houseRows';
import { Chip, Facts, PriceLine } from './cardParts';
import { type ProjectChip, projectChips, roomsAndArea } from './projectChips';

/**
 * Keyed by the look that projectChips gives each chip. Because the record covers the whole union,
 * a new look without colours here fails to compile.
 */
const LOOKS: Record<ProjectChip['look'], { color: string; background: string }> = {
  blue: { color: '#FFFFFF', background: TEXT_COLOR.THEME },
  blueText: { color: TEXT_COLOR.THEME, background: '#EAF2FD' },
  light: { color: TEXT_COLOR.T_666, background: '#F1F2F4' },
};

interface Props {
  item: NewHouseListItem;
  address: string;
  /**
   * False hides the grade even when the project has one; left out, the grade is shown.
   */
  hasGrade?: boolean;
  /**
   * Handed on to projectChips, for cards that already mark VR on the picture.
   */
  skipsVrTag?: boolean;
  /** In place of an area that is not known. */
  noArea?: string;
  isLarge?: boolean;
}

/** The text lines that every card of a new-home project shows. */
export function ProjectTexts({ item, address, hasGrade = true, skipsVrTag, noArea, isLarge = false }: Props) {
  // Only the direction of the trend reaches the price line: 350 becomes 1, -20 becomes -1, and a
  // missing trend counts as 0. A price that is missing or 0 shows 价格待定 instead of an amount.
  const { newHouseName, newHouseLevel, salePrice, priceTrend = 0 } = item;
  return (
    <View style={[styles.lines, isLarge && styles.largeLines]}>
      <View style={styles.titleRow}>
        <Text style={[styles.title, isLarge && styles.largeTitle]} numberOfLines={1}>
          {newHouseName}
        </Text>
        {hasGrade && Boolean(newHouseLevel) && (
          <Chip text={newHouseLevel ?? ''} color="#B66500" background="#FFF4E0" isLarge={isLarge} />
        )}
      </View>
      <Text style={[styles.address, isLarge && styles.largeText]} numberOfLines={1}>
        {address}
      </Text>
      <View style={[styles.chips, isLarge && styles.largeChips]}>
        {projectChips(item, skipsVrTag).map(({ text, look }, position) => (
          <Chip key={position} text={text} {...LOOKS[look]} isLarge={isLarge} />
        ))}
      </View>
      <View style={styles.priceRow}>
        {salePrice ? (
          <PriceLine amount={salePrice} unit="元/m²" trend={Math.sign(priceTrend)} isLarge={isLarge} />
        ) : (
          <Text style={styles.undecided}>价格待定</Text>
        )}
        <Facts facts={roomsAndArea(item, noArea)} style={[styles.rooms, isLarge && styles.largeText]} />
      </View>
    </View>
  );
}

/**
 * The chips may wrap, but their box is one row high and clips the rest, so a project with many
 * tags keeps the height of its card. Whole chips vanish this way instead of being cut at the side.
 * The minimum height of 173 equals that of the picture in NewHouseCell's row layout, which spreads
 * the lines over the picture's full height.
 */
const styles = StyleSheet.create({
  lines: { flex: 1, minHeight: scaleSize(173), justifyContent: 'space-between' },
  largeLines: { gap: scaleSize(10) },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  title: {
    flexShrink: 1,
    fontSize: setSpText(32),
    lineHeight: scaleSize(42),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  largeTitle: { fontSize: setSpText(40), lineHeight: scaleSize(54) },
  address: { fontSize: setSpText(26), lineHeight: scaleSize(38), color: TEXT_COLOR.T_666 },
  largeText: { fontSize: setSpText(32), lineHeight: scaleSize(46) },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(8), height: scaleSize(36), overflow: 'hidden' },
  largeChips: { height: scaleSize(46) },
  priceRow: { flexDirection: 'row', alignItems: 'baseline', gap: scaleSize(16) },
  undecided: { fontSize: setSpText(30), lineHeight: scaleSize(46), color: TEXT_COLOR.TEXT_PRICE_COLOR },
  rooms: { flexShrink: 1, fontSize: setSpText(24), color: TEXT_COLOR.T_999 },
});
