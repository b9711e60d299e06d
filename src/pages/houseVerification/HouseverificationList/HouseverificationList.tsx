import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { useRenewal } from '@/component/shared/lists/useRenewal';
import { Page } from '@/component/shared/page/Page';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { TabPages } from '@/component/shared/tabs/TabPages';
import { houseVerificationApi } from '@/services/houseVerificationService';
import { TASK_ROW, VerificationTaskCard } from './VerificationTaskCard';

const tabs = ['待举证', '举证审核中', '任务结束', '超期未举证'];

/** What each tab asks for. */
const verifyStatus = [
  { taskStatus: [0], examinStatus: 0 },
  { examinStatus: 2 },
  { taskStatus: [1] },
  { taskStatus: [2] },
];

const useTasks = (tab: number) =>
  usePagedList((page) => houseVerificationApi.pendingProofList({ page, size: 10, ...verifyStatus[tab] }), []);

const TAB_REST = 500;

/** The houses that the user has to prove, and those he has. */
export default function HouseverificationList() {
  const [index, setIndex] = useState(0);
  const lists = [useTasks(0), useTasks(1), useTasks(2), useTasks(3)];
  // A call to the owner puts a task under review without a word from the form.
  useRenewal(() => {
    for (const list of lists) void list.renew();
  }, 'refreshverificationList');

  const turnedAt = useRef(0);
  const turn = (tab: number) => {
    if (Date.now() - turnedAt.current < TAB_REST) return;
    turnedAt.current = Date.now();
    setIndex(tab);
  };

  return (
    <Page title="房源验真">
      <CaptionTabs captions={tabs} index={index} onChange={turn} style={styles.tabs} />
      <TabPages
        index={index}
        pages={tabs.map((key, tab) => ({
          key,
          content: (
            <PagedList
              list={lists[tab]}
              skeleton="houseverificationList"
              rowHeight={() => TASK_ROW}
              onEndReachedThreshold={0.2}
              showsVerticalScrollIndicator={false}
              renderItem={(task) => <VerificationTaskCard task={task} tab={tab} />}
            />
          ),
        }))}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ tabs: { backgroundColor: '#FFFFFF' } });
