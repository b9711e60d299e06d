/*
 * Draws the paged orders for both tabs as rows and opens the tapped one on the TradeList screen.
 * The whole record travels along with its id, together with `typeIndex` and `isAvailable`, so that
 * screen has them without a request.
 */
import { PagedList } from '@/component/shared/lists/PagedList';
import type { PagedListSource } from '@/component/shared/lists/usePagedList';
import { NavigationService } from '@/core/NavigationService';
import type { WarrantInfo } from '@/services/warrantRecords';
import { OrderRow } from './OrderRow';

interface Props {
  list: PagedListSource<WarrantInfo>;
  /** 0 in progress, 1 final. */
  typeIndex: 0 | 1;
  /** Officers can be assigned here. */
  isAvailable: boolean;
}

/**
 * The `warrantId` is the key of a row and must be unique in the list. A `typeIndex` of 1 makes the
 * row final, which adds its closing date.
 */
export const OrderList = ({ list, typeIndex, isAvailable }: Props) => (
  <PagedList
    list={list}
    skeleton="examineList"
    keyExtractor={({ warrantId }) => warrantId}
    renderItem={(row) => (
      <OrderRow
        order={row}
        isFinal={typeIndex === 1}
        isAssignable={isAvailable}
        onPress={() =>
          NavigationService.goPage({ warrantId: row.warrantId, WarrantInfo: row, typeIndex, isAvailable }, 'TradeList')
        }
      />
    )}
  />
);
