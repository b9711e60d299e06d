import type { ReactNode } from 'react';
import { type Fact, FactGroup } from '@/component/shared/approval/FactGroup';
import { ApprovalHouseCard } from '@/component/shared/houseCards/ApprovalHouseCard';
import type { ChangedHouse } from '@/services/approvalRecords';
import { reviewedHouseOf } from './reviewedHouseOf';

interface Props {
  house: ChangedHouse;
  isForSale: boolean;
  isInvalid?: boolean;
  address?: string | null;
  facts?: readonly Fact[];
  children?: ReactNode;
}

/** The house that somebody wants to change, and what he has applied for. */
export const ChangedHouseCard = ({ house, isForSale, isInvalid = house.isValid === 0, facts, ...card }: Props) => (
  <ApprovalHouseCard
    house={reviewedHouseOf(house, isForSale)}
    houseId={house.houseId}
    isForRent={!isForSale}
    isInvalid={isInvalid}
    address={card.address}
  >
    {facts && <FactGroup facts={facts.map(([label, value]) => [label, value || '-'])} />}
    {card.children}
  </ApprovalHouseCard>
);
