/*
 * Joins a paged source of keys to KeyCell rows for the management and the lending screen. The
 * parent owns the source, the choice and the actions.
 */
import type { ReactNode } from 'react';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { NothingFound } from '@/component/shared/lists/NothingFound';
import { PagedList } from '@/component/shared/lists/PagedList';
import { isAmong } from '@/component/shared/lists/rowChoice';
import type { PagedListSource } from '@/component/shared/lists/usePagedList';
import type { KeyRecord } from '@/services/keyService';
import { KeyCell, keyCellHeight } from './KeyCell';

interface Props {
  list: PagedListSource<KeyRecord>;
  unit: string;
  keyword: string | null;
  /**
   * Used only without a keyword; a search that finds nothing shows NothingFound instead.
   */
  emptyText?: string;
  showsLoan?: boolean;
  /** While several keys are being chosen. */
  chosen?: KeyRecord[];
  onChoose: (key: KeyRecord) => void;
  /** What can be done with one key. */
  actions: (key: KeyRecord) => ReactNode;
}

/**
 * Without `chosen`, isChosen stays undefined and the cells offer their actions; an empty array is
 * truthy, so the marks show before the first pick. Row height and cell must get the same
 * showsLoan, or the rows won't fit the height the list reckons with.
 */
export const KeyList = ({ list, unit, keyword, emptyText, showsLoan = false, chosen, onChoose, actions }: Props) => (
  <PagedList
    list={list}
    // Whoever has had a key twice finds it twice among those he brought back.
    keyExtractor={({ id, borrowTime }) => `${id} ${borrowTime}`}
    skeleton="keyManagement"
    rowHeight={() => keyCellHeight(showsLoan)}
    onEndReachedThreshold={0.1}
    showsVerticalScrollIndicator={false}
    empty={keyword ? <NothingFound keyword={keyword} /> : <EmptyStates Type="emptyData" StatesText={emptyText} _Flex />}
    renderItem={(key) => (
      <KeyCell
        record={key}
        unit={unit}
        showsLoan={showsLoan}
        isChosen={chosen && isAmong(chosen, key)}
        onChoose={() => onChoose(key)}
      >
        {actions(key)}
      </KeyCell>
    )}
  />
);
