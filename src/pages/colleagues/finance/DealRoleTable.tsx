/*
 * Draws a table of fixed columns with one row for each role of a deal. The titles and the cells
 * run over the same column list, so they cannot drift apart. Without roles the title row still
 * stands, alone.
 */
import { StyleSheet, Text, View } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { StoreDealRole } from '@/services/brandFinanceService';

/**
 * Each pair is the title and the field below it, from left to right. A field that is null or
 * undefined shows '-', while an amount of 0 stays 0.
 */
const columns = [
  ['成交角色人', 'roleDesc'],
  ['姓名', 'userName'],
  ['业绩总和(元)', 'totalCommission'],
  ['业绩(元)', 'commission'],
  ['返佣(元)', 'rebate'],
] as const;
/**
 * Places 0 and 1 are plain texts; from place 2, totalCommission, the cells take the colour of
 * amounts.
 */
const TEXTS = 2;

/** Who had which part in a deal, and what it earns him. */
export const DealRoleTable = ({ roles }: { roles?: StoreDealRole[] }) => (
  <View>
    <View style={[styles.row, styles.titles]}>
      {columns.map(([title]) => (
        <Text key={title} style={styles.cell}>
          {title}
        </Text>
      ))}
    </View>
    {roles?.map((role, index) => (
      <View key={index} style={[styles.row, styles.parted]}>
        {columns.map(([title, field], place) => (
          <Text key={title} style={[styles.cell, place >= TEXTS && styles.amount]} numberOfLines={2}>
            {role[field] ?? '-'}
          </Text>
        ))}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: scaleSize(80) },
  titles: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_COLOR },
  parted: { borderBottomWidth: pixelRatio(1), borderColor: LINE_COLOR.LINE_EEEEEE },
  cell: {
    flex: 1,
    paddingHorizontal: scaleSize(4),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.TITLE,
  },
  amount: { color: TEXT_COLOR.TEXT_E64340_COLOR, fontVariant: ['tabular-nums'] },
});
