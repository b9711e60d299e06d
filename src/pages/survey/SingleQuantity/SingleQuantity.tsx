/*
 * Shows a paged table of order counts per photographer, for the chosen tab and period. Tab and
 * period feed the request, and a change of either is a new list. Pressing a line opens
 * 'SurveyName' for that photographer with the same `type`.
 */
import { useState } from 'react';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { presetUnits, thisDay } from '@/component/shared/pickers/period';
import { FigureTable, type TableColumn } from '@/component/shared/tables/FigureTable';
import { HeaderTabs } from '@/component/shared/tabs/HeaderTabs';
import { NavigationService } from '@/core/NavigationService';
import { type SurveyFigures, surveyApi } from '@/services/surveyService';
import { SurveyRangeBar } from '../parts/SurveyRangeBar';
import { surveyTypes } from '../parts/surveyTypes';

const SIZE = 20;
/** The figures are kept for the whole network there. */
const CITY = '320500';

const columns: TableColumn<SurveyFigures>[] = [
  { title: '实勘人', cell: ({ name }) => name, width: 256, tint: '#EEEEEE' },
  { title: '全部订单总量', cell: ({ orderNum }) => orderNum, tint: '#FFF1F0' },
  { title: '修改订单取消量', cell: ({ orderAlterNum }) => orderAlterNum, tint: '#E0F1FF' },
  { title: '订单取消总量', cell: ({ orderCancelNum }) => orderCancelNum, tint: '#DBFFF3' },
  { title: '系统\n取消量', cell: ({ sysNum }) => sysNum, tint: '#FFECE3' },
];

/** How many orders each photographer has had, and what became of them. */
export default function SingleQuantity() {
  const [tabIndex, setTabIndex] = useState(0);
  const [period, setPeriod] = useState(thisDay);
  // The service's code for the tab: the first gives 0, any other gives 1.
  const type = tabIndex === 0 ? 0 : 1;

  const list = usePagedList(
    async (page) => {
      // An empty range gives two empty strings, and the preset then names the time, as it does at
      // the start. A range with one day gives that day as both start and end.
      const [startTime = '', endTime = startTime] = period.range;
      const timeType = startTime ? 'range' : presetUnits[period.preset];
      const asked = { timeType, startTime, endTime, page, size: SIZE, type, cityId: CITY } as const;
      const reply = await surveyApi.surveyPostReportForm(asked);
      return { data: reply?.records, totalPages: reply?.pages };
    },
    [type, period],
  );

  // The `key` on the range bar makes it and the table anew when the type changes, so no state
  // inside them passes from one tab to the other.
  return (
    <Page showLeftIcon={false} midView={<HeaderTabs tabs={surveyTypes} index={tabIndex} onChange={setTabIndex} />}>
      <SurveyRangeBar key={type} period={period} setPeriod={setPeriod} joint="至">
        <FigureTable
          list={list}
          columns={columns}
          keyExtractor={({ surveyUserId }) => surveyUserId}
          onOpen={({ name, surveyUserId }) => NavigationService.goPage({ name, type, surveyUserId }, 'SurveyName')}
        />
      </SurveyRangeBar>
    </Page>
  );
}
