/*
 * Lists the movements of a store's wallet page by page, one card for each record of a known type.
 * The type picks a function from `factsOf`, which turns the record into pairs of label and value;
 * `moneyFacts` adds the rows that the types have in common. Calls get a bar for their recording as
 * well.
 */
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { FactRow } from '@/component/shared/details/FactRow';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { useRecordings } from '@/component/shared/media/useRecordings';
import { Page } from '@/component/shared/page/Page';
import type { ScreenProps } from '@/core/routes';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import {
  type CallCenterStoreDetail,
  callCenterWalletService,
  type WalletOperationRecord,
} from '@/services/callCenterWalletService';
import { RecordCard } from '../parts/RecordCard';
import { RecordingBar } from '../parts/RecordingBar';
import { termText } from '../parts/termText';

type Fact = readonly [label: string, value: ReactNode];

/** The network has paid it in, and not the owner. */
const GIFT = 4;
/**
 * Compared with the `type` of a record, whereas `GIFT` is compared with its `payType`.
 */
const CALL = 1;

/**
 * A missing amount shows as '-', but an amount of 0 as 0.
 */
const Amount = ({ amount, color }: { amount?: number; color: string }) => (
  <Text style={{ color }}>{amount ?? '-'}</Text>
);

/** By the type of the record. */
const factsOf: Record<number, ((record: WalletOperationRecord) => Fact[]) | undefined> = {
  1: (record) => [['经纪人姓名:', record.agentName], ...moneyFacts(record, TEXT_COLOR.T_3CB298)],
  2: (record) => [
    ['店长姓名:', record.storerName],
    ['门店配额:', record.quotaNum],
    ['有效期:', termText({ startTime: record.quotaTimeStart, endTime: record.quotaTimeEnd }, '至')],
    ...moneyFacts(record, TEXT_COLOR.T_3CB298),
  ],
  // With a `payType` of 4 the row for the manager is left out and three rows remain; otherwise
  // there are four.
  3: (record) => [
    ...(record.payType === GIFT ? [] : ([['店长姓名:', record.storerName]] as const)),
    ...moneyFacts(record, TEXT_COLOR.T_FF3B30),
  ],
};

/**
 * The last three rows of a card. The caller gives the colour: types 1 and 2 share one, type 3 has
 * another. Being a constant below `factsOf` does no harm, since it is called while a record
 * renders, after the module has run.
 */
const moneyFacts = ({ amount, currentAmount, payTypeDesc }: WalletOperationRecord, color: string): Fact[] => [
  ['金额:', <Amount key="amount" amount={amount} color={color} />],
  ['当时余额:', currentAmount ?? '-'],
  ['支付方式:', payTypeDesc],
];

/** What was paid in for a store's calls, and what they and its quotas have cost. */
export default function ValueAddedServicesOperationRecord({
  params,
}: ScreenProps<{ storeDetail?: CallCenterStoreDetail }>) {
  // The page needs just the id out of the detail. The request reads it, so it is also what the
  // list depends on.
  const storeId = params.storeDetail?.storeId ?? '';
  const recordings = useRecordings();
  const list = usePagedList(
    (page) => callCenterWalletService.getOperationRecordList({ page, size: 10, storeId }),
    [storeId],
  );

  return (
    <Page title="操作记录">
      <PagedList
        list={list}
        skeleton="companyList"
        onEndReachedThreshold={0.2}
        renderItem={(record) => {
          // A type without an entry gives undefined here and null below, so such a record is
          // passed over and does not break the list.
          const facts = factsOf[record.type]?.(record);
          return facts ? (
            <RecordCard title={record.operationTypeDesc} facts={facts}>
              {record.type === CALL && (
                <FactRow label="电话录音:" value="">
                  <RecordingBar recordings={recordings} id={record.id} url={record.mp3Url} />
                </FactRow>
              )}
            </RecordCard>
          ) : null;
        }}
      />
    </Page>
  );
}
