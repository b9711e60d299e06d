/*
 * Shows the data of one agent under two tabs, with the tab index as its only state. The index
 * picks both the highlighted caption and the view below, and each view loads its own data.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Page } from '@/component/shared/page/Page';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import type { ScreenProps } from '@/core/routes';
import { CloudScoreView } from './CloudScoreView';
import { SkillGraphView } from './SkillGraphView';

interface Params {
  isSelf: boolean;
  userName?: string;
  Id: string;
}

/**
 * Captions and views share this order, so an index fits both.
 */
const tabs = [
  { text: '云分', View: CloudScoreView },
  { text: '技能图谱', View: SkillGraphView },
];

/** What an agent's work is worth, and where and how he works. A tab begins anew whenever it is chosen. */
export default function BrokerPoints({ params: { isSelf, userName = '', Id } }: ScreenProps<Params>) {
  const [tabIndex, setTabIndex] = useState(0);
  // The capital letter matters: JSX takes a lower-case name for a built-in element, not for a
  // variable.
  const { View } = tabs[tabIndex];
  return (
    <Page title={`${isSelf ? '我' : userName}的数据中心`}>
      <CaptionTabs
        captions={tabs.map(({ text }) => text)}
        index={tabIndex}
        onChange={setTabIndex}
        isDark
        style={styles.tabs}
      />
      <View Id={Id} />
    </Page>
  );
}

const styles = StyleSheet.create({ tabs: { backgroundColor: '#FFFFFF' } });
