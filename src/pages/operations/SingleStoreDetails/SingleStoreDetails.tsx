/*
 * Sets up FiguresPage for the agents of one store: storeId narrows both the totals and the rows,
 * and the header names the store. The days handed to each AgentRow come from the same useDays
 * state that FiguresPage queries with, so the orders opened from a row cover the period on screen.
 */
import type { ScreenProps } from '@/core/routes';
import type { OperationStoreRow } from '@/services/operationsRecords';
import { OperationsService } from '@/services/operationsService';
import { AgentStoreHeader } from '../parts/AgentStoreHeader';
import { FiguresPage } from '../parts/FiguresPage';
import { useDays } from '../parts/useDays';
import { AGENT_ROW, AgentRow } from './AgentRow';

/** What the agents of one store have brought, at first this month. */
export default function SingleStoreDetails({ params: { item } }: ScreenProps<{ item: OperationStoreRow }>) {
  const chosen = useDays();
  return (
    <FiguresPage
      title="单个门店明细"
      placeholder="请输入楼盘名称、楼盘地址、经纪人姓名"
      chosen={chosen}
      storeId={item.storeId}
      load={OperationsService.getOperationStewardAgentData}
      header={<AgentStoreHeader storeInfo={item} />}
      keyOf={({ agentId }) => agentId}
      rowHeight={AGENT_ROW}
      renderItem={(agent, searchText) => (
        <AgentRow agent={agent} storeInfo={item} days={chosen.days} searchText={searchText} />
      )}
    />
  );
}
