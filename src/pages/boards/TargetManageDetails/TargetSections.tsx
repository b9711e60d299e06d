/*
 * Lays out the total target of the month and under it a card for each line of business, with a
 * number of deals and an amount. The table of sections names the record fields that each card
 * reads and writes, so the cards share one piece of markup. Typed text is cut down by countOf or
 * amountOf before onChange gets it, and the parent returns a new record with the total worked out
 * again.
 */
import Building2 from 'lucide-react-native/icons/building-2';
import House from 'lucide-react-native/icons/house';
import KeyRound from 'lucide-react-native/icons/key-round';
import Target from 'lucide-react-native/icons/target';
import { StyleSheet, Text, View } from 'react-native';
import { SoftIcon } from '@/component/shared/details/SoftIcon';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, LINE_COLOR, PublicStyles, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { StoreTargetRecord } from '@/services/targetManageService';
import { TargetCell } from './TargetCell';
import { type AchievedField, amountOf, countOf, inTenThousands, type TargetField } from './targetRules';

interface Section {
  title: string;
  icon: typeof House;
  tone: 'blue' | 'orange' | 'green';
  colors: [string, string];
  /** Target and what has been achieved of it. */
  count: [TargetField, AchievedField];
  /**
   * Unlike the count, the two fields differ in scale: the target is in 万元 already, while the
   * achieved amount is in 元 and is converted before it is shown.
   */
  amount: [TargetField, AchievedField];
}

/**
 * A further section needs more than an entry here: withTotal and the list of demanded targets in
 * targetRules name their fields one by one. The titles serve as React keys and must differ.
 */
const sections: Section[] = [
  {
    title: '二手目标',
    icon: House,
    tone: 'blue',
    colors: ['#69ABFE', '#3388F6'],
    count: ['tradeOrderCount', 'tradeCount'],
    amount: ['tradeCommission', 'tradeCommissionPrice'],
  },
  {
    title: '新房目标',
    icon: Building2,
    tone: 'orange',
    colors: ['#FFAD5C', '#FE5B13'],
    count: ['newOrderCount', 'newHouseCount'],
    amount: ['newCommission', 'newHouseCommissionPrice'],
  },
  {
    title: '租赁目标',
    icon: KeyRound,
    tone: 'green',
    colors: ['#6FD9C9', '#3CB298'],
    count: ['rentOrderCount', 'rentCount'],
    amount: ['rentCommission', 'rentCommissionPrice'],
  },
];

interface Props {
  record: StoreTargetRecord;
  isEditing: boolean;
  onChange: (field: TargetField, value: string) => void;
}

/**
 * The total has no onChange, so its cell stays read-only while editing and follows the three
 * commissions. An amount of 123456 元 appears as 12.34, cut and not rounded, so a target never
 * looks reached too early. A count that is missing is passed on as 0, which the cell shows as a
 * dash.
 */
export const TargetSections = ({ record, isEditing, onChange }: Props) => (
  <>
    <View style={styles.card}>
      <TargetCell
        title="本月业绩总目标"
        placeholder="请输入总业绩目标"
        icon={Target}
        colors={['#425987', '#425987']}
        target={record.summaryCommission}
        achieved={inTenThousands(record.commissionPrice)}
        unit="万元"
        isEditing={isEditing}
      />
    </View>
    {sections.map(({ title, icon, tone, colors, count: [count, counted], amount: [amount, earned] }) => (
      <View key={title} style={styles.card}>
        <View style={styles.top}>
          <SoftIcon icon={icon} tone={tone} size={48} />
          <Text style={styles.title}>{title}</Text>
        </View>
        <View style={styles.cells}>
          <TargetCell
            title="单量"
            placeholder={`请输入${title}单量`}
            colors={colors}
            target={record[count]}
            achieved={record[counted] ?? 0}
            isEditing={isEditing}
            onChange={(typed) => onChange(count, countOf(typed))}
          />
          <View style={PublicStyles.columnSeparator} />
          <TargetCell
            title="业绩"
            placeholder={`请输入${title}业绩`}
            colors={colors}
            target={record[amount]}
            achieved={inTenThousands(record[earned])}
            unit="万元"
            isEditing={isEditing}
            onChange={(typed) => onChange(amount, amountOf(typed))}
          />
        </View>
      </View>
    ))}
  </>
);

const styles = StyleSheet.create({
  card: { paddingHorizontal: scaleSize(24), borderRadius: scaleSize(16), backgroundColor: '#FFFFFF' },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
    paddingVertical: scaleSize(20),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  title: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  cells: { flexDirection: 'row', gap: scaleSize(24) },
});
