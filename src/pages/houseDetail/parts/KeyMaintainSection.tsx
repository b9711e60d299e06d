/*
 * Draws the card of upkept facts on a house's page from one loaded record. The house id and the
 * sale flag decide what is loaded, and the card hands the record to one of three lists of facts.
 * Two events run the same load again, so the card can be brought up to date from outside without
 * leaving the page.
 */
import { LoadedCard } from '@/component/shared/details/LoadedCard';
import { saleInformation } from '@/component/shared/houseCards/saleInformation';
import { useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import {
  paymentRequirement,
  returnhouseHoldStatus,
  returnmfitment,
  returnpropertyYears,
  returnstatus,
  returnWatchTime,
  returnYorN,
} from '@/core/utils/houseDictionaries';
import { isSameId } from '@/core/utils/isSameId';
import type { KeyMaintenanceRecord } from '@/services/houseEntryRecords';
import { houseApi } from '@/services/houseService';
import { Fact, Facts } from './Facts';
import { RentMaintainFacts } from './RentMaintainFacts';

interface Props {
  houseId: string;
  isForSale: boolean;
  /** Of the data bank, where all that is known stands on the page itself. */
  isBanked?: boolean;
  onMore?: () => void;
}

/** What its maintainer keeps up to date about a house. */
export function KeyMaintainSection({ houseId, isForSale, isBanked = false, onMore }: Props) {
  const information = useLoad(() => houseApi.getStressMaintainInfo(houseId, isForSale), []);
  useEvent('refreshWeihuDetail', () => void information.reload());
  // This event names the changed house, so a change to another one causes no request here; the
  // event above reloads whichever house is shown.
  useEvent('refreshWeihuDetailEdit', (changed) => void (isSameId(changed.id, houseId) && information.reload()));
  // The choices are declared outside the function, so the component type stays the same between
  // renders and React keeps the mounted list. isBanked matters only for a sale: a banked rental
  // still gets RentMaintainFacts.
  const KeyFacts = isForSale ? (isBanked ? AllSaleFacts : SaleFacts) : RentMaintainFacts;

  return (
    <LoadedCard title="重点维护信息" load={information} onMore={onMore}>
      {(record) => <KeyFacts record={record} />}
    </LoadedCard>
  );
}

const SaleFacts = ({ record }: { record: KeyMaintenanceRecord }) => (
  <Facts>
    <Fact label="看房时间" value={returnWatchTime(record.inspectType)} />
    <Fact label="是否唯一" value={returnYorN(record.isUnique)} />
    <Fact label="房屋现状" value={returnstatus(record.houseState)} />
    <Fact label="付款要求" value={paymentRequirement(record)} />
    <Fact label="户口情况" value={returnhouseHoldStatus(record.registerState)} />
    <Fact label="是否可签" value={returnYorN(record.checkOutRightNow)} />
    <Fact label="产权年限" value={returnpropertyYears(record.coreHousePropertyLimit)} />
    <Fact label="装修情况" value={returnmfitment(record.decorationState)} />
  </Facts>
);

/**
 * Titles serve as keys here, so saleInformation has to give each title once.
 */
const AllSaleFacts = ({ record }: { record: KeyMaintenanceRecord }) => (
  <Facts>
    {saleInformation(record).map(([title, content]) => (
      <Fact key={title} isLong label={title} value={content} />
    ))}
  </Facts>
);
