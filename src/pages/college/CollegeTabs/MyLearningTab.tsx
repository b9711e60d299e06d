/*
 * Holds three paged lists of the user's courses, each with its own filter, beneath a summary of
 * the learning. Captions, lists and pages share one order, and a single index picks the caption,
 * the page and the filter on show. A confirmed filter is stored for the shown list and makes it
 * load again. Two events bring in changes made elsewhere, such as on the page of a course, by
 * reloading the summary and the lists concerned.
 */
import Funnel from 'lucide-react-native/icons/funnel';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { FilterBar } from '@/component/shared/filters/FilterBar';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { TabPages } from '@/component/shared/tabs/TabPages';
import { useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { LearningFilter } from '@/services/collegeRecords';
import { collegeApi } from '@/services/collegeService';
import { EVERYTHING, LearningFilterPanel } from './LearningFilterPanel';
import { LearningRow } from './LearningRow';
import { LearningSummary } from './LearningSummary';

const captions = ['我的浏览', '我的收藏', '我的报名'];
/**
 * A position in captions and in lists; if either is reordered, this has to move too.
 */
const ENROLLED = 2;

/** One of the user's lists of courses, with the filter that applies to it. */
function useLearningList(load: typeof collegeApi.getMyBrowseList) {
  // Each call has its own state, so narrowing one list leaves the other two as they are.
  const [filter, setFilter] = useState<LearningFilter>(EVERYTHING);
  // The filter is a dependency, so a new one loads the list again; pages hold ten records.
  const list = usePagedList((pageIndex) => load({ data: filter, pageIndex, size: 10 }), [filter]);
  return { filter, setFilter, list };
}

interface Props {
  /** Leads to the courses of the college. */
  goStudyBtn: () => void;
}

/** How much the user has learned, and the courses that he has looked at, marked or enrolled in. */
export function MyLearningTab({ goStudyBtn }: Props) {
  const summary = useLoad(() => collegeApi.getUserInfoByCourse(), []);
  const browsed = useLearningList(collegeApi.getMyBrowseList);
  const marked = useLearningList(collegeApi.getMyFavoritesList);
  const enrolled = useLearningList(collegeApi.getMyenrollList);
  // The order must be that of captions. The hooks are called one by one above, since React needs
  // the same calls in the same order on every render.
  const lists = [browsed, marked, enrolled];
  const [index, setIndex] = useState(0);
  // Undefined while no panel is open.
  const [panel, setPanel] = useState<string>();
  const { filter, setFilter } = lists[index];

  // CourseDetail sends this after a change to a mark and to an enrolment alike, so both of those
  // lists are renewed. The browsed list is left alone.
  useEvent('refreshCollegeFavoritesList', () => {
    void summary.reload();
    void marked.list.renew();
    void enrolled.list.renew();
  });
  // Here all three lists are renewed, because a row in any of them can show progress.
  useEvent('LearningStored', () => {
    void summary.reload();
    for (const { list } of lists) void list.renew();
  });

  // The panel is closed along with the change of tab, as it would otherwise stay open with the
  // filter of another list.
  const showTab = (next: number) => {
    setPanel(undefined);
    setIndex(next);
  };

  // The funnel counts as in use once one field of the filter is truthy. An enrolled record opens
  // its course by id, the other two kinds by courseId. This goes by place, not by index, because
  // pages are built for all three lists and not just the one on show.
  return (
    <>
      <LearningSummary summary={summary.data ?? {}} />
      <View style={styles.lists}>
        <FilterBar
          left={<CaptionTabs captions={captions} index={index} onChange={showTab} isFitted />}
          open={panel}
          onOpen={setPanel}
          filters={[
            {
              label: '筛选',
              text: Object.values(filter).some(Boolean) ? '筛选' : '',
              icon: Funnel,
              // Only the list of enrolments narrows the kinds on offer to those that take
              // enrolment.
              panel: (shown) => (
                <LearningFilterPanel
                  {...shown}
                  prelectWay={index === ENROLLED ? 2 : undefined}
                  value={filter}
                  onConfirm={setFilter}
                />
              ),
            },
          ]}
        >
          <TabPages
            index={index}
            pages={lists.map(({ list }, place) => ({
              key: captions[place],
              content: (
                <PagedList
                  list={list}
                  skeleton="examineList"
                  failureText="加载失败, 点击重新加载"
                  onEndReachedThreshold={0.1}
                  empty={<NothingLearned goStudyBtn={goStudyBtn} />}
                  renderItem={(record) => (
                    <LearningRow
                      record={record}
                      onPress={() =>
                        NavigationService.goPage(
                          { id: (place === ENROLLED ? record.id : record.courseId) ?? '' },
                          'CourseDetail',
                        )
                      }
                    />
                  )}
                />
              ),
            }))}
          />
        </FilterBar>
      </View>
    </>
  );
}

/**
 * Shown in place of an empty list; its button calls back to CollegeTabs, which then chooses the
 * home tab.
 */
const NothingLearned = ({ goStudyBtn }: Props) => (
  <View style={styles.nothing}>
    <EmptyStates Type="emptyData" _Height={scaleSize(420)} reduceHeight={0} />
    <Button type="primary" line text="去学习 >" onPress={goStudyBtn} style={styles.study} />
  </View>
);

const styles = StyleSheet.create({
  lists: { flex: 1, backgroundColor: '#FFFFFF' },
  nothing: { flex: 1, alignItems: 'center', paddingTop: scaleSize(40) },
  study: { width: scaleSize(240), marginTop: scaleSize(24) },
});
