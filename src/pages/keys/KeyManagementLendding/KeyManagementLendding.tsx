/*
 * Offers keys to borrow: from a colleague when the route carries a userId, otherwise from a store.
 * That one id decides the verb, the status asked for and whether the loan line is shown. Each tab
 * has its own keyword and list. A single key goes through askOne and a choice of several through
 * saveSelected; both lead to a question, and success closes the screen.
 */
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { SearchBar } from '@/component/shared/lists/SearchBar';
import { Page } from '@/component/shared/page/Page';
import { HeaderTabs } from '@/component/shared/tabs/HeaderTabs';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { events } from '@/core/events';
import { useScreen } from '@/core/hooks/useScreen';
import { KEY_STATUS } from '@/core/keyStatus';
import type { ScreenProps } from '@/core/routes';
import type { KeyOwner } from '@/services/keyService';
import { ChosenKeys } from '../parts/ChosenKeys';
import { KeyAction } from '../parts/KeyAction';
import { KeyList } from '../parts/KeyList';
import { keyKinds } from '../parts/keyKinds';
import { MOST_KEYS, useKeyChoice } from '../parts/useKeyChoice';
import { useKeyLists } from '../parts/useKeyLists';
import { useBorrowing } from './useBorrowing';

/** The keys that a scanned code offers: those in a store, or those a colleague holds. */
export default function KeyManagementLendding({ params }: ScreenProps<KeyOwner>) {
  const { closeScreen } = useScreen();
  const { userId } = params;
  const verb = userId ? '转借' : '领用';
  const [tabIndex, setTabIndex] = useState(0);
  // One keyword for each tab, in the order of keyKinds. An emptied search field is stored as null,
  // not as an empty string.
  const [keywords, setKeywords] = useState<(string | null)[]>([null, null]);
  // A colleague can pass on what he has out, so his keys are asked for as borrowed; a store can
  // lend what has come back, so there it is returned. The owner ids of the route go into both
  // queries.
  const lists = useKeyLists(
    tabIndex,
    keywords.map((keyword) => ({
      ...params,
      keyword,
      keyStatus: userId ? KEY_STATUS.borrowed : KEY_STATUS.returned,
    })),
    true,
  );
  const [isChooseMore, setChoosing] = useState(false);
  const { selectArray, setSelectArray, selectItemFun } = useKeyChoice();
  // For a store transferId is undefined, and useBorrowing then leaves it out of the request.
  const { askOne, saveSelected } = useBorrowing({
    verb,
    transferId: userId,
    setSelectArray,
    reload: lists[tabIndex].renew,
    close: closeScreen,
  });
  // Runs on unmount, whether or not a key was taken, so that a KeyManagement still mounted renews
  // its list.
  useEffect(() => () => events.emit('refreshKeyManagement'), []);

  // Taps on the tabs and swipes of the pager both arrive here, and neither moves the index in
  // choice mode. Outside it, askOne may have left a key in the choice, which a switch clears.
  const switchTab = (index: number) => {
    if (isChooseMore) return;
    setTabIndex(index);
    setSelectArray([]);
  };

  // In choice mode the main button shows the count against the limit: two keys chosen from a store
  // give 领用2/5. Pressing it with none chosen brings only a toast from saveSelected.
  return (
    <Page
      midView={<HeaderTabs tabs={keyKinds} index={tabIndex} onChange={switchTab} />}
      showLeftIcon={!isChooseMore}
      leftTitle="取消"
      backClick={isChooseMore ? () => setChoosing(false) : closeScreen}
      rightTitle={isChooseMore ? undefined : '多选'}
      rightClick={() => setChoosing(true)}
      hideUnderLine
      footer={isChooseMore && <ChosenKeys chosen={selectArray} onChange={setSelectArray} />}
      mainButton={
        isChooseMore
          ? { text: `${verb}${selectArray.length}/${MOST_KEYS}`, onPress: () => saveSelected(selectArray) }
          : undefined
      }
    >
      <SearchBar
        value={keywords[tabIndex] ?? ''}
        onChangeText={(text) => setKeywords(keywords.with(tabIndex, text || null))}
        onCancel={Keyboard.dismiss}
        placeholder="输入小区名称/房源编号搜索"
      />
      <SwipePager
        index={tabIndex}
        onChange={switchTab}
        isFixed={isChooseMore}
        pages={keyKinds.map(({ title, unit }, index) => ({
          key: title,
          content: (
            <KeyList
              list={lists[index]}
              unit={unit}
              keyword={keywords[index]}
              showsLoan={Boolean(userId)}
              chosen={isChooseMore ? selectArray : undefined}
              onChoose={selectItemFun}
              actions={(key) => <KeyAction text={verb} onPress={() => askOne(key)} />}
            />
          ),
        }))}
      />
    </Page>
  );
}
