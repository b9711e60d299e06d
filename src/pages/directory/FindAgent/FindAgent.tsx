/*
 * A directory with one member list per tab, switched by the header or by swiping. Both write the
 * same index, so they can't drift apart. The search layer acts on the current tab alone, and its
 * text reaches that tab's MemberList as an object whose identity decides about reloading.
 */
import Search from 'lucide-react-native/icons/search';
import { useState } from 'react';
import { SearchLayer } from '@/component/shared/lists/SearchLayer';
import { Page } from '@/component/shared/page/Page';
import { HeaderTabs } from '@/component/shared/tabs/HeaderTabs';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import type { ScreenProps } from '@/core/routes';
import { tabEnum } from './directoryTabs';
import { MemberList } from './MemberList';

/** What a list is searched for; another one with the same text asks anew. */
interface Wanted {
  text: string;
}

/**
 * One shared object, so lists without a search get the same reference on each render and don't
 * reload.
 */
const everybody: Wanted = { text: '' };

/** Agents and talents of the city, each list with a search of its own. */
export default function FindAgent({ params: { tabIndex } }: ScreenProps<{ tabIndex?: number }>) {
  // An unknown or missing tabIndex makes findIndex return -1, which is raised to 0, the first tab.
  const [index, setIndex] = useState(() =>
    Math.max(
      tabEnum.findIndex(({ key }) => key === tabIndex),
      0,
    ),
  );
  const [searches, setSearches] = useState<Record<number, Wanted>>({});
  const [isSearching, setSearching] = useState(false);
  const { key } = tabEnum[index];
  const { text } = searches[key] ?? everybody;

  const search = (typed: string) => {
    setSearching(false);
    // Only the current tab gets a new object; the others keep theirs and stay as they are.
    setSearches({ ...searches, [key]: { text: typed } });
  };

  return (
    <Page
      midView={<HeaderTabs tabs={tabEnum} index={index} onChange={setIndex} />}
      rightIcon={Search}
      rightIconLabel="搜索"
      isRightIconActive={text !== ''}
      rightClick={() => setSearching(true)}
    >
      <SwipePager
        index={index}
        onChange={setIndex}
        pages={tabEnum.map((tab) => ({
          key: tab.key,
          content: <MemberList tab={tab} search={searches[tab.key] ?? everybody} />,
        }))}
      />
      <SearchLayer
        isOpen={isSearching}
        placeholder="请输入姓名或手机号搜索"
        text={text}
        onSearch={search}
        onCancel={() => search('')}
        onDismiss={() => setSearching(false)}
      />
    </Page>
  );
}
