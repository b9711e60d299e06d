import { Toast } from '@/component/PQComponent/Toast';
import { usePickers } from '@/component/shared/pickers/usePickers';
import { AppStorage } from '@/core/AppStorage';
import { useLoad } from '@/core/hooks/useLoad';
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
  /** What is said while there are no trade areas to choose from. */
  askForDistrict: string;
}

/** Chooses a district of the user's city, and a trade area in it. */
export function usePlaceChoice({ place, onChange, askForDistrict }: Options) {
  const { countryId, countryName, tradeName } = place;
  const { pick } = usePickers();
  const districts = useLoad(() => baseApi.getCityArea(AppStorage.get('regionCode') ?? '320500'), [], { isOnce: true });
  const tradeAreas = useLoad(async () => (countryId ? baseApi.getTradeArea(countryId) : []), [countryId], {
    isOnce: true,
  });

  const pickDistrict = async () => {
    const found = districts.data ?? [];
    if (!found.length) {
      void districts.reload();
      return Toast.fail('获取数据失败');
    }
    const choice = await pick({ data: found.map(({ name }) => name), selected: [countryName ?? ''] });
    if (!choice) return;
    const { id, name } = found[choice.indexes[0]];
    onChange({ countryId: id, countryName: name, ...(id !== countryId && { tradeId: '', tradeName: '' }) });
  };
  const pickTradeArea = async () => {
    const found = tradeAreas.data ?? [];
    if (!found.length) {
      if (countryId) void tradeAreas.reload();
      return Toast.show(askForDistrict);
    }
    const choice = await pick({ data: found.map(({ name }) => name), selected: [tradeName ?? ''] });
    if (!choice) return;
    const { id, name } = found[choice.indexes[0]];
    onChange({ tradeId: id, tradeName: name });
  };
  return { pickDistrict, pickTradeArea };
}
