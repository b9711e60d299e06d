/*
 * Both kinds of review row are drawn with the same ContractRowCard. PendingRow is for a contract
 * still to be decided and carries a button only when `review` is given. ProcessedRow shows the
 * outcome in its colours and in a stamp laid over the card. Each passes a fixed height from the
 * exported constants, so a change to its lines may need a change to its constant.
 */
import { StyleSheet } from 'react-native';
import { ContractRowCard, contractNumber } from '@/component/shared/contracts/ContractRowCard';
import { ReviewStamp } from '@/component/shared/details/ReviewStamp';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import type { ContractReviewRow } from '@/services/contractRecords';
import { RowButton } from './RowButton';
import { drafterOf, feeMark } from './rowTexts';

interface PendingProps {
  row: ContractReviewRow;
  onPress: () => void;
  /** For those who may decide. */
  review?: { text: string; onPress: () => void };
}

/** A contract that waits for its review. */
export const PendingRow = ({ row, onPress, review }: PendingProps) => (
  <ContractRowCard
    height={PENDING_ROW}
    onPress={onPress}
    title={{ text: row.estateName }}
    status={{ text: '待审核', color: TEXT_COLOR.TEXT_ORANGE_COLOR }}
    lines={[
      [{ text: contractNumber(row) }],
      [{ text: row.businessTypeDesc }, { text: row.approvalTime }],
      ...(row.createTime ? [[{}, { text: row.createTime }] as [object, object]] : []),
    ]}
    agent={drafterOf(row)}
    button={review && <RowButton {...review} />}
  />
);

/** A contract that was passed or sent back. */
export function ProcessedRow({ row, onPress }: Omit<PendingProps, 'review'>) {
  // The outcome is read from the description text, so exactly '驳回' counts as refused and every
  // other text gets the look of a passed contract.
  const isRefused = row.approvalStatusDesc === '驳回';
  const look = isRefused ? { color: TEXT_COLOR.T_CCC, isStruck: true } : {};
  // A refused contract shows no fee mark, but the empty first cell stays so that the creation time
  // keeps the second place in the line.
  const lastLine = [isRefused ? {} : feeMark(row), { text: row.createTime }] as [object, object];
  return (
    <ContractRowCard
      height={PROCESSED_ROW}
      onPress={onPress}
      title={{ text: row.estateName }}
      status={{
        text: row.approvalStatusDesc,
        color: isRefused ? TEXT_COLOR.TEXT_RED_VI_COLOR : TEXT_COLOR.T_3CB298,
      }}
      lines={[
        [{ text: contractNumber(row), ...look }],
        [
          { text: row.businessTypeDesc, ...look },
          { text: row.approvalTime, ...look },
        ],
        lastLine,
      ]}
      agent={drafterOf(row)}
    >
      <ReviewStamp isRefused={isRefused} style={styles.stamp} />
    </ContractRowCard>
  );
}

/** Design units. */
export const PENDING_ROW = 340;
export const PROCESSED_ROW = 364;

/**
 * Absolute placement takes the stamp out of the layout, so it moves none of the card's lines.
 */
const styles = StyleSheet.create({ stamp: { position: 'absolute', right: scaleSize(160), top: scaleSize(26) } });
