/*
 * Draws one application to maintain a house, for two uses: with a decision it is a manager's card,
 * with the applicant and, while waiting, two buttons; without one it is a plain record. Its height
 * isn't measured but looked up by status and use, and the list asks the same function, so both
 * agree. Pressing the card opens the detail, and pressing a reason opens its full text.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { Cell } from '@/component/PQComponent/Cell';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { CopyButton } from '@/component/shared/contact/CopyButton';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { MISSING } from '@/component/shared/houseCards/reviewedHouse';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { isCode } from '@/core/utils/isCode';
import type { MaintainAuditRecord } from '@/services/maintainerService';
import { applicationStates, REJECTED, WAITING } from '../parts/auditStates';

interface Props {
  /**
   * Passed on whole to the detail and reason screens, so these get the record as it was when the
   * list loaded.
   */
  row: MaintainAuditRecord;
  /**
   * Comes from the tab, not from the row; it sets the price unit here and goes along to the detail
   * screen.
   */
  isForSale: boolean;
  /** What a manager may do with it; agents see only their own. */
  decision?: { pass: () => void; reject: () => void };
}

/** By status, and for all others; in design units. */
const audits = { heights: { [WAITING]: 568, [REJECTED]: 604 } as Record<number, number | undefined>, other: 508 };
/**
 * Shorter than the audit heights because the applicant line and the buttons are left out. A line
 * added to or taken from the card needs these numbers changed too, as nothing measures the
 * content.
 */
const records = { heights: { [WAITING]: 386, [REJECTED]: 542 } as Record<number, number | undefined>, other: 446 };

/** In layout units. */
export function applicationHeight({ status }: MaintainAuditRecord, isAudit: boolean) {
  // isAudit has to mean the same as the card having a decision, or the list would reserve another
  // height than the card takes.
  const { heights, other } = isAudit ? audits : records;
  // A waiting application is 568 units high in the audit and 386 in the records; a passed one
  // isn't in the table and gets 508 or 446.
  return scaleSize(heights[status] ?? other);
}

/** An application to look after a house. */
export function ApplicationCard({ row, isForSale, decision }: Props) {
  const { id, status, applyReason, rejectReason } = row;
  // May be undefined for an unknown status, which is why its colour and text are read with a
  // question mark.
  const state = applicationStates[status];
  // Hands over the row under the name application, next to its id.
  const open = () => NavigationService.goPage({ id, application: row, isForSale }, 'MaintainAuditDetail');

  return (
    <View style={[styles.place, { height: applicationHeight(row, decision !== undefined) }]}>
      <PressableCard holdsButton style={styles.card} onPress={open}>
        <View style={styles.top}>
          <Text style={styles.name} numberOfLines={1}>
            {row.estateName}
          </Text>
          <Text style={[styles.status, { color: state?.color }]}>{state?.text}</Text>
        </View>
        <DividerLine />
        <View style={styles.facts}>
          <HouseCode code={row.houseCode} />
          <Fact label="房源信息" text={houseText(row, isForSale)} />
          {decision && <Fact label="申请人" text={`${row.applyName || MISSING}·${row.storeName || MISSING}`} />}
          <Fact label="申请时间" text={row.createTime || '— —'} />
          {row.checkTime ? <Fact label="审核时间" text={row.checkTime} /> : null}
        </View>
        {applyReason ? <Reason title="申请原因" type={0} text={applyReason} row={row} /> : null}
        {rejectReason && isCode(status, REJECTED) ? (
          <Reason title="驳回原因" type={1} text={rejectReason} row={row} />
        ) : null}
        {decision && isCode(status, WAITING) && (
          <>
            <DividerLine style={styles.rule} />
            <View style={styles.buttons}>
              <Button type="primary" line size="small" text="驳回" onPress={decision.reject} style={styles.button} />
              <Button type="primary" size="small" text="通过" onPress={decision.pass} style={styles.button} />
            </View>
          </>
        )}
      </PressableCard>
    </View>
  );
}

/**
 * Puts the layout, area and price on one line, with 0 for each value that is missing.
 */
function houseText({ rooms, parlor, kitchen, bathroom, area, salePrice }: MaintainAuditRecord, isForSale: boolean) {
  // The order is rooms, parlor, kitchen, bathroom: 3, 1, 1 and 2 with 89 and 320 for a sale read
  // "3-1-1-2 | 89m² | 320万元".
  const counts = [rooms, parlor, kitchen, bathroom].map((count) => count ?? 0).join('-');
  return `${counts} | ${area ?? 0}m² | ${salePrice ?? 0}${isForSale ? '万元' : '元'}`;
}

/**
 * Adds the colon itself, so labels are passed without one. The style clears the vertical margin to
 * keep each line at exactly the height the card's total counts on.
 */
const Fact = ({ label, text }: { label: string; text: string }) => (
  <Cell title={`${label}:`} content={text} style={styles.fact} />
);

/**
 * A line of its own rather than a Fact because it holds a copy button. Without a code it shows the
 * missing marker, in the plain colour and with nothing to copy.
 */
const HouseCode = ({ code }: { code?: string }) => (
  <View style={styles.code}>
    <Text style={styles.label}>房源编号:</Text>
    <Text style={[styles.codeText, Boolean(code) && styles.blue]}>{code || MISSING}</Text>
    {code ? <CopyButton text={code} name="房源编号" /> : null}
  </View>
);

interface ReasonProps {
  title: string;
  /** 0 the applicant's, 1 the manager's. */
  type: 0 | 1;
  /**
   * Cut to one line on the card, whatever its length, so that it can't change the card's height.
   */
  text: string;
  /**
   * Sent whole as data to the screen with the full text.
   */
  row: MaintainAuditRecord;
}

/**
 * A button of its own inside the pressable card. It sends the title, the type and the record but
 * not the text, so type has to tell the next screen which of the two reasons is meant.
 */
const Reason = ({ title, type, text, row }: ReasonProps) => (
  <Pressable
    style={styles.reason}
    onPress={() => NavigationService.goPage({ title, type, data: row }, 'MainReasonsSeeMore')}
    accessibilityRole="button"
  >
    <Text style={styles.reasonText} numberOfLines={1}>{`${title}：${text}`}</Text>
    <Text style={styles.more}>查看全部</Text>
    <ChevronRight size={scaleSize(24)} color={TEXT_COLOR.THEME} />
  </Pressable>
);

/**
 * Shared by the house code and the other facts, so that all these lines are equally high.
 */
const FACT = scaleSize(58);

const styles = StyleSheet.create({
  place: { paddingTop: scaleSize(16) },
  card: { flex: 1, paddingHorizontal: scaleSize(32), backgroundColor: '#FFFFFF' },
  top: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16), height: scaleSize(80) },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  status: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
  facts: { paddingTop: scaleSize(12) },
  fact: { marginVertical: 0, height: FACT },
  code: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12), height: FACT },
  label: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
  codeText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  blue: { color: TEXT_COLOR.THEME },
  reason: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scaleSize(64),
    marginTop: scaleSize(12),
    paddingHorizontal: scaleSize(20),
    borderRadius: scaleSize(8),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  reasonText: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  more: { marginLeft: scaleSize(16), fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.THEME },
  rule: { marginTop: scaleSize(24) },
  buttons: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: scaleSize(20) },
  button: { width: scaleSize(160) },
});
