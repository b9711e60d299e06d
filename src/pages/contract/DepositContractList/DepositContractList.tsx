/*
 * Lists deposits page by page, narrowed by a search text, one status and one creation day. The
 * three choices live in state here and feed both the query and the filter bar, so confirming a
 * filter changes the state, and that in turn asks for a new list. Which filter panel stands open
 * is kept apart from them, and opening the search closes it.
 */
import { useState } from 'react';
import { useContractRowHeight } from '@/component/shared/contracts/ContractRowCard';
import { ChoicePanel } from '@/component/shared/filters/ChoicePanel';
import { FilterBar } from '@/component/shared/filters/FilterBar';
import { PagedList } from '@/component/shared/lists/PagedList';
import { SearchablePage } from '@/component/shared/lists/SearchablePage';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { DateRangePanel } from '@/component/shared/pickers/DateRangePanel';
import { singleDay } from '@/component/shared/pickers/range';
import { depositContractApi } from '@/services/depositContractService';
import { depositOptions } from '../parts/depositStatus';
import { DEPOSIT_ROW, DepositRow } from './DepositRow';

const CREATED = '创建时间';

/** The deposits that customers have paid on houses. */
export default function DepositContractList() {
  const [status, setStatus] = useState<number>();
  // An empty string means no day was chosen; it also leaves the filter's text blank.
  const [day, setDay] = useState('');
  const [searchText, setSearchText] = useState('');
  const [openFilter, setOpenFilter] = useState<string>();

  // Unset choices are sent as null. The status uses ?? and not ||, so a status of 0 would still be
  // sent as a filter. Whatever the request reads from state must also stand in the array below it.
  const list = usePagedList(
    (page) =>
      depositContractApi.getDepositContractList({
        page,
        size: 10,
        anyWhere: searchText || null,
        advanceContractStatus: status ?? null,
        createTime: day || null,
      }),
    [searchText, status, day],
  );

  // A hook can't run inside the list's rowHeight callback, so the height is worked out once here
  // and shared by the rows.
  const rowHeight = useContractRowHeight(DEPOSIT_ROW);

  return (
    <SearchablePage
      title="定金合同"
      placeholder="合同编号、房源编号、客源编号、客户姓名、签约人、签约店组"
      searchText={searchText}
      onSearch={setSearchText}
      onOpenSearch={() => setOpenFilter(undefined)}
    >
      <FilterBar
        open={openFilter}
        onOpen={setOpenFilter}
        filters={[
          {
            label: '筛选',
            text: status === undefined ? '' : '筛选',
            panel: (panel) => (
              <ChoicePanel {...panel} title="定金状态" options={depositOptions} value={status} onConfirm={setStatus} />
            ),
          },
          {
            label: CREATED,
            text: day,
            // The panel deals in arrays, the state in one string: '' becomes [], and an empty
            // confirmation falls back to '' and so clears the day.
            panel: (panel) => (
              <DateRangePanel
                {...panel}
                tapRule={singleDay}
                value={day ? [day] : []}
                onConfirm={([chosen = '']) => setDay(chosen)}
              />
            ),
          },
        ]}
      >
        <PagedList
          list={list}
          skeleton="contractList"
          keyExtractor={({ advanceContractId }) => advanceContractId}
          rowHeight={() => rowHeight}
          onEndReachedThreshold={0.2}
          renderItem={(row) => <DepositRow row={row} />}
        />
      </FilterBar>
    </SearchablePage>
  );
}
