/*
 * Lists the price changes of one house and, where allowed, opens a box to enter a new price.
 * `type` settles sale or rent once, and that choice runs through the request, the starting price,
 * the units and the box.
 */
import { useState } from 'react';
import { HousePriceBox } from '@/component/shared/houseCards/HousePriceBox';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { useEvent } from '@/core/events';
import type { ScreenProps } from '@/core/routes';
import { houseApi } from '@/services/houseService';
import { PriceChangeRow } from './PriceChangeRow';

interface Params {
  Id: string;
  type: 'preOwned' | 'rent';
  /** Anything but false keeps the user from changing the price. */
  changePriceDisable?: boolean;
  /** The house's people, with its price when the page was opened. */
  personDic?: { discovererId?: string; maintainerId?: string; totalPrice?: number | ''; rentPrice?: number | '' };
}

/** How a house's price has changed; its maintainer changes it from here. */
export default function AddAdjustRecord({ params }: ScreenProps<Params>) {
  // Left out, `changePriceDisable` counts as true and the title has no button; a missing
  // `personDic` only leaves the starting price undefined.
  const { Id, type, changePriceDisable = true, personDic = {} } = params;
  const isForSale = type === 'preOwned';
  const [isEntering, setEntering] = useState(false);
  // House and kind both shape the request, so both stand in the dependencies; without them the
  // list could go on showing another house's changes.
  const list = usePagedList(
    (page) => houseApi.getModifyPriceLog({ houseId: Id, page, size: 10 }, isForSale),
    [Id, isForSale],
  );
  // The log is read again when the house's details are reported as changed, so that a new price
  // can appear as a row.
  useEvent('refreshWeihuDetail', list.refresh);
  // The param keeps the price from when the page was opened. The state takes over what the box
  // reports through `onChanged`, so the box gets the newer price when it is opened again.
  const [price, setPrice] = useState<number | string | undefined>(
    isForSale ? personDic.totalPrice : personDic.rentPrice,
  );

  return (
    <Page
      title="调价记录"
      rightTitle={changePriceDisable ? undefined : '调整价格'}
      rightClick={() => setEntering(true)}
    >
      <PagedList
        list={list}
        skeleton="companyList"
        onEndReachedThreshold={0.2}
        renderItem={(change) => <PriceChangeRow change={change} unit={isForSale ? '万元' : '元'} />}
      />
      <HousePriceBox
        isOpen={isEntering}
        houseId={Id}
        isForSale={isForSale}
        price={price}
        onChanged={setPrice}
        onClose={() => setEntering(false)}
      />
    </Page>
  );
}
