/*
 * Offers one tab and one swipeable page for each category the stored permissions allow. Tabs and
 * pager share a single index, so a tap and a swipe move both.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { Page } from '@/component/shared/page/Page';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { AppStorage } from '@/core/AppStorage';
import { scaleSize } from '@/core/metrics';
import { dataBoardApi } from '@/services/dataBoardService';
import { CategoryPage } from './CategoryPage';

/**
 * The order is that of the tabs. The load functions live out here, so each page gets the same one
 * on every render and does not load again for that reason.
 */
const categories = [
  { flag: 'dataBoardDone', text: '成交', load: dataBoardApi.getDoneGatherData },
  { flag: 'dataBoardHouse', text: '房源', load: dataBoardApi.getHouseData },
  { flag: 'dataBoardSurvey', text: '实勘VR', load: dataBoardApi.getSurveyData },
] as const;

/**
 * Only a flag that is exactly true counts; with nothing stored, no category is left.
 */
function initDataCategory() {
  const authenticate = AppStorage.get('Authenticate') ?? {};
  return categories.filter(({ flag }) => authenticate[flag] === true);
}

/** Deals, houses and survey coverage on cards, each over a period of its own. */
export default function DataBoard() {
  // Read once when the page mounts, so the list cannot change under the index.
  const [shown] = useState(initDataCategory);
  const [index, setIndex] = useState(0);

  if (!shown.length) {
    return (
      <Page title="数据看板">
        <EmptyStates Type="noAuthority" _Flex />
      </Page>
    );
  }
  // The right padding leaves 160 units a tab: with three, 750 - 24 - 480 = 246.
  return (
    <Page title="数据看板" hideUnderLine>
      <CaptionTabs
        captions={shown.map(({ text }) => text)}
        index={index}
        onChange={setIndex}
        style={[styles.tabs, { paddingRight: scaleSize(750 - 24 - TAB * shown.length) }]}
      />
      <SwipePager
        index={index}
        onChange={setIndex}
        pages={shown.map(({ text, load }) => ({ key: text, content: <CategoryPage load={load} /> }))}
      />
    </Page>
  );
}

/** Design units. */
const TAB = 160;

const styles = StyleSheet.create({
  tabs: { paddingLeft: scaleSize(24), backgroundColor: '#FFFFFF' },
});
