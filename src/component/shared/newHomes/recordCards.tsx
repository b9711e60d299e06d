/*
 * Supplies the parts of a record's page: a card of facts, a line with the status, and a box that
 * tells why something was sent back or became invalid. `outcomeOf` turns a numeric status into the
 * outcome that `Decision` takes, and `Decision` draws nothing without one. None of them keeps
 * state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FactList } from '@/component/shared/details/FactRow';
import { TitledCard, type TitledCardProps } from '@/component/shared/details/TitledCard';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { StatusText, type StatusTextProps } from './StatusText';

/** One of the white bands on the page of a report, take-look or subscription. */
export const RecordCard = ({ style, children, ...card }: TitledCardProps) => (
  <TitledCard {...card} style={[styles.card, style]}>
    <FactList>{children}</FactList>
  </TitledCard>
);

interface StatusLineProps extends StatusTextProps {
  /** Tells of what followed. */
  beside?: ReactNode;
}

/**
 * The label takes all free width, which pushes `beside` and the status to the right edge.
 */
export const StatusLine = ({ beside, ...status }: StatusLineProps) => (
  <View style={styles.statusLine}>
    <Text style={styles.statusLabel}>状态</Text>
    {beside}
    <StatusText {...status} style={styles.status} />
  </View>
);

/**
 * Only the pair that fits the outcome is read: the check fields for 'sentBack', the invalid fields
 * for 'invalid'.
 */
interface Decided {
  checkTime?: string;
  checkRemark?: string;
  invalidTime?: string;
  invalidReason?: string;
}

interface DecisionProps {
  record: Decided;
  /** What became of it; other outcomes need no words. */
  outcome?: 'sentBack' | 'invalid';
}

/** When and why something was sent back or became invalid. */
export function Decision({ record, outcome }: DecisionProps) {
  const { checkTime, checkRemark, invalidTime, invalidReason } = record;
  if (!outcome) return null;
  // A missing time or remark leaves its label standing alone. The invalid reason uses `||`, so an
  // empty one becomes 手动无效 just like a missing one. The lines are their own React keys; their
  // different labels keep them apart even when both values are missing.
  const lines =
    outcome === 'sentBack'
      ? [`驳回时间:${checkTime ?? ''}`, `驳回原因:${checkRemark ?? ''}`]
      : [`无效时间:${invalidTime ?? ''}`, `无效原因:${invalidReason || '手动无效'}`];
  return (
    <View style={styles.decision}>
      {lines.map((line) => (
        <Text key={line} style={styles.decisionText}>
          {line}
        </Text>
      ))}
    </View>
  );
}

/** Of reports and take-looks. */
export const outcomeOf = (status: number) => (status === 2 ? 'sentBack' : status === 3 ? 'invalid' : undefined);

export const recordStyles = StyleSheet.create({
  /** The page that holds the cards. */
  page: { gap: scaleSize(20), paddingTop: scaleSize(20), paddingBottom: scaleSize(48) },
  /** A card among those of a form. */
  inForm: { marginTop: scaleSize(20), marginHorizontal: scaleSize(24), borderRadius: scaleSize(20) },
});

/**
 * `RecordCard` puts the style it is handed after `card`, so a caller can override these values:
 * `recordStyles.inForm`, for one, brings back round corners where `card` sets 0.
 */
const styles = StyleSheet.create({
  card: { gap: 0, paddingVertical: scaleSize(24), paddingHorizontal: scaleSize(32), borderRadius: 0 },
  statusLine: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
    height: scaleSize(88),
    paddingHorizontal: scaleSize(32),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  statusLabel: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
  status: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT },
  decision: {
    gap: scaleSize(12),
    marginTop: scaleSize(28),
    padding: scaleSize(20),
    borderRadius: scaleSize(12),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_ORANGE_V_COLOR,
  },
  decisionText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(40), color: TEXT_COLOR.T_666 },
});
