/*
 * Lays out one application for reading: its state at the head, then the house card with four facts
 * about the request inside it. The record comes whole from the list through the route's params and
 * is not fetched again, so a later decision does not show here.
 */
import { StyleSheet } from 'react-native';
import { FactGroup } from '@/component/shared/approval/FactGroup';
import { ApprovalHouseCard } from '@/component/shared/houseCards/ApprovalHouseCard';
import { Page } from '@/component/shared/page/Page';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import type { MaintainAuditRecord } from '@/services/maintainerService';
import { AuditStatus } from '../parts/AuditStatus';
import { applicationStates } from '../parts/auditStates';

interface Params {
  id: string;
  /** As the list has shown it. */
  application: MaintainAuditRecord;
  isForSale: boolean;
}

/** One application to look after a house. */
export default function MaintainAuditDetail({ params: { application, isForSale } }: ScreenProps<Params>) {
  // Names and times may be empty; `||` turns an empty string as well as null or undefined into
  // '-', so that no label stands alone.
  const { houseId, applyName, createTime, applyReason, checkTime } = application;
  return (
    <Page title="维护盘审核" scroll style={styles.page}>
      <AuditStatus state={applicationStates[application.status]} />
      <ApprovalHouseCard house={reviewedHouse(application, isForSale)} houseId={houseId} isForRent={!isForSale}>
        <FactGroup
          facts={[
            ['申请人:', applyName || '-'],
            ['申请时间:', createTime || '-'],
            ['申请原因:', applyReason || '-'],
            ['审核时间:', checkTime || '-'],
          ]}
        />
      </ApprovalHouseCard>
    </Page>
  );
}

/**
 * Renames the record's fields to those the card takes. `isForSale` only picks the unit: a
 * salePrice of 300 goes with 万元 when true and with 元/月 when false.
 */
const reviewedHouse = (house: MaintainAuditRecord, isForSale: boolean) => ({
  photo: house.houseImg,
  name: house.estateName,
  code: house.houseCode,
  rooms: [house.rooms, house.parlor, house.bathroom, house.kitchen],
  area: house.area,
  price: house.salePrice,
  priceUnit: isForSale ? '万元' : '元/月',
});

const styles = StyleSheet.create({ page: { gap: scaleSize(16) } });
