import { LoadedPage } from '@/component/shared/page/LoadedPage';
import { useLoad } from '@/core/hooks/useLoad';
import type { ScreenProps } from '@/core/routes';
import type { HouseStatusCode } from '@/services/houseRecords';
import { houseApi } from '@/services/houseService';
import { BaseInfoForm } from './BaseInfoForm';

interface Params {
  Id: string;
  /** The house is for sale. */
  selectIndex: boolean;
  status?: HouseStatusCode;
}

/** Owner, layout and price of a house that is not sold yet; the form opens over its record alone. */
export default function HouseBaseInfoEdit({ params: { Id, selectIndex, status } }: ScreenProps<Params>) {
  const base = useLoad(async () => (await houseApi.getHouseBaseDetail(Id, selectIndex)) ?? {}, [Id, selectIndex], {
    isOnce: true,
  });
  return (
    <LoadedPage title="基础信息" load={base} skeleton="details">
      {(stored) => <BaseInfoForm houseId={Id} isForSale={selectIndex} status={status} stored={stored} />}
    </LoadedPage>
  );
}
