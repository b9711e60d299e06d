/*
 * Draws the table of areas on the board: a line of titles and one row per area with its stores and
 * four staff figures. Both go through the same list of columns and use the same flex values, which
 * keeps each figure under its title.
 */
import { StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { Utils } from '@/core/Utils';
import type { AreaScale } from '@/services/performanceBoardService';
import { scaleColors } from './scaleColors';

/**
 * The const assertion keeps the field names as literals, so that area[field] is checked against
 * AreaScale. A column added here appears in the titles and in the rows alike.
 */
const columns = [
  { title: '在职人员', field: 'countUser', color: scaleColors.staff },
  { title: '人员新增', field: 'countAddUser', color: scaleColors.joined },
  { title: '人员流失', field: 'countLeaveUser', color: scaleColors.left },
  { title: '人员净增长', field: 'countGrownUser', color: scaleColors.grown },
] as const;

export const AreaTitles = () => (
  <View style={styles.titles}>
    <Text style={[styles.title, styles.area]}>大区</Text>
    {columns.map(({ title }) => (
      <Text key={title} style={[styles.title, styles.figure]}>
        {title}
      </Text>
    ))}
  </View>
);

/** How an area's stores and staff have changed. */
export const AreaRow = ({ area, index }: { area: AreaScale; index: number }) => (
  <View style={[styles.row, index % 2 === 1 && styles.tinted]}>
    <View style={styles.area}>
      <Text style={styles.name} numberOfLines={1}>
        {area.businessDistrictName}
      </Text>
      <Text style={styles.stores} numberOfLines={1}>
        {`门店数${area.countStore ?? 0} · 新增${area.countAddStore ?? 0}`}
      </Text>
    </View>
    {columns.map(({ field, color }) => (
      <Text key={field} style={[styles.figure, styles.count, { color }]}>
        {Utils.formatAmountThousand(area[field])}
      </Text>
    ))}
  </View>
);

/** Layout units. */
export const AREA_ROW = scaleSize(132);

/**
 * The area takes 1.6 parts and each of the four figures 1, so its share is 1.6 of 5.6, about 29%
 * of the width inside the padding. Titles and rows need the same horizontal padding, or the
 * columns would shift against each other. AREA_ROW is read as this runs and has to be set above
 * it.
 */
const styles = StyleSheet.create({
  titles: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scaleSize(72),
    paddingHorizontal: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_COLOR,
  },
  title: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: TEXT_COLOR.SUBTITLE },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: AREA_ROW,
    paddingHorizontal: scaleSize(16),
    backgroundColor: '#ffffff',
  },
  tinted: { backgroundColor: '#FAFAFA' },
  area: { flex: 1.6, gap: scaleSize(8) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  stores: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: TEXT_COLOR.T_999 },
  figure: { flex: 1, textAlign: 'center' },
  count: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontVariant: ['tabular-nums'] },
});
