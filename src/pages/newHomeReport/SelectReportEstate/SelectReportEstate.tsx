/*
 * Searches projects page by page and lets several be ticked before they are handed back together.
 * The choice lives in `chosen`, apart from the loaded rows, so it outlasts a new search that no
 * longer shows them. A press on a search result changes it directly, while the sheet with the
 * overview replaces it as a whole on confirm. The caller hears of it only through the save button;
 * leaving the screen in another way passes nothing back.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NoticeBar } from '@/component/shared/details/NoticeBar';
import { ChosenCount } from '@/component/shared/lists/ChosenCount';
import { NothingFound } from '@/component/shared/lists/NothingFound';
import { PagedList } from '@/component/shared/lists/PagedList';
import { isAmong, withRow } from '@/component/shared/lists/rowChoice';
import { SearchInput } from '@/component/shared/lists/SearchInput';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { ChosenSheet } from '@/component/shared/overlays/ChosenSheet';
import { type ProjectLevelHandle, ProjectLevelModal } from '@/component/shared/overlays/ProjectLevelModal';
import { Page } from '@/component/shared/page/Page';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { houseApi } from '@/services/houseService';
import type { ReportEstate } from '../parts/reportEstate';
import { useKeyword } from '../parts/useKeyword';
import { EstateRow } from './EstateRow';

interface Params {
  selectedList?: ReportEstate[];
  selectEstateList: (projects: ReportEstate[]) => void;
}

const SIZE = 20;
/**
 * Feeds both the limit given to `withRow` and the notice on the screen, so the number told to the
 * user is the one applied.
 */
const MOST = 5;

/** Picks the projects that a customer is reported to. */
export default function SelectReportEstate({ params: { selectedList = [], selectEstateList } }: ScreenProps<Params>) {
  const { closeScreen } = useScreen();
  // The list from the params is only the starting value; from here on the screen keeps its own.
  const [chosen, setChosen] = useState(selectedList);
  const [isOverview, setOverview] = useState(false);
  const { asked, field } = useKeyword();
  const level = useRef<ProjectLevelHandle>(null);
  // One modal serves the search results and the sheet alike. It is opened through its ref with the
  // project as argument, and the call does nothing while the modal is not mounted.
  const explain = (project: ReportEstate) => level.current?.showEstateLevle(project);
  const list = usePagedList(
    (page) =>
      houseApi.getHouseList(
        { page, size: SIZE, searchText: asked.text, isShowOutSide: null, isAllowReport: true },
        'newRes',
      ),
    [asked],
  );

  // Hands over the full choice, not the difference from `selectedList`. It may be empty, so the
  // receiver has to cope with an empty list.
  const saveSelected = () => {
    selectEstateList(chosen);
    closeScreen();
  };

  // The footer opens the overview only when something is chosen: with a count of 0 the comparison
  // yields false and the sheet stays shut. Inside the sheet the rows use the mark and the toggle
  // it passes in, not `chosen`, so presses there leave the search results as they are until the
  // confirm.
  return (
    <Page
      title="选择新房"
      footer={<ChosenCount count={chosen.length} text="已选新房" onPress={() => setOverview(chosen.length > 0)} />}
      mainButton={{ text: '保存', onPress: saveSelected }}
    >
      <View style={styles.search}>
        <SearchInput {...field} placeholder="请输入楼盘名称、区域" />
      </View>
      <NoticeBar text={`最多选择${MOST}个新房，每个新房各生成一张报备单`} />
      <PagedList
        list={list}
        skeleton="companyList"
        onEndReachedThreshold={0.2}
        empty={<NothingFound keyword={asked.text} />}
        renderItem={(project) => (
          <EstateRow
            project={project}
            isChosen={isAmong(chosen, project)}
            onPress={() => setChosen(withRow(chosen, project, MOST))}
            onExplain={() => explain(project)}
          />
        )}
      />
      <ChosenSheet
        isOpen={isOverview}
        chosen={chosen}
        title={() => '已选新房'}
        renderRow={(project, isChosen, toggle) => (
          <EstateRow project={project} isChosen={isChosen} onPress={toggle} onExplain={() => explain(project)} />
        )}
        onConfirm={setChosen}
        onClose={() => setOverview(false)}
      />
      <ProjectLevelModal ref={level} />
    </Page>
  );
}

const styles = StyleSheet.create({
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: scaleSize(24),
    paddingVertical: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
});
