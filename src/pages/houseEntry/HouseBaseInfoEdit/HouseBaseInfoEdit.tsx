import { LoadedPage } from '@/component/shared/page/LoadedPage';
import { useLoad } from '@/core/hooks/useLoad';
import type { ScreenProps } from '@/core/routes';
import { houseApi } from '@/services/houseService';
import { BaseInfoForm } from './BaseInfoForm';

interface Params {
  Id: string;
  /** The house is for sale. */
  selectIndex: boolean;
}

/** Owner, layout and price of a house on the market; the form opens over its record alone. */
export default function HouseBaseInfoEdit({ params: { Id, selectIndex } }: ScreenProps<Params>) {
  const base = useLoad(() => houseApi.getHouseBaseDetail(Id, selectIndex), [Id, selectIndex], { isOnce: true });
  return (
    <LoadedPage title="基础信息" load={base} skeleton="details">
      {(stored) => <BaseInfoForm houseId={Id} isForSale={selectIndex} stored={stored} />}
    </LoadedPage>
  );
}
