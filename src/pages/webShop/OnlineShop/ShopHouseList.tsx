/*
 * Lists the shop's houses of one kind in pages of ten, and lets the agent search, reorder, pin and
 * remove them. Loading goes through `moves.afterMoves`, so a page is asked for only after the
 * moves under way have ended. A new search text loads the list anew. A removal is first parked in
 * `leaving`, which opens the question, and is carried out when that is confirmed. When a move or a
 * removal fails, the list is read again instead of being repaired by hand.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { SortableList } from '@/component/shared/lists/SortableList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { events, useEvent } from '@/core/events';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';
import type { Neighbours } from '@/core/utils/movedRow';
import { onlineShopApi, type ShopHouse, type ShopHouseKind } from '@/services/onlineShopService';
import { ShopSearch } from '../parts/ShopSearch';
import { ShopHouseRow } from './ShopHouseRow';
import { useHouseMoves } from './useHouseMoves';

interface Props {
  kind: ShopHouseKind;
  onAdd: () => void;
}

/**
 * Indexed by `kind`, so the order must follow the values of `ShopHouseKind`: kind 1 reads the rent
 * list.
 */
const lists = [onlineShopApi.onlineShopPreOwnedList, onlineShopApi.onlineShopRentList, onlineShopApi.onlineShopNewList];

/** What the shop shows of one kind, in the order that customers see. */
export function ShopHouseList({ kind, onAdd }: Props) {
  const [searchText, setSearchText] = useState('');
  // The house that the question is about; undefined keeps the question closed.
  const [leaving, setLeaving] = useState<ShopHouse>();
  const moves = useHouseMoves(kind);
  const list = usePagedList(
    (page) => moves.afterMoves(() => lists[kind]({ page, newPage: page, size: 10, searchText })),
    [searchText],
  );
  // The event names the kind that changed, so lists of the other kinds do not reload.
  useEvent('refreshShopHouseList', (changed) => {
    if (changed === kind) list.renew();
  });

  const move = async (id: string, neighbours: Neighbours) => {
    try {
      await moves.move(id, neighbours);
    } catch (error) {
      // The move may have been stored all the same, its answer lost on the way.
      list.renew();
      // Thrown on so that the caller learns of the failure too; it also keeps the success message
      // below from showing.
      throw error;
    }
    Toast.success(undefined, { letsTapsThrough: true });
  };
  /** Above the first hit of a search is not the top of the shop. */
  const top = () => (searchText ? {} : { below: list.rows[0]?.id });
  // The row is dropped only after the platform has deleted the house. If that fails, neither the
  // message nor the event follows, and the `catch` at the button renews the list.
  const remove = async ({ id }: ShopHouse) => {
    await onlineShopApi.deleteHouse({ houseIds: [id] }, kind, true);
    Toast.show('删除成功');
    events.emit('changeHouseBelongShop');
    list.changeRows((rows) => rows.filter((row) => !isSameId(row.id, id)));
  };

  // Without a search the first row gets no pin. During a search even the first hit gets one, since
  // houses that do not match may stand above it. With rows 7, 9, 4 and no search, pinning 4 passes
  // `{ below: 7 }`; during a search it passes `{}`, and `useHouseMoves` sends null for both
  // neighbours.
  return (
    <>
      <ShopSearch onSearch={setSearchText} />
      <SortableList
        list={list}
        skeleton="list"
        empty={
          <View style={styles.empty}>
            <EmptyStates Type="emptyData" _Height={scaleSize(400)} reduceHeight={0} />
            {!searchText && (
              <Pressable style={styles.add} onPress={onAdd} accessibilityRole="button">
                <Text style={styles.addText}>添加房源</Text>
              </Pressable>
            )}
          </View>
        }
        onMove={move}
        renderItem={(house, index, moveTo) => (
          <ShopHouseRow
            house={house}
            kind={kind}
            onPin={index > 0 || searchText ? () => moveTo(top()) : undefined}
            onRemove={() => setLeaving(house)}
          />
        )}
      />
      <ConfirmModal
        modalVisible={Boolean(leaving)}
        type="confirm"
        content="确认从网店移除该房源吗？"
        onClose={() => setLeaving(undefined)}
        rightBtnClick={() => leaving && void remove(leaving).catch(list.renew)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  empty: { flexGrow: 1, justifyContent: 'center', paddingBottom: scaleSize(160) },
  add: { alignSelf: 'center', padding: scaleSize(24) },
  addText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.THEME },
});
