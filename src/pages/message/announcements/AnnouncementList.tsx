/*
 * Shows the announcement categories as tabs, with one list per category stacked in the same area
 * and a single search field above them. The tabs and the drop-down panel both end in `select`,
 * which changes the position and clears the search; the search text then reaches the lists as
 * `title`. Each list hands up a handle through its ref, so that an event or the "read all" action
 * can renew it from here. Unread counts are loaded apart from the lists, and are reloaded wherever
 * the lists are renewed.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { SearchInput } from '@/component/shared/lists/SearchInput';
import { Loading } from '@/component/shared/overlays/Loading';
import { Page } from '@/component/shared/page/Page';
import { events, useEvent } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { useLoad } from '@/core/hooks/useLoad';
import { useSettled } from '@/core/hooks/useSettled';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';
import { announcementApi } from '@/services/announcementService';
import { CategoryList, type CategoryListHandle } from './CategoryList';
import { CategoryPanel } from './CategoryPanel';
import { CategoryTabs } from './CategoryTabs';
import { categoryEnum } from './categories';

/** A second tap this soon after the first is taken for the same one. */
const TAP_PAUSE = 500;

/** What the network tells its people, by category. */
export default function AnnouncementList() {
  // An object rather than a bare number: tapping the tab already shown still makes a new object,
  // which is how its list learns to load again. Setting the same number would change nothing.
  const [choice, setChoice] = useState({ position: 0 });
  const selectedCategory = choice.position;
  const [selectModalVisible, setSelectModalVisible] = useState(false);
  const [keywords, setKeywords] = useState('');
  const wanted = keywords.trim();
  // `keywords` is what the field shows, while `title` is what the lists ask for. `select` and
  // `search` set `title` outright as well.
  const [title, setTitle] = useSettled(wanted);
  // Indexed by position in `categoryEnum`, not by key.
  const lists = useRef<(CategoryListHandle | null)[]>([]);
  const lastTap = useRef(0);
  const [, run] = useBusy();

  const unread = useLoad(() => announcementApi.announcementUnreadCount({ isApp: 1 }), []);
  // Gives 0 while the counts are still loading, and for a category the answer leaves out.
  const unreadCount = (key: number) => unread.data?.find(({ category }) => isSameId(category, key))?.count ?? 0;

  useEvent('refreshAnnouncementListListen', (key) => {
    // The event carries a key, which has to be turned into a position: key 11 sits at position 10.
    // An unknown key gives -1, where no list is found, so nothing is renewed.
    lists.current[categoryEnum.findIndex((category) => isSameId(category.key, key))]?.renew();
    unread.reload();
  });

  const select = (position: number) => {
    setChoice({ position });
    setSelectModalVisible(false);
    setKeywords('');
    setTitle('');
  };

  const pressTab = (position: number) => {
    // Only taps on the tabs are held back; the panel calls `select` directly.
    if (Date.now() - lastTap.current < TAP_PAUSE) return;
    lastTap.current = Date.now();
    select(position);
  };

  const search = () => {
    if (wanted) return setTitle(wanted);
    Toast.show('请输入搜索内容');
    return false;
  };

  const readAll = async () => {
    Loading.show();
    try {
      await announcementApi.announcementAllRead({ isApp: 1 });
    } catch {
      // `finally` still hides the loading overlay on this path, but the counts and lists stay as
      // they were.
      return;
    } finally {
      Loading.hidden();
    }
    events.emit('refreshAnnouncementUnreadCount');
    unread.reload();
    // Hidden lists are renewed too, since their rows also carry the unread mark.
    for (const list of lists.current) list?.renew();
  };

  return (
    <Page title="通知公告" rightTitle="全部已读" rightClick={() => run(readAll)} style={styles.page}>
      <CategoryTabs
        selected={selectedCategory}
        unreadCount={unreadCount}
        onPress={pressTab}
        isPanelOpen={selectModalVisible}
        onMore={() => setSelectModalVisible(!selectModalVisible)}
      />
      <DividerLine />
      <View style={styles.search}>
        <SearchInput value={keywords} onChangeText={setKeywords} onSubmit={search} placeholder="搜索通知公告" />
      </View>
      <View style={styles.lists}>
        {categoryEnum.map(({ key }, position) => (
          <CategoryList
            key={key}
            ref={(list) => {
              // React passes null here when a list unmounts, hence the null checks wherever
              // `lists` is read.
              lists.current[position] = list;
            }}
            category={key}
            title={title}
            choice={choice}
            isShown={position === selectedCategory}
          />
        ))}
        <CategoryPanel
          isOpen={selectModalVisible}
          selected={selectedCategory}
          onSelect={select}
          onClosed={() => setSelectModalVisible(false)}
        />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  search: { flexDirection: 'row', paddingHorizontal: scaleSize(24), paddingVertical: scaleSize(16) },
  lists: { flex: 1, overflow: 'hidden' },
});
