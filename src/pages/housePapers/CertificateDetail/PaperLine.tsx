/*
 * Draws one row of the papers page: the title and badge with a status or a report link at the end,
 * and the holder below when there is one. Rights and states are settled before the row arrives, so
 * its flags only choose what is drawn and what can be pressed. Presses go back to the caller
 * through onOpen and onReport.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { splitStrings } from '@/core/utils/dates';
import type { PaperRow } from './paperRows';

const MISSING = '暂无数据';

interface Props {
  row: PaperRow;
  /** Beside the title. */
  badge?: ReactNode;
  /**
   * Not reached while the row is inactive, as the card is then disabled.
   */
  onOpen: () => void;
  /**
   * Reached only with canReport set, when the link takes the place of the status.
   */
  onReport: () => void;
}

/** A paper of the house: whether it is there, who holds it, and the way to its form. */
export const PaperLine = ({ row, badge, onOpen, onReport }: Props) => (
  <PressableCard style={styles.row} onPress={onOpen} disabled={!row.isActive} holdsButton={row.canReport}>
    <View style={styles.line}>
      <Text style={styles.title}>{row.title}</Text>
      {badge}
      <View style={styles.space} />
      {row.canReport ? <ReportLink onPress={onReport} /> : <Status row={row} />}
    </View>
    {row.holder && <Holder holder={row.holder} />}
  </PressableCard>
);

/**
 * The arrow depends on isActive and not on isUploaded, so a row that cannot be opened shows its
 * status without one.
 */
const Status = ({ row: { isUploaded, isActive } }: Pick<Props, 'row'>) => (
  <>
    <Text style={[styles.status, isUploaded && styles.there]}>{isUploaded ? '已上传' : '未上传'}</Text>
    {isActive && <ChevronRight size={scaleSize(32)} color={TEXT_COLOR.T_999} style={styles.arrow} />}
  </>
);

/**
 * A button inside a card that can itself be pressed, which is why the card is told of it through
 * holdsButton.
 */
const ReportLink = ({ onPress }: { onPress: () => void }) => (
  <Pressable style={styles.line} hitSlop={10} onPress={onPress} accessibilityRole="button">
    <Text style={styles.report}>举报证件</Text>
    <ChevronRight size={scaleSize(32)} color={TEXT_COLOR.TEXT_RED_VI_COLOR} style={styles.arrow} />
  </Pressable>
);

/**
 * For a foreign holder the date stands under the name and the right side reads 已上传, so a mark is
 * not shown. For any other holder the right side shows the mark in its own colour, or the date
 * when there is no mark.
 */
function Holder({ holder }: { holder: NonNullable<PaperRow['holder']> }) {
  const { role, name, date, mark, isForeign } = holder;
  // An empty result also gives way to the fallback and reads 登记日期：暂无数据; with ?? the empty string
  // would stay.
  const registered = `登记日期：${splitStrings(date) || MISSING}`;
  return (
    <View style={styles.line}>
      <View style={styles.texts}>
        <Text style={styles.fact} numberOfLines={1}>
          {role}
          <Text style={styles.name}>{name || MISSING}</Text>
        </Text>
        {isForeign && <Text style={styles.fact}>{registered}</Text>}
      </View>
      {isForeign ? (
        <Text style={styles.fact}>已上传</Text>
      ) : (
        <Text style={[styles.fact, mark && { color: mark.color }]}>{mark?.text ?? registered}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    gap: scaleSize(16),
    paddingVertical: scaleSize(28),
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  line: { flexDirection: 'row', alignItems: 'center' },
  title: { marginRight: scaleSize(12), fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  space: { flex: 1 },
  status: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
  there: { color: TEXT_COLOR.THEME },
  arrow: { marginLeft: scaleSize(4), marginRight: -scaleSize(8) },
  report: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_RED_VI_COLOR },
  texts: { flex: 1, gap: scaleSize(8) },
  fact: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  name: { color: TEXT_COLOR.THEME },
});
