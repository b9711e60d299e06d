/*
 * Shows the news of one project in tabs, one for each entry of `dynamicKinds`, and each tab has
 * its own paged list. The page holds only the index of the shown tab and a timer that blocks quick
 * tab changes. Each list holds its rows and the ids of the news that are folded out, and hands
 * both down to the rows.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { TabPages } from '@/component/shared/tabs/TabPages';
import type { ScreenProps } from '@/core/routes';
import { toggled } from '@/core/utils/toggled';
import { newHouseApi } from '@/services/newHomeService';
import { dynamicKinds } from '../dynamicKinds';
import { DynamicRow } from './DynamicRow';

/**
 * News per request.
 */
const SIZE = 20;
/** So long the tabs take no tap after one. */
const PAUSE = 500;

/** All that is going on at a project, by its kind. */
export default function RealEstateTrends({ params: { id } }: ScreenProps<{ id: string }>) {
  const [shown, setShown] = useState(0);
  // A ref, since starting or ending the pause needs no new render.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Leaving the page during the pause cancels the timer.
  useEffect(() => () => clearTimeout(timer.current), []);

  const changeTab = (index: number) => {
    // The timer doubles as the lock: while it is set, a tap is dropped and not queued. The
    // callback must reset it to undefined, or the tabs would stay locked after the first change.
    if (timer.current) return;
    setShown(index);
    timer.current = setTimeout(() => {
      timer.current = undefined;
    }, PAUSE);
  };

  return (
    <Page title="楼盘动态">
      <CaptionTabs captions={dynamicKinds} index={shown} onChange={changeTab} style={styles.tabs} />
      <TabPages
        index={shown}
        pages={dynamicKinds.map((kind, index) => ({
          key: kind,
          content: <Dynamics newHouseId={id} dynamicType={index + 1} />,
        }))}
      />
    </Page>
  );
}

/**
 * `dynamicType` is the tab's index plus 1, so the first tab, 资料更新, asks for type 1.
 */
function Dynamics({ newHouseId, dynamicType }: { newHouseId: string; dynamicType: number }) {
  // The kind is left out of the dependencies because it is fixed for each tab.
  const list = usePagedList(
    (page) => newHouseApi.houseDynamic({ newHouseId, dynamicType, page, size: SIZE }),
    [newHouseId],
  );
  // Ids and not indexes, so that the state stays with its piece of news when rows move.
  const [open, setOpen] = useState<string[]>([]);
  // Folds all rows in before the list is fetched again; it replaces the list's own `refresh`
  // below.
  const refresh = () => {
    setOpen([]);
    return list.refresh();
  };
  return (
    <PagedList
      list={{ ...list, refresh }}
      skeleton="list"
      onEndReachedThreshold={0.2}
      empty={<EmptyStates Type="noNews" StatesText="暂无动态" _Flex />}
      renderItem={(dynamic, index) => (
        <DynamicRow
          dynamic={dynamic}
          previousTime={list.rows[index - 1]?.createTime}
          isLast={index === list.rows.length - 1}
          isOpen={open.includes(dynamic.dynamicId)}
          onToggle={() => setOpen((ids) => toggled(ids, dynamic.dynamicId))}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({ tabs: { backgroundColor: '#FFFFFF' } });
