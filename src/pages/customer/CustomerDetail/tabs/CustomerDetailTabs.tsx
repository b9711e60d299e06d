/*
 * Joins a row of captions and a swipeable pager over one shared index, so that either can change
 * the page and the other follows. The chosen demand is kept here and not in DemandTab, because it
 * also decides the block's height. The loads come from the parent and are passed down to the
 * pages.
 */
import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LargeType } from '@/component/PQComponent/Text';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR } from '@/core/ThemeTokens';
import type { CustomerDetailRecord } from '@/services/customerRecords';
import type { CustomerLoads } from '../useCustomer';
import { DealTab } from './DealTab';
import { DemandTab } from './DemandTab';
import { getDemandTabs } from './demandTabs';
import { FollowUpTab } from './FollowUpTab';
import { TakeLookTab } from './TakeLookTab';

interface Props {
  id: string;
  mainData: CustomerDetailRecord;
  loads: CustomerLoads;
}

/** Design units, of a page without houses that fit. */
const HEIGHT = 781;
const FOR_LARGE_TYPE = 80;

/** What the customer wants and what was done for him, in a block of known height: nothing below it ever moves. */
export function CustomerDetailTabs({ id, mainData, loads }: Props) {
  const [tabIndex, setTabIndex] = useState(0);
  const [demandKey, setDemandKey] = useState<number>();
  const demandTabs = getDemandTabs(mainData, loads.recommended);
  // The first tab is shown until one is picked, and again when the picked key is no longer among
  // the tabs, say after its demand was deleted. Without tabs demand is undefined, and DemandTab
  // shows its empty state.
  const demand = demandTabs.find(({ key }) => key === demandKey) ?? demandTabs[0];
  const room = useContext(LargeType) ? FOR_LARGE_TYPE : 0;
  // A demand sets the height just while the first page is shown; elsewhere HEIGHT holds. On the
  // deals page with large type that makes 781 + 80 = 861 units, scaled afterwards.
  const height = ((tabIndex === 0 && demand?.viewHeight) || HEIGHT) + room;

  return (
    <View style={[styles.block, { height: scaleSize(height) }]}>
      <CaptionTabs
        captions={['需求详情', '跟进详情', '带看详情', '成交详情']}
        index={tabIndex}
        onChange={setTabIndex}
        style={styles.tabs}
      />
      <SwipePager
        index={tabIndex}
        onChange={setTabIndex}
        pages={[
          {
            key: 'demands',
            content: (
              <DemandTab
                id={id}
                mainData={mainData}
                tabs={demandTabs}
                shownKey={demand?.key}
                onShow={setDemandKey}
                recommendData={loads.recommended.data}
              />
            ),
          },
          { key: 'followUps', content: <FollowUpTab id={id} load={loads.followUps} /> },
          { key: 'takeLooks', content: <TakeLookTab id={id} mainData={mainData} load={loads.takeLooks} /> },
          { key: 'deals', content: <DealTab id={id} customerNo={mainData.custom.no} loads={loads} /> },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { backgroundColor: '#FFFFFF' },
  tabs: { borderBottomWidth: pixelRatio(1), borderColor: LINE_COLOR.LINE_EEEEEE },
});
