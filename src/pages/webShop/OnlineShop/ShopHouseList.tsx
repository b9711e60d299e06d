import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { SortableList } from '@/component/shared/lists/SortableList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Loading } from '@/component/shared/overlays/Loading';
import { events, useEvent } from '@/core/events';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { type Neighbours, withRowMoved } from '@/core/utils/movedRow';
import { type CountedKind, onlineShopApi, type ShopHouse, type ShopHouseKind } from '@/services/onlineShopService';
import { ShopSearch } from '../parts/ShopSearch';
import { ShopHouseRow } from './ShopHouseRow';

interface Props {
  kind: ShopHouseKind;
  onAdd: () => void;
}

const lists = [onlineShopApi.onlineShopPreOwnedList, onlineShopApi.onlineShopRentList, onlineShopApi.onlineShopNewList];

/** Milliseconds after which a move that is still being stored shows that it is. */
const PATIENCE = 500;

/** What the shop shows of one kind, in the order that customers see. */
export function ShopHouseList({ kind, onAdd }: Props) {
  const [searchText, setSearchText] = useState('');
  const [leaving, setLeaving] = useState<ShopHouse>();
  const list = usePagedList((page) => lists[kind]({ page, newPage: page, size: 10, searchText }), [searchText]);
  useEvent('refreshShopHouseList', (changed) => {
    if (changed === kind) list.renew();
  });

  const move = async (houseId: string, { above = null, below = null }: Neighbours) => {
    const houseType = (kind + 1) as CountedKind;
    const stored = onlineShopApi.houseSort({ houseId, prevHouseId: above, nextHouseId: below, houseType });
    await Loading.during(stored, PATIENCE);
    Toast.success(undefined, { letsTapsThrough: true });
  };
  /** Above the first hit of a search is not the top of the shop. */
  const pin = async ({ id }: ShopHouse) => {
    await move(id, { below: searchText ? null : list.rows[0]?.id });
    list.changeRows((rows) => withRowMoved(rows, id, {}, (row) => row.id));
  };
  const remove = async ({ id }: ShopHouse) => {
    await onlineShopApi.deleteHouse({ houseIds: [id] }, kind, true);
    Toast.show('删除成功');
    events.emit('changeHouseBelongShop');
    list.changeRows((rows) => rows.filter((row) => row.id !== id));
  };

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
        renderItem={(house, index) => (
          <ShopHouseRow
            house={house}
            kind={kind}
            onPin={index > 0 || searchText ? () => void pin(house).catch(() => undefined) : undefined}
            onRemove={() => setLeaving(house)}
          />
        )}
      />
      <ConfirmModal
        modalVisible={Boolean(leaving)}
        type="confirm"
        content="确认从网店移除该房源吗？"
        onClose={() => setLeaving(undefined)}
        rightBtnClick={() => leaving && void remove(leaving).catch(() => undefined)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  empty: { flexGrow: 1, justifyContent: 'center', paddingBottom: scaleSize(160) },
  add: { alignSelf: 'center', padding: scaleSize(24) },
  addText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.THEME },
});
