/*
 * Lists the filed photos in four tabs by status, each with its own paged list and its own search
 * by house code. The tab index picks both the list on show and the search that the search layer
 * edits. A refresh event renews all four lists.
 */
import Search from 'lucide-react-native/icons/search';
import { useState } from 'react';
import { PagedList } from '@/component/shared/lists/PagedList';
import { SearchLayer } from '@/component/shared/lists/SearchLayer';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { useEvent } from '@/core/events';
import { surveyExamineApi } from '@/services/surveyExamineService';
import { AuditTabs } from '../parts/AuditTabs';
import { auditTabs } from '../parts/auditStates';
import { UPLOAD_ROW, UploadCard } from './UploadCard';

/** A new one for every search, so that the same text searches again. */
interface Asked {
  /**
   * Null until the tab is first searched.
   */
  houseCode: string | null;
}

/**
 * The asked object itself is the dependency, so its identity decides when to load, not the text in
 * it.
 */
const useUploads = (status: (typeof auditTabs)[number]['status'], asked: Asked) =>
  usePagedList((page) => surveyExamineApi.postSurveyExamineList({ ...asked, status, page, size: 10 }), [asked]);

/** The photos of houses that agents have filed, for whoever judges them. Each tab has a search of its own. */
export default function SurveyExamineList() {
  const [index, setIndex] = useState(0);
  // Built by a function so that it runs on the first render only, with one separate object for
  // each tab.
  const [searches, setSearches] = useState<Asked[]>(() => auditTabs.map(() => ({ houseCode: null })));
  const [isSearching, setSearching] = useState(false);
  // The order must stay that of auditTabs, since lists, searches and tabs share one index.
  const [all, waiting, passed, rejected] = auditTabs.map(({ status }) => status);
  const lists = [
    useUploads(all, searches[0]),
    useUploads(waiting, searches[1]),
    useUploads(passed, searches[2]),
    useUploads(rejected, searches[3]),
  ];
  // Renews every list, because a judged upload may move from one status tab to another.
  useEvent('refreshSurveyExamineList', () => {
    for (const list of lists) void list.renew();
  });

  const { houseCode } = searches[index];
  // Used for both sending and cancelling, so either way the layer closes and the tab asks again
  // with the text handed over.
  const search = (typed: string) => {
    setSearching(false);
    // A search on tab 2 replaces only searches[2]; the other tabs keep their objects and so don't
    // load again.
    setSearches(searches.map((asked, tab) => (tab === index ? { houseCode: typed } : asked)));
  };

  return (
    <Page
      title="实勘图审核"
      rightIcon={Search}
      rightIconLabel="搜索"
      isRightIconActive={Boolean(houseCode)}
      rightClick={() => setSearching(true)}
    >
      <AuditTabs
        index={index}
        onChange={setIndex}
        renderPage={(tab) => (
          <PagedList
            list={lists[tab]}
            skeleton="houseverificationList"
            keyExtractor={({ surveyId }) => surveyId}
            rowHeight={() => UPLOAD_ROW}
            onEndReachedThreshold={0.2}
            renderItem={(row) => <UploadCard row={row} />}
          />
        )}
      />
      <SearchLayer
        isOpen={isSearching}
        placeholder="请输入房源编号"
        text={houseCode ?? ''}
        onSearch={search}
        onCancel={search}
      />
    </Page>
  );
}
