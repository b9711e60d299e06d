/*
 * Frames the two order lists with tabs in the header and a search icon. The index of the tab and
 * the label of the open filter live here, above both lists, so that switching tabs or starting a
 * search can close an open panel first. The search is told which tab it was started from.
 */
import Search from 'lucide-react-native/icons/search';
import { useState } from 'react';
import { Page } from '@/component/shared/page/Page';
import { HeaderTabs } from '@/component/shared/tabs/HeaderTabs';
import { TabPages } from '@/component/shared/tabs/TabPages';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { FinalOrders } from './FinalOrders';
import { InProgressOrders } from './InProgressOrders';

/**
 * The order must match `pages` below and the `typeIndex` used elsewhere: 0 in progress, 1 final.
 */
const tabs = [{ title: '在途单' }, { title: '终结单' }];

/** How sold houses are transferred; a bottom tab, or with `entryType` 1 a screen of its own. */
export default function WarrantOrderList({ params }: ScreenProps<{ entryType?: number }>) {
  const [typeIndex, setTypeIndex] = useState(0);
  // The label of the open filter, or undefined when all are closed.
  const [openFilter, setOpenFilter] = useState<string>();

  const showTab = (index: number) => {
    setOpenFilter(undefined);
    setTypeIndex(index);
  };
  const search = () => {
    // Closed before leaving, so no panel is still open on coming back.
    setOpenFilter(undefined);
    NavigationService.goPage({ typeIndex }, 'SearchAccurate');
  };

  // Both lists get the same pair, so one label at most is open across them.
  const filter = { open: openFilter, onOpen: setOpenFilter };
  return (
    <Page
      showLeftIcon={params.entryType === 1}
      midView={<HeaderTabs tabs={tabs} index={typeIndex} onChange={showTab} />}
      rightIcon={Search}
      rightIconLabel="搜索"
      rightClick={search}
    >
      <TabPages
        index={typeIndex}
        pages={[
          { key: 'inProgress', content: <InProgressOrders {...filter} /> },
          { key: 'final', content: <FinalOrders {...filter} /> },
        ]}
      />
    </Page>
  );
}
