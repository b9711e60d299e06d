/*
 * Edits the base data of an existing house over a copy of its record. The stored record seeds the
 * form and is needed again on saving, for the layout picture and to see whether the price moved.
 * Saving checks the form, builds the detail and hands the request to send, with the follow-up
 * refreshes in tell. The status decides which fields are locked.
 */
import { useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { FormCard } from '@/component/shared/forms/FormCard';
import { useFormLeaving } from '@/component/shared/forms/useFormLeaving';
import { useSend } from '@/component/shared/forms/useSend';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { events } from '@/core/events';
import type { HouseStatusCode } from '@/services/houseRecords';
import { houseApi } from '@/services/houseService';
import type { HouseBaseDetail } from '@/services/houseUpkeepService';
import { HomeCard, PeopleCards, PriceRows } from '../parts/BaseCards';
import type { BaseForm } from '../parts/homeForm';
import { detailOf, faultOf, formOf } from './baseInfo';

interface Props {
  houseId: string;
  isForSale: boolean;
  status?: HouseStatusCode;
  stored: HouseBaseDetail;
}

/**
 * Status 0 leaves price and area open, 3 locks both, and any other locks the price alone. A status
 * left undefined counts as 0.
 */
const [ON_MARKET, IN_SIGNING]: HouseStatusCode[] = [0, 3];

export function BaseInfoForm({ houseId, isForSale, status = ON_MARKET, stored }: Props) {
  const [, send] = useSend();
  const [form, setForm] = useState(() => formOf(stored));
  const { leave, question } = useFormLeaving(form);
  const change = (changed: Partial<BaseForm>) => setForm((held) => ({ ...held, ...changed }));

  const save = () => {
    const fault = faultOf(form, isForSale);
    if (fault) return Toast.show(fault);
    // The id travels under a different name for each kind: hid for a sale, rid for a rent.
    const detail = { ...detailOf(form, stored, isForSale), ...(isForSale ? { hid: houseId } : { rid: houseId }) };
    return send(() => houseApi.saveHouseBaseDetail(detail, isForSale, true), {
      doneText: '修改成功',
      tell() {
        // Compared as numbers because the form holds text: '100.0' and 100 are equal and log
        // nothing. A stored price of undefined gives NaN, which differs from any number, so the
        // log call is made.
        if (Number(form.salePrice) !== Number(stored.salePrice)) houseApi.updateHousePriceMarkLog(houseId, isForSale);
        events.emit('refreshWeihuDetail');
        events.emit('refreshHouseListListen');
      },
    });
  };

  return (
    <Page title="基础信息" backClick={leave} scroll mainButton={{ text: '保存', onPress: save }}>
      <PeopleCards form={form} onChange={change} isForSale={isForSale} />
      <HomeCard
        form={form}
        onChange={change}
        estateId={stored.locationEstateId ?? ''}
        isAreaFixed={status === IN_SIGNING}
      />
      <FormCard title={isForSale ? '出售信息' : '出租信息'}>
        <PriceRows form={form} onChange={change} isForSale={isForSale} isPriceFixed={status !== ON_MARKET} />
      </FormCard>
      <ConfirmModal {...question} />
    </Page>
  );
}
