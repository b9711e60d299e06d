/*
 * Puts four views of figures behind tabs that can also be swiped. One index drives both the tab
 * bar and the pager, and either can change it, so the two stay in step. Three of the views get the
 * customer's id, and the score view also gets the record handed over by the previous screen, if
 * there was one.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Page } from '@/component/shared/page/Page';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import type { ScreenProps } from '@/core/routes';
import type { CustomerScoreRecord } from '../parts/scoreRecord';
import { CustomerScorePage } from './CustomerScorePage';
import { HouseViewDetails } from './HouseViewDetails';
import { HouseViewStatistics } from './HouseViewStatistics';
import { SourceChannelStatistics } from './SourceChannelStatistics';

interface Params {
  customId: string;
  /** Absent when the customer's page was still waiting for it. */
  customerScoreData?: CustomerScoreRecord;
}

/** Figures about a customer. */
export default function CustomerAnalysis({ params: { customId, customerScoreData } }: ScreenProps<Params>) {
  // Counts positions in both captions and pages, so the two lists must keep the same order and
  // length: 2 is 看房明细表 above and the page with the key 'places' below.
  const [index, setIndex] = useState(0);
  return (
    <Page title="客源分析">
      <CaptionTabs
        captions={['客源评分', '看房统计表', '看房明细表', '来源渠道统计']}
        index={index}
        onChange={setIndex}
        style={styles.tabs}
        isFitted
      />
      <SwipePager
        index={index}
        onChange={setIndex}
        pages={[
          { key: 'score', content: <CustomerScorePage customId={customId} known={customerScoreData} /> },
          { key: 'months', content: <HouseViewStatistics customId={customId} /> },
          { key: 'places', content: <HouseViewDetails customId={customId} /> },
          { key: 'channels', content: <SourceChannelStatistics /> },
        ]}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ tabs: { backgroundColor: '#FFFFFF' } });
