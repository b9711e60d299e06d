/*
 * Renders the rows of one tab and adds the swipe actions for editing and deleting. The paged list
 * comes from the parent, so a deletion does not touch it directly: it emits
 * `refreshPrerecordHouseList`, and the page that owns the lists reloads them.
 */
import { Dialog } from '@/component/PQComponent/Dialog';
import { Toast } from '@/component/PQComponent/Toast';
import { PagedList } from '@/component/shared/lists/PagedList';
import { DELETE_COLOR, SwipeRow } from '@/component/shared/lists/SwipeRow';
import { useOpenRow } from '@/component/shared/lists/useOpenRow';
import type { PagedListSource } from '@/component/shared/lists/usePagedList';
import { AppStorage } from '@/core/AppStorage';
import { events } from '@/core/events';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { isSameId } from '@/core/utils/isSameId';
import { type HousePreInput, prerecordHouseApi } from '@/services/prerecordHouseService';
import { RecordedHouseCell } from './RecordedHouseCell';
import type { RecordedTab } from './recordedFilters';

/**
 * The connection status 待并网 in `gridConnectionStatusData`. Records in a later status get an empty
 * list of actions.
 */
const WAITING = 0;
/**
 * Serves both as the row height told to the list and as the height of the cell. The two must stay
 * equal, or the list would reckon with other positions than those drawn.
 */
const ROW = scaleSize(362);
const ACTION = 240;

interface Props {
  tab: RecordedTab;
  list: PagedListSource<HousePreInput>;
}

/** One of the two lists. Who recorded a house may change it until it is merged. */
export function RecordedHouses({ tab, list }: Props) {
  // Shared by all rows of this list. A tap that `takesTap` claims returns true, and the `||` then
  // skips opening the detail page.
  const openRow = useOpenRow();
  const userId = AppStorage.get('Id');

  // The order matters: if the request fails, neither the success message nor the refresh is
  // reached.
  const deteleAction = async ({ id }: HousePreInput) => {
    await prerecordHouseApi.getHousepreinputDelete(id);
    Toast.show('删除成功');
    events.emit('refreshPrerecordHouseList');
  };
  const actionsOf = (record: HousePreInput) => [
    {
      text: '编辑',
      width: ACTION,
      // `AddPrerecordHouse` takes the tab as a number, 0 for `pre` and 1 for `rent`, the same as
      // the tab index sent when adding. The detail page gets the key itself.
      onPress: () =>
        NavigationService.goPage(
          { houseType: tab === 'pre' ? 0 : 1, prerecordHouseId: record.id },
          'AddPrerecordHouse',
        ),
    },
    {
      text: '删除',
      width: ACTION,
      color: DELETE_COLOR,
      onPress: () =>
        Dialog.show({
          type: 'confirm',
          title: '提示',
          content: '请确认是否删除该房源',
          confirmAfterClose: true,
          // The rejection is swallowed here because nothing awaits the deletion; otherwise it
          // would surface as an unhandled promise rejection.
          onConfirm: () => void deteleAction(record).catch(() => undefined),
        }),
    },
  ];

  return (
    <PagedList
      list={list}
      skeleton="smallList"
      rowHeight={() => ROW}
      renderItem={(record) => (
        <SwipeRow
          openRow={openRow}
          actions={record.status === WAITING && isSameId(record.createId, userId) ? actionsOf(record) : []}
        >
          <RecordedHouseCell
            record={record}
            isForSale={tab === 'pre'}
            height={ROW}
            onPress={() =>
              openRow.takesTap() ||
              NavigationService.goPage({ houseType: tab, houseId: record.id }, 'PrerecordHouseDetail')
            }
          />
        </SwipeRow>
      )}
    />
  );
}
