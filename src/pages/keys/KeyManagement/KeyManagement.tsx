/*
 * Lists keys in one tab per kind of house, each tab with its own query of owner, status and
 * keyword. The status bar and the search layer replace the current tab's query, and useKeyLists
 * supplies a list for each query. Returns and audits go through useKeyReturns, which renews the
 * current list once a request has succeeded. The tabs share one choice of keys, so it is emptied
 * when the tab or the choice mode changes.
 */
import QrCode from 'lucide-react-native/icons/qr-code';
import Search from 'lucide-react-native/icons/search';
import { useRef, useState } from 'react';
import { ActionSheet, type ActionSheetHandle } from '@/component/PQComponent/ActionSheet';
import { Page } from '@/component/shared/page/Page';
import { HeaderTabs } from '@/component/shared/tabs/HeaderTabs';
import { TabPages } from '@/component/shared/tabs/TabPages';
import { AppStorage } from '@/core/AppStorage';
import { events, useEvent } from '@/core/events';
import { useScreen } from '@/core/hooks/useScreen';
import { KEY_STATUS, type KeyStatus } from '@/core/keyStatus';
import { NavigationService } from '@/core/NavigationService';
import { KeyAction } from '../parts/KeyAction';
import { KeyList } from '../parts/KeyList';
import { keyKinds } from '../parts/keyKinds';
import { useKeyChoice } from '../parts/useKeyChoice';
import { type KeyQuery, useKeyLists } from '../parts/useKeyLists';
import { AuditBar } from './AuditBar';
import { KeySearch } from './KeySearch';
import { emptyTexts, KeyStatusBar } from './KeyStatusBar';
import { useKeyReturns } from './useKeyReturns';

/** The keys that the user has taken and brought back; whoever may, confirms the returns of his store. */
export default function KeyManagement() {
  const { closeScreen } = useScreen();
  // The initialiser reads storage once, so the ids and the right to audit stay the same for as
  // long as the screen is mounted.
  const [{ userId, storeId, mayAudit }] = useState(() => ({
    userId: AppStorage.get('Id') ?? '',
    storeId: AppStorage.get('StoreId') ?? '',
    mayAudit: Boolean(AppStorage.get('Authenticate')?.keyManagementExamine),
  }));
  const [tabIndex, setTabIndex] = useState(0);
  // One query for each entry of keyKinds and in the same order, since tabIndex points into tabs,
  // queries and lists alike.
  const [queries, setQueries] = useState<KeyQuery[]>(() =>
    keyKinds.map(() => ({ userId, keyStatus: KEY_STATUS.borrowed, keyword: null })),
  );
  const lists = useKeyLists(tabIndex, queries, false);
  const [list, query] = [lists[tabIndex], queries[tabIndex]];
  const [isSearching, setSearching] = useState(false);
  const codes = useRef<ActionSheetHandle>(null);

  const [isChooseMore, setIsChooseMore] = useState(false);
  const { selectArray, setSelectArray, selectItemFun } = useKeyChoice();
  // Entering and leaving the mode both empty the choice, so keys picked earlier don't end up in
  // the next audit.
  const setChoosing = (next: boolean) => {
    setIsChooseMore(next);
    setSelectArray([]);
  };
  // A successful audit of one key or of several ends the choice mode; a failed one leaves the
  // choice as it was.
  const { askReturn, askAudit } = useKeyReturns({ reload: list.renew, onAudited: () => setChoosing(false) });
  // MyKeyQRCode and KeyManagementLendding emit this when they unmount, as keys may have changed
  // hands meanwhile.
  useEvent('refreshKeyManagement', list.renew);

  // `with` returns a copy with one entry replaced, so the other tab keeps its status and keyword,
  // and React gets a new array to notice.
  const change = (next: KeyQuery) => {
    setQueries(queries.with(tabIndex, next));
    events.emit('FilterSubmitted');
  };
  // Waiting returns are asked for by store, the other statuses by user. The query is built anew
  // instead of spread from the old one, so that a storeId doesn't linger when going from waiting
  // to borrowed, nor a userId the other way; just the keyword carries over.
  const showStatus = (keyStatus: KeyStatus) => {
    // The audit bar suits only waiting returns, so going to another status ends the choice mode.
    if (keyStatus !== KEY_STATUS.waiting) setChoosing(false);
    const owner = keyStatus === KEY_STATUS.waiting ? { storeId } : { userId };
    change({ keyword: query.keyword, keyStatus, ...owner });
  };
  const switchTab = (index: number) => {
    // A switch empties the choice, so a tap on a tab is ignored while several keys are being
    // chosen.
    if (isChooseMore) return;
    setTabIndex(index);
    setSelectArray([]);
  };

  // The sheet shows the texts and answers with an index, so both have to come from this one array.
  // Without a stored storeId it has a single entry, at index 0.
  const codeScreens = [
    { text: '我的钥匙码', open: () => NavigationService.goPage({ userId }, 'MyKeyQRCode') },
    ...(storeId ? [{ text: '门店钥匙码', open: () => NavigationService.goPage({ storeId }, 'StoreKeyQRCode') }] : []),
  ];

  // In choice mode the header's back action ends the mode instead of closing the screen, and the
  // audit bar stands in the footer.
  return (
    <Page
      midView={<HeaderTabs tabs={keyKinds} index={tabIndex} onChange={switchTab} />}
      showLeftIcon={!isChooseMore}
      leftTitle="取消"
      backClick={isChooseMore ? () => setChoosing(false) : closeScreen}
      rightIcon={Search}
      rightIconLabel="搜索"
      rightClick={() => setSearching(true)}
      rightIconExtro={QrCode}
      rightIconExtroLabel="钥匙码"
      rightExtroClick={() => codes.current?.show()}
      footer={isChooseMore && <AuditBar chosen={selectArray} onChange={setSelectArray} onAudit={askAudit} />}
    >
      <KeyStatusBar
        status={query.keyStatus}
        mayAudit={mayAudit}
        onChange={showStatus}
        onChoose={isChooseMore ? undefined : () => setChoosing(true)}
      />
      <TabPages
        index={tabIndex}
        pages={keyKinds.map(({ title, unit }, index) => {
          // Each page reads the query at its own index, not the current tab's, so its empty text
          // and actions fit the list it shows.
          const { keyStatus, keyword } = queries[index];
          // The status is the key of the list, so a change of status mounts a new one that keeps
          // no component state from the last.
          return {
            key: title,
            content: (
              <KeyList
                key={keyStatus}
                list={lists[index]}
                unit={unit}
                keyword={keyword}
                emptyText={emptyTexts[keyStatus]}
                showsLoan
                chosen={isChooseMore ? selectArray : undefined}
                onChoose={selectItemFun}
                actions={(key) =>
                  ({
                    [KEY_STATUS.returned]: null,
                    [KEY_STATUS.borrowed]: <KeyAction text="归还" onPress={() => askReturn([key])} />,
                    [KEY_STATUS.waiting]: (
                      <>
                        <KeyAction text="驳回" isSecond onPress={() => askAudit([key], false)} />
                        <KeyAction text="通过" onPress={() => askAudit([key], true)} />
                      </>
                    ),
                  })[keyStatus]
                }
              />
            ),
          };
        })}
      />
      <KeySearch
        isOpen={isSearching}
        keyword={query.keyword}
        refreshState={list.refreshState}
        onSearch={(keyword) => change({ ...query, keyword })}
        onClose={() => setSearching(false)}
      />
      <ActionSheet
        ref={codes}
        data={codeScreens.map(({ text }) => text)}
        onSelect={(index) => codeScreens[index].open()}
      />
    </Page>
  );
}
