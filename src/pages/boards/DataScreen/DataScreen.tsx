import { useState } from 'react';
import { Page } from '@/component/shared/page/Page';
import { HeaderTabs } from '@/component/shared/tabs/HeaderTabs';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { ClientTab } from './ClientTab';
import { PerformanceTab } from './PerformanceTab';
import { StoreHouseCustomerDataTab } from './StoreHouseCustomerDataTab';

const tabs = [{ title: '业绩' }, { title: '资源' }, { title: '用户' }];

const pages = [
  { key: 'first', content: <PerformanceTab /> },
  { key: 'second', content: <StoreHouseCustomerDataTab /> },
  { key: 'third', content: <ClientTab /> },
];

/** What the network earns, holds and wins, for those who lead it. Each tab has a city and a period of its own. */
export default function DataScreen() {
  const [tabIndex, setTabIndex] = useState(0);
  return (
    <Page title="数据大屏" midView={<HeaderTabs tabs={tabs} index={tabIndex} onChange={setTabIndex} />}>
      <SwipePager pages={pages} index={tabIndex} onChange={setTabIndex} />
    </Page>
  );
}
