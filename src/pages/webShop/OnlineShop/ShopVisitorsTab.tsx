/*
 * Shows the shop's visitors in two tabs, those still to be won and those already entered as
 * customers, and offers calling, entering and deleting them. Each tab loads its own paged list by
 * `type`. Small changes, such as one more call or a visitor who leaves the list, are made in the
 * loaded rows. A refused step or a refresh event reads the list again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { TabPages } from '@/component/shared/tabs/TabPages';
import { events, useEvent } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { NavigationService } from '@/core/NavigationService';
import { isSameId } from '@/core/utils/isSameId';
import { onlineShopApi, type ShopVisitor } from '@/services/onlineShopService';
import { callVisitor, enterVisitor } from '../parts/visitorSteps';
import { VISITOR_ROW_HEIGHT, VisitorRow } from './VisitorRow';

/**
 * The position is the `type` sent to the platform, and 1 means customers, so the order is fixed.
 * The texts also serve as page keys.
 */
const titles = ['可维护', '已录入'];

/** Who has come to the shop: those whom the agent can still win, and his customers. */
export function ShopVisitorsTab({ isShopOpen }: { isShopOpen: boolean }) {
  const [index, setIndex] = useState(0);
  // Works in two steps: the platform first checks the one visitor, and only if that succeeds does
  // the second event make the mounted lists reload. A failed check is ignored and the rows stay as
  // they are.
  useEvent('refreshVisitorList', ({ id }) => {
    onlineShopApi.checkUpdateVisitorStatus({ id }).then(
      () => events.emit('_refreshVisitorListData'),
      () => undefined,
    );
  });
  return (
    <View style={styles.all}>
      <CaptionTabs captions={titles} index={index} onChange={setIndex} style={styles.tabs} />
      <TabPages
        index={index}
        pages={titles.map((key, type) => ({ key, content: <Visitors type={type} isShopOpen={isShopOpen} /> }))}
      />
    </View>
  );
}

function Visitors({ type, isShopOpen }: { type: number; isShopOpen: boolean }) {
  // The visitor awaiting confirmation of deletion; undefined keeps the question closed.
  const [leaving, setLeaving] = useState<ShopVisitor>();
  const [, run] = useBusy();
  const list = usePagedList((page) => onlineShopApi.getMaintainableList({ page, size: 10 }, type), [type]);
  useEvent('_refreshVisitorListData', () => void list.renew());
  const isCustomer = type === 1;

  /** The number of calls may come in letters. */
  const countCall = ({ id }: ShopVisitor) =>
    list.changeRows((rows) =>
      rows.map((row) => (isSameId(row.id, id) ? { ...row, callNum: Number(row.callNum ?? 0) + 1 } : row)),
    );
  // Changes the loaded rows only, so it must run after the platform has accepted the step.
  const takeOut = ({ id }: ShopVisitor) => list.changeRows((rows) => rows.filter((row) => !isSameId(row.id, id)));
  // What is refused may have been done on another phone.
  const enter = (visitor: ShopVisitor) => run(() => enterVisitor(visitor, () => takeOut(visitor)).catch(list.renew));
  // Errors are not caught here: they reach the `catch` at the confirm button, which renews the
  // list. The row thus stays until the deletion has succeeded.
  const remove = async (visitor: ShopVisitor) => {
    await onlineShopApi.delMaintainableList(visitor.id);
    Toast.success('删除成功');
    takeOut(visitor);
  };

  // For customers the spread adds nothing, so the row gets neither `onRemove` nor `onEnter`, and
  // `VisitorRow` takes that as its sign to show labels instead of the call count.
  return (
    <>
      <PagedList
        list={list}
        skeleton="visitoeList"
        rowHeight={() => VISITOR_ROW_HEIGHT}
        onEndReachedThreshold={0.1}
        renderItem={(visitor) => (
          <VisitorRow
            visitor={visitor}
            onPress={() =>
              NavigationService.goPage(
                { VisitorData: visitor, visitorType: type, shopStatus: isShopOpen },
                'VisitorDetail',
              )
            }
            onCall={() => callVisitor(visitor, { isCustomer, onCounted: () => countCall(visitor) })}
            {...(!isCustomer && { onRemove: () => setLeaving(visitor), onEnter: () => enter(visitor) })}
          />
        )}
      />
      <ConfirmModal
        modalVisible={Boolean(leaving)}
        type="confirm"
        content="确认删除该可维护客源吗？"
        rightBtnText="确定"
        onClose={() => setLeaving(undefined)}
        rightBtnClick={() => leaving && void remove(leaving).catch(list.renew)}
      />
    </>
  );
}

const styles = StyleSheet.create({ all: { flex: 1 }, tabs: { backgroundColor: '#FFFFFF' } });
