/*
 * Joins one list of the report tab to its store state, its two filters and its paging, so that the
 * screens for the single lists supply only rows, lines and a card. The name picks an entry of
 * reportLists and also completes the slice keys. User actions are dispatched, and their results
 * come back through the selectors. Confirmed filters hand over the reload as a callback, and
 * renewal events either reload the list or renew its rows.
 */
import { type ReactElement, useEffect, useRef } from 'react';
import { ChoicesPanel } from '@/component/shared/filters/ChoicePanel';
import { FilterBar } from '@/component/shared/filters/FilterBar';
import { PagedList } from '@/component/shared/lists/PagedList';
import { useRenewal } from '@/component/shared/lists/useRenewal';
import { cardHeight, type OrderLine } from '@/component/shared/newHomes/OrderCard';
import { WatermarkContainer } from '@/component/shared/page/WatermarkContainer';
import { DateRangePanel } from '@/component/shared/pickers/DateRangePanel';
import { AppStorage } from '@/core/AppStorage';
import { RefreshState } from '@/core/paging/RefreshState';
import type { OrderRow } from '@/services/newHomeReportRecords';
import { daysOf, reportTabActions } from '@/store/actions/reportTabActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import type { ReportList } from '@/store/slices/reportTabReducer';
import { reportLists } from './reportLists';

/**
 * Both captions also serve as keys: they tell which panel is open and which one was asked for, so
 * they must differ from each other.
 */
const DAYS = '日期筛选';
const STATUSES = '筛选';
const { renewReportRows, catchUpReportRows, reportChangePara, switchReportModalView, closeAllReportModal } =
  reportTabActions;

interface Props<Row> {
  name: ReportList;
  rows: Row[];
  /** What the card of a row tells. */
  linesOf: (row: Row) => OrderLine[];
  /**
   * The lines already include the one for the agent, so a card should show these and not call
   * linesOf again.
   */
  renderItem: (row: Row, lines: OrderLine[]) => ReactElement;
}

/** Agents have their own orders only; the others see whose each one is. */
const agentLine = ({ userName, storeName }: OrderRow): OrderLine[] =>
  AppStorage.get('Role') === 'A' ? [] : [['报备人', [userName, storeName].filter(Boolean).join(' ')]];

/** One list of the report tab with its filters. */
export function StoredList<Row extends OrderRow>({ name, rows, linesOf, renderItem }: Props<Row>) {
  const { event, daysField, daysPanel, statusPanel, statusTitle, refresh, loadNext } = reportLists[name];
  const dispatch = useAppDispatch();
  // The slice keys are spelled from the name, so Report reads listLoadingReport, filterArrayReport
  // and statusUsedReport; a new list needs fields that follow the same pattern.
  const refreshState = useAppSelector(({ reportTab }) => reportTab[`listLoading${name}`]);
  const options = useAppSelector(({ reportTab }) => reportTab[`filterArray${name}`]);
  const statuses = useAppSelector(({ reportTab }) => reportTab[`statusUsed${name}`]);
  const days = useAppSelector(({ reportTab }) => daysOf(reportTab, name));
  // Should both flags be set, the date panel wins; with neither set, no panel is open.
  const open = useAppSelector(({ reportTab }) =>
    reportTab[daysPanel] ? DAYS : reportTab[statusPanel] ? STATUSES : undefined,
  );
  // Row height and card content both come from this one function. If they counted lines
  // differently, the computed height would no longer fit the card.
  const allLinesOf = (row: Row) => [...linesOf(row), ...agentLine(row)];
  const reload = () => dispatch(refresh());
  useRenewal((change) => (change === 'added' ? reload() : dispatch(renewReportRows(name))), event);
  // Both conditions are needed: an idle list that holds rows has been loaded already and must not
  // start again.
  useFirstLoad(refreshState === RefreshState.Idle && !rows.length, reload);

  const showPanel = (label: string | undefined) => {
    // Closing everything first keeps one panel open at most; without a label it stays at closing.
    dispatch(closeAllReportModal());
    if (label) dispatch(switchReportModalView(label === DAYS ? daysPanel : statusPanel, true));
  };

  return (
    <FilterBar
      open={open}
      onOpen={showPanel}
      filters={[
        {
          label: DAYS,
          text: days.join('-'),
          panel: (panel) => (
            <DateRangePanel
              {...panel}
              value={days}
              onConfirm={(chosen) => dispatch(reportChangePara(`Used${name}`, daysField, [...chosen], reload))}
            />
          ),
        },
        {
          label: STATUSES,
          text: statuses.length ? STATUSES : '',
          // Field and list are passed apart: statusUsed and Report together spell
          // statusUsedReport, the key read above. The choice is copied into a new array before it
          // goes to the store.
          panel: (panel) => (
            <ChoicesPanel
              {...panel}
              title={statusTitle}
              options={options.map(({ code, label }) => ({ value: code, label }))}
              value={statuses}
              onConfirm={(chosen) => dispatch(reportChangePara(name, 'statusUsed', [...chosen], reload))}
            />
          ),
        },
      ]}
    >
      <WatermarkContainer>
        <PagedList
          list={{
            rows,
            refreshState,
            refresh: reload,
            loadNext: () => dispatch(loadNext()),
            catchUp: () => dispatch(catchUpReportRows(name)),
          }}
          // A report that came while the pages were loaded moves the last one of a page to the next page too.
          keyExtractor={({ id }, position) => `${id}-${position}`}
          rowHeight={(row) => cardHeight(allLinesOf(row).length)}
          skeleton="estateOperationList"
          onEndReachedThreshold={0.2}
          showsVerticalScrollIndicator={false}
          renderItem={(row) => renderItem(row, allLinesOf(row))}
        />
      </WatermarkContainer>
    </FilterBar>
  );
}

/** Loads when the list appears, and again when a screen over this one has put the slice back to its beginning. */
function useFirstLoad(isUntouched: boolean, load: () => void) {
  // Makes the first run load even if the slice still holds rows from an earlier visit.
  const hasBegun = useRef(false);
  // The effect runs only when isUntouched changes, so it reaches the load function of the latest
  // render through this ref and not one from an older render.
  const newest = useRef(load);
  newest.current = load;
  useEffect(() => {
    // After the first load, the change from untouched to loading ends here; only a return to the
    // untouched state passes and loads again.
    if (hasBegun.current && !isUntouched) return;
    hasBegun.current = true;
    newest.current();
  }, [isUntouched]);
}
