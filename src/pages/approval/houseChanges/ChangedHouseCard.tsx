/*
 * Draws the house that an approval is about, with the facts of the application below it. Records
 * of different shape pass through reviewedHouseOf first, so the card itself knows one form only.
 * Below the house come the facts, then the children, then the reason of a rejection.
 */
import type { ReactNode } from 'react';
import { Cell } from '@/component/PQComponent/Cell';
import { type Fact, FactGroup } from '@/component/shared/approval/FactGroup';
import { rejectReasonOf } from '@/component/shared/approval/rejectReasonOf';
import { ApprovalHouseCard } from '@/component/shared/houseCards/ApprovalHouseCard';
import { isCode } from '@/core/utils/isCode';
import type { ChangedHouse } from '@/services/approvalRecords';
import type { ApprovalDetailRecord } from '@/services/approvalService';
import { reviewedHouseOf } from './reviewedHouseOf';

interface Props {
  house: ChangedHouse;
  /**
   * Decided by the caller, because the records use different codes for a sale.
   */
  isForSale: boolean;
  /**
   * Left out, it follows house.isValid, where 0 means invalid.
   */
  isInvalid?: boolean;
  address?: string | null;
  /**
   * Empty values, a 0 included, are printed as '-'; without facts the group is left out.
   */
  facts?: readonly Fact[];
  children?: ReactNode;
  /** The reason of its rejection stands last. */
  approval?: ApprovalDetailRecord;
}

/** The house that somebody wants to change, and what he has applied for. */
export const ChangedHouseCard = ({ house, isForSale, isInvalid = isCode(house.isValid, 0), facts, ...card }: Props) => (
  <ApprovalHouseCard
    house={reviewedHouseOf(house, isForSale)}
    houseId={house.houseId}
    isForRent={!isForSale}
    isInvalid={isInvalid}
    address={card.address}
  >
    {facts && <FactGroup facts={facts.map(([label, value]) => [label, value || '-'])} />}
    {card.children}
    {card.approval && <PlainRejectReason record={card.approval} />}
  </ApprovalHouseCard>
);

function PlainRejectReason({ record }: { record: ApprovalDetailRecord }) {
  const reason = rejectReasonOf(record);
  return reason && <Cell title="驳回原因：" content={reason} numberOfLines={10} />;
}
