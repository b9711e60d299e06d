/*
 * Lets the user choose a district and then a trade area within it. No choice is kept here: the
 * current place comes in from the caller, each new choice goes out through onChange, and a changed
 * countryId loads the trade areas anew. The pickers show names and answer with positions, which
 * are looked up in the same list that filled them.
 */
import { Toast } from '@/component/PQComponent/Toast';
import { Loading } from '@/component/shared/overlays/Loading';
import { usePickers } from '@/component/shared/pickers/usePickers';
import { AppStorage } from '@/core/AppStorage';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useLoad } from '@/core/hooks/useLoad';
import { askAfterEqual } from '@/core/http/request';
import { isSameId } from '@/core/utils/isSameId';
import { baseApi } from '@/services/baseService';

interface Place {
  /** The district. */
  countryId?: string | null;
  countryName?: string | null;
  tradeId?: string | null;
  tradeName?: string | null;
}

interface Options {
  place: Place;
  /** Another district comes without a trade area. */
  onChange: (change: { [Field in keyof Place]: string }) => void;
  /** What is said where there are no trade areas to choose from. */
  askForDistrict: string;
}

/** Chooses a district of the user's city, and a trade area in it. */
export function usePlaceChoice({ place, onChange, askForDistrict }: Options) {
  const { countryId, countryName, tradeName } = place;
  const { pick } = usePickers();
  const isOpen = useIsOpen();
  // The fixed code stands in when no regionCode is stored.
  const districts = useLoad(() => baseApi.getCityArea(AppStorage.get('regionCode') ?? '320500'), [], { isOnce: true });
  const tradeAreas = useLoad(async () => (countryId ? baseApi.getTradeArea(countryId) : []), [countryId], {
    isOnce: true,
  });

  const pickDistrict = async () => {
    const found = districts.data ?? [];
    if (!found.length) {
      // Loading starts again without being waited for, so this press ends with the message and a
      // later one can find the list.
      void districts.reload();
      return Toast.fail('获取数据失败');
    }
    const choice = await pick({ data: found.map(({ name }) => name), selected: [countryName ?? ''] });
    if (!choice) return;
    const { id, name } = found[choice.indexes[0]];
    // Choosing the same district again keeps the trade area. Going from district 7 to 9 also sends
    // an empty tradeId and tradeName, as the old area belongs to 7.
    onChange({ countryId: id, countryName: name, ...(!isSameId(id, countryId) && { tradeId: '', tradeName: '' }) });
  };
  /** Until those of another district have come, the load still holds the last one's. */
  const findTradeAreas = async (district: string) =>
    tradeAreas.status === 'ready'
      ? tradeAreas.data
      : Loading.during(askAfterEqual(() => baseApi.getTradeArea(district), isOpen));
  const pickTradeArea = async () => {
    if (!countryId) return Toast.show(askForDistrict);
    // A failed request becomes undefined and ends on the next line, whereas an empty list gets the
    // message. isOpen is asked after the wait, so that no picker opens over a screen that has been
    // left.
    const found = await findTradeAreas(countryId).catch(() => undefined);
    if (!found || !isOpen()) return;
    if (!found.length) return Toast.show(askForDistrict);
    const choice = await pick({ data: found.map(({ name }) => name), selected: [tradeName ?? ''] });
    if (!choice) return;
    const { id, name } = found[choice.indexes[0]];
    onChange({ tradeId: id, tradeName: name });
  };
  return { pickDistrict, pickTradeArea };
}
