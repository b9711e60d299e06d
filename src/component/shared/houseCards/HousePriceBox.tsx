/*
 * Joins a price dialog to the house service. A confirmed price goes to the server first, and then
 * to the caller, to the user as a toast and to other screens as two events. The sale or rent flag
 * picks the unit, the upper limit and the server's treatment.
 */
import { Toast } from '@/component/PQComponent/Toast';
import { events } from '@/core/events';
import { houseApi } from '@/services/houseService';
import { PriceInputModal } from './PriceInputModal';

interface Props {
  isOpen: boolean;
  houseId: string;
  isForSale: boolean;
  /** The present one. */
  price?: number | string;
  onChanged?: (price: string) => void;
  onClose: () => void;
}

/**
 * Each limit counts in the unit its field shows: 万 for a sale, 元 for a rent.
 */
const HIGHEST = { sale: 100_000, rent: 10_000_000 };

/** Sets a new price. The house's page, its price records and the lists hear of it. */
export function HousePriceBox({ isOpen, houseId, isForSale, price, onChanged, onClose }: Props) {
  // The save is awaited before anything else, so a rejected one skips the callback, the closing
  // and the events, and the box stays open with what was typed.
  const changePrice = async (entered: string) => {
    await houseApi.updateHousePrice({ houseId, price: entered }, isForSale, true);
    onChanged?.(entered);
    onClose();
    Toast.show('修改成功');
    events.emit('refreshWeihuDetail');
    events.emit('refreshHouseListListen');
    houseApi.updateHousePriceMarkLog(houseId, isForSale);
  };

  return (
    <PriceInputModal
      isOpen={isOpen}
      title="调整价格"
      unit={isForSale ? '万' : '元'}
      defaultValue={price ? String(price) : ''}
      limit={isForSale ? HIGHEST.sale : HIGHEST.rent}
      commit={changePrice}
      onClose={onClose}
    />
  );
}
