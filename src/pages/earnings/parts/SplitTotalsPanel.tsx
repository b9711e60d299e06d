/*
 * Shows the total of a SplitSummary and, below it, two pressable parts built from one table of
 * titles and field names. A press hands the part's title and its detail field to
 * SplitDetailDialog. The panel keeps no state and does no loading. While summary is null or
 * undefined every amount shows the missing text, and a press still opens the dialog, with
 * undefined as its detail.
 */
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import Info from 'lucide-react-native/icons/info';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Tooltip } from '@/component/shared/overlays/Tooltip';
import { scaleSize, setSpText } from '@/core/metrics';
import { FONT_WEIGHT, PublicStyles, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { SplitSummary } from '@/services/partnerService';
import { SplitDetailDialog } from './SplitDetailDialog';

interface Props {
  /**
   * Amounts fall back through ??, so just null and undefined give way to the missing text; an
   * amount of 0 is shown as 0.
   */
  summary?: SplitSummary | null;
  /** In place of an amount that is missing. */
  missing: string;
}

/**
 * Each row holds a title, the field of the amount and the field of its detail. The title also
 * serves as React key, so titles must differ. Without as const the names would widen to string and
 * could no longer index SplitSummary.
 */
const parts = [
  ['已到账收益(元)', 'receivedProfit', 'receivedProfitDetail'],
  ['结算中收益(元)', 'settleProfit', 'settleProfitDetail'],
] as const;

/** What the user earns through partners: in all, credited and on its way, each with what it is made of. */
export const SplitTotalsPanel = ({ summary, missing }: Props) => (
  <View style={styles.panel}>
    <View style={styles.name}>
      <Text style={styles.text}>我的总收益(元)</Text>
      <Tooltip text="全员联动分给绑定经纪人的收益，暂不支持提现哦~">
        <CircleQuestionMark size={scaleSize(30)} color={TEXT_COLOR.T_999} strokeWidth={1.75} />
      </Tooltip>
    </View>
    <Text style={styles.total} numberOfLines={1} adjustsFontSizeToFit>
      {summary?.totalProfit ?? missing}
    </Text>
    <BadgeCheck size={SEAL} color="#D6E5FA" strokeWidth={1.25} style={styles.seal} />
    <View style={PublicStyles.rowSeparator} />
    <View style={styles.parts}>
      {parts.map(([title, amount, detail]) => (
        <Pressable
          key={title}
          style={({ pressed }) => [styles.part, pressed && styles.pressed]}
          onPress={() => SplitDetailDialog.show(title, summary?.[detail])}
          accessibilityRole="button"
        >
          <View style={styles.name}>
            <Text style={styles.text}>{title}</Text>
            <Info size={scaleSize(28)} color={TEXT_COLOR.T_999} strokeWidth={1.75} />
          </View>
          <Text style={styles.amount} numberOfLines={1} adjustsFontSizeToFit>
            {summary?.[amount] ?? missing}
          </Text>
        </Pressable>
      ))}
    </View>
  </View>
);

/**
 * Has to stand before styles, which reads it as the module loads; the component reads it later, at
 * render. It is both the icon's size and the right margin of the total, so a long amount shrinks
 * instead of running under the seal.
 */
const SEAL = scaleSize(120);

const styles = StyleSheet.create({
  panel: { gap: scaleSize(12) },
  name: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  total: {
    marginRight: SEAL,
    marginBottom: scaleSize(12),
    fontSize: setSpText(46),
    lineHeight: scaleSize(64),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_ORANGE_COLOR,
  },
  seal: { position: 'absolute', top: 0, right: 0 },
  parts: { flexDirection: 'row', gap: scaleSize(24) },
  part: { flex: 1, gap: scaleSize(8), paddingVertical: scaleSize(12) },
  pressed: { opacity: 0.6 },
  amount: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
});
