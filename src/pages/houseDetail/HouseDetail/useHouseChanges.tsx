/*
 * Changes the status, price, joint selling or validity of a house, and hands back the actions
 * together with the boxes that two of them open. A single `box` state says which box is open, so
 * the two cannot stand there together. Status, joint selling and invalidation wait for the
 * platform and only then tell the lists; the first and the last also leave the screen, while joint
 * selling stays and reloads the record.
 */
import { useState } from 'react';
import { Toast } from '@/component/PQComponent';
import { HousePriceBox } from '@/component/shared/houseCards/HousePriceBox';
import { events } from '@/core/events';
import { useScreen } from '@/core/hooks/useScreen';
import { houseApi } from '@/services/houseService';
import { HouseStatusModal } from '../parts/HouseStatusModal';
import { priceOf } from '../parts/houseCard';
import type { House } from './useHouse';

/** Price, status and joint selling. The lists hear of every change. */
export function useHouseChanges({ id, codes, record = {}, user, reload }: House) {
  const { isForSale, businessType } = codes;
  const { closeScreen } = useScreen();
  const [box, setBox] = useState<'status' | 'price'>();
  const [selectStatusIndex, setSelectStatusIndex] = useState(0);
  const close = () => setBox(undefined);
  const { amount } = priceOf(record, isForSale);

  const tellLists = () => {
    events.emit('refreshAddHouseList', { selectIndex: businessType });
    events.emit('refreshHouseListListen');
  };

  // Each opening starts without a pick, so a choice left from the last time cannot be sent.
  const askStatus = () => {
    setSelectStatusIndex(0);
    setBox('status');
  };

  const houseStatusCallAction = async () => {
    // 0 means that nothing is picked. Places are stored as place + 1, so 他售 at place 1 is sent as
    // type 2.
    if (!selectStatusIndex) return;
    close();
    const change = { houseId: id, type: selectStatusIndex };
    await houseApi.updateHouseStatus(change, isForSale, true);
    Toast.show('申请提交成功,请等待对应人员审核!');
    tellLists();
    // Not awaited: leaving the screen does not wait for the log.
    houseApi.updateHouseStatusMarkLog(
      { ...change, applyUserId: user.id, applyUserName: user.name, businessType, fromType: 1 },
      isForSale,
    );
    closeScreen();
  };

  const exitSaleAction = async () => {
    // Sends the opposite of the loaded flag, so the reload at the end is needed before the next
    // tap can turn it back.
    await houseApi.updateHouseUnionStatus({ id, isUnion: record.isUnion ? 0 : 1 }, isForSale, true);
    Toast.show('修改成功');
    tellLists();
    await reload();
  };

  const invalidate = async () => {
    await houseApi.updateHouseStatusToInvalid({ houseId: id }, isForSale, true);
    tellLists();
    closeScreen();
    Toast.show('该房源已无效');
  };

  const boxes = (
    <>
      <HouseStatusModal
        showHouseStatusDialog={box === 'status'}
        changeHouseStatus={isForSale ? ['暂缓出售', '他售'] : ['暂缓出租', '他租']}
        selectStatusIndex={selectStatusIndex}
        selectStatus={(place) => setSelectStatusIndex(place + 1)}
        clickClose={close}
        clickRightBtn={() => void houseStatusCallAction().catch(() => undefined)}
      />
      <HousePriceBox isOpen={box === 'price'} houseId={id} isForSale={isForSale} price={amount} onClose={close} />
    </>
  );
  return { askStatus, askPrice: () => setBox('price'), exitSaleAction, invalidate, boxes };
}
