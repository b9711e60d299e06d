/*
 * Draws the head of a project's page from its record: name and sale status, tags, three figures,
 * address and a row of links. Texts for the status and the rooms come from shared dictionaries,
 * the range of sizes from the rules next door. Two links open pages with the record, while the
 * level is left to the page, which owns the sheet for it. Small parts below draw one figure and
 * one link.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import MapPin from 'lucide-react-native/icons/map-pin';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Chip } from '@/component/shared/houseCards/cardParts';
import { BURIED_API } from '@/core/BURIED_API';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { returnBuildstatus, showRoomsStres } from '@/core/utils/newHomeDictionaries';
import type { NewHouseDetailRecord } from '@/services/newHomeRecords';
import { areaRange } from './rules';

/**
 * The record must be loaded before this is rendered, as its fields are read without a check of the
 * record itself.
 */
interface Props {
  /**
   * A price of 0 counts as no price, like a missing one: both read "价格待定" and lose the unit, while
   * 23560 is shown with the separators of the locale and "元/m²". The range of sizes arrives with
   * its unit, which is cut off and passed separately so that it can be drawn smaller; it is left
   * out when there is no `minArea`. Status 4, as number or as text, turns the status grey. Tag
   * names are used as keys and so must differ.
   */
  record: NewHouseDetailRecord;
  /**
   * Called by the level link, which is there even without a level; its text then ends after
   * "楼盘等级", as the trailing space is trimmed. The link to the notes, in contrast, appears only
   * with a `noteUrl`.
   */
  onLevel: () => void;
}

/** What an agent has to know first: name, status, price, sizes, place and level. */
export const MainBlock = ({ record, onLevel }: Props) => (
  <View style={styles.block}>
    <View style={styles.titleRow}>
      <Text style={styles.name} accessibilityRole="header">
        {record.newHouseName}
      </Text>
      <Text style={[styles.status, Number(record.status) === 4 && styles.soldOut]}>
        {returnBuildstatus(record.status)}
      </Text>
    </View>
    <View style={styles.tags}>
      {record.tags?.map(({ tagName }) => (
        <Chip
          key={tagName}
          text={tagName}
          {...(tagName === 'VR房' ? { color: TEXT_COLOR.THEME, background: '#EAF2FD' } : {})}
        />
      ))}
    </View>
    <View style={styles.figures}>
      <Figure
        value={record.salePrice ? record.salePrice.toLocaleString() : '价格待定'}
        unit={record.salePrice ? '元/m²' : ''}
        label="参考均价"
      />
      <View style={styles.stroke} />
      <Figure value={areaRange(record, '暂无数据').replace(' m²', '')} unit={record.minArea ? 'm²' : ''} label="面积" />
      <View style={styles.stroke} />
      <Figure value={showRoomsStres(record.roomModelTotal)} label="户型" />
    </View>
    <View style={styles.address}>
      <MapPin size={scaleSize(30)} color={TEXT_COLOR.T_999} strokeWidth={1.75} />
      <Text style={styles.addressText}>{record.newHouseAddress || '暂无数据'}</Text>
    </View>
    <View style={styles.entries}>
      <Entry text="详细信息" onPress={() => NavigationService.goPage({ data: record }, 'NewHouseDetailInfo')} />
      {Boolean(record.noteUrl) && (
        <Entry
          text="楼盘笔记"
          onPress={() => NavigationService.goPage({ detailData: record }, 'NewHouseNote', BURIED_API.NEWDETAIL_LPBJ)}
        />
      )}
      <Entry text={`楼盘等级 ${record.newHouseLevel ?? ''}`.trim()} onPress={onLevel} />
    </View>
  </View>
);

/**
 * The unit is nested in the Text of the value, so both stay on one line and shrink together when
 * the column is too narrow. That is why the two are not separate elements. Without a unit the
 * inner Text is empty and takes no room.
 */
const Figure = ({ value, unit = '', label }: { value: string; unit?: string; label: string }) => (
  <View style={styles.figure}>
    <Text style={styles.value} numberOfLines={1} adjustsFontSizeToFit>
      {value}
      <Text style={styles.unit}>{unit}</Text>
    </Text>
    <Text style={styles.label}>{label}</Text>
  </View>
);

/**
 * A link in the form of a pill, dimmed while pressed. It does not know where it leads; the
 * caller's handler decides that.
 */
const Entry = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable
    style={({ pressed }) => [styles.entry, pressed && styles.pressed]}
    onPress={onPress}
    accessibilityRole="button"
  >
    <Text style={styles.entryText}>{text}</Text>
    <ChevronRight size={scaleSize(26)} color={TEXT_COLOR.THEME} />
  </Pressable>
);

/**
 * The name may shrink and wrap, so a long one does not push the status out of the row. The three
 * figures share the width equally, whatever their texts, and the strokes between them have a fixed
 * height because the row centres its children. The links wrap onto a second line when they do not
 * fit. `soldOut` comes after `status` in the style list and so overrides both of its colours.
 */
const styles = StyleSheet.create({
  block: {
    gap: scaleSize(24),
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(32),
    backgroundColor: '#FFFFFF',
  },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scaleSize(20) },
  name: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_20_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  status: {
    paddingHorizontal: scaleSize(16),
    paddingVertical: scaleSize(6),
    borderRadius: scaleSize(8),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: '#1F9A80',
    backgroundColor: '#E6F5F0',
  },
  soldOut: { color: TEXT_COLOR.T_999, backgroundColor: '#F1F2F4' },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(12) },
  figures: { flexDirection: 'row', alignItems: 'center' },
  figure: { flex: 1, alignItems: 'center', gap: scaleSize(6) },
  value: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_PRICE_COLOR },
  unit: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE },
  label: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  stroke: { width: pixelRatio(2), height: scaleSize(72), backgroundColor: LINE_COLOR.LINE_EEEEEE },
  address: { flexDirection: 'row', gap: scaleSize(8) },
  addressText: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
  entries: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(16) },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: scaleSize(20),
    paddingRight: scaleSize(10),
    paddingVertical: scaleSize(12),
    borderRadius: scaleSize(10),
    backgroundColor: '#EAF2FD',
  },
  pressed: { opacity: 0.6 },
  entryText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.THEME },
});
