/*
 * Lists quota operations as cards, with a paged list that asks the service for ten at a time.
 * factsOf turns an operation into the pairs of label and value that its card shows. The title
 * carries the store's name if params brings one.
 */
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import type { ScreenProps } from '@/core/routes';
import { callCenterQuotaService } from '@/services/callCenterQuotaService';
import type { QuotaOperation, StoreQuotaStatistics } from '@/services/callCenterRecords';
import { RecordCard } from '../parts/RecordCard';
import { termText } from '../parts/termText';

/**
 * The row of an agent is left out when the name is missing or empty; the other four stay, even
 * with an undefined value. The casts tell TypeScript that these are pairs and not plain arrays.
 */
const factsOf = (operation: QuotaOperation): [string, string | number | undefined][] => [
  ...(operation.agentName ? ([['经纪人:', operation.agentName]] as [string, string][]) : []),
  ...(operation.newAgentName ? ([['换绑至:', operation.newAgentName]] as [string, string][]) : []),
  ['配额数量:', operation.quotaNum],
  ['有效期:', termText(operation)],
  ['操作人:', operation.operatorName],
  ['操作时间:', operation.createTime],
];

/** Which quotas the store has bought, and who has got them. */
export default function CallCenteQuotaOperationRecord({
  params,
}: ScreenProps<{ storeDetails?: StoreQuotaStatistics }>) {
  const list = usePagedList((page) => callCenterQuotaService.getOperationRecordList({ page, size: 10 }), []);
  return (
    <Page title={params.storeDetails?.storeName ? `配额明细·${params.storeDetails.storeName}` : '配额明细'}>
      <PagedList
        list={list}
        skeleton="companyList"
        renderItem={(operation) => <RecordCard title={operation.typeDesc} facts={factsOf(operation)} />}
      />
    </Page>
  );
}
