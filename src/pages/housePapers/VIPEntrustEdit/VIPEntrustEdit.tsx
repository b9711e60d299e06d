/*
 * Enters a new VIP agreement or shows a stored one, depending on add. The values and photos live
 * in the shared document form; the rows here read from it and write back through change. On submit
 * the entries are checked first, and the call that stores them is handed to the form together with
 * the fault, if there is one.
 */
import { ChoiceRow, InputRow, NoteRow, NUMBERS, NumberRow } from '@/component/shared/forms/entryRows';
import { FormCard } from '@/component/shared/forms/FormCard';
import { useLoad } from '@/core/hooks/useLoad';
import type { ScreenProps } from '@/core/routes';
import type { VIPEntrust } from '@/services/entrustRecords';
import { entrustApi } from '@/services/entrustService';
import { houseApi } from '@/services/houseService';
import { DocumentPage } from '../parts/DocumentPage';
import { type DocumentParams, useDocument } from '../parts/useDocument';
import { periodText, usePeriod } from '../parts/usePeriod';
import { faultOf } from './faultOf';
import { emptyPledge, PledgeRows } from './PledgeRows';

/**
 * The type is fixed, as its row offers no choice. Being 0 it is falsy, so the check for it
 * compares with undefined.
 */
const VIP_SERVICE = 0;

/**
 * Starts with one empty pledge, so that a payer row is there to fill in at once.
 */
const empty = (): VIPEntrust => ({
  no: '',
  startTime: '',
  endTime: '',
  type: VIP_SERVICE,
  exchangeMoney: '',
  deposit: '',
  pledgeList: [emptyPledge()],
  remark: '',
});

/** The keys of the entries that are typed as they are. */
type TextKey = Exclude<keyof VIPEntrust, 'type' | 'pledgeList' | 'uploadImageIds' | 'remark'>;

/** The VIP agreement with the owner of a house for sale. */
export default function VIPEntrustEdit({ params }: ScreenProps<Pick<DocumentParams, 'id' | 'add'>>) {
  const { id: houseId = '', add = false } = params;
  // The last year for a start moves with the clock: opened in 2026, it is 2029.
  const pickPeriod = usePeriod({ lastStart: new Date().getFullYear() + 3 });
  // The default holds while there is no answer, so the agreement number is required until the
  // service says otherwise.
  const { data: isVipNoRequired = true } = useLoad(() => houseApi.getHouseUnionStatus('vip_code_must'), []);
  const form = useDocument<VIPEntrust>({
    add,
    empty: empty(),
    photoTitle: '上传照片协议',
    async read() {
      // A missing record reads as an empty one, and an empty remark is replaced by a text saying
      // that there is no data.
      const { remark, ...stored } = (await entrustApi.getVIPEntrust(houseId, true)) ?? {};
      // Not awaited and its result isn't used, so the record doesn't wait for it.
      entrustApi.getVIPEntrustMarkLog(houseId);
      return { ...stored, remark: remark || '暂无数据' };
    },
  });
  const { values, photos, change } = form;

  // The props that tie a text row to one entry, spread into the rows below. Stored numbers become
  // text and missing values ''; typing replaces that single entry.
  const typed = (key: TextKey) => ({
    editable: add,
    value: String(values[key] ?? ''),
    onChangeText: (text: string) => change({ [key]: text }),
  });
  const choosePeriod = async () => {
    const term = await pickPeriod();
    // Start and end are set together; a picker that returns nothing leaves the old term in place.
    if (term) change(term);
  };
  const submit = () => {
    // Taken out because the service gets this price under another spelling, exChangeMoney.
    const { exchangeMoney, ...agreement } = values;
    // Without photos this is '', which the check below counts as missing.
    const uploadImageIds = photos.ids.join(',');
    // Pledges lacking a payer or an amount aren't sent: of one full row and one empty row, just
    // the full one goes.
    const pledgeList = agreement.pledgeList?.filter(({ pledgeFee, pledgeType }) => pledgeFee && pledgeType);
    // The check sees the unfiltered pledges, so a malformed amount is reported even in a row
    // without a payer.
    return form.submit(faultOf({ ...values, uploadImageIds }, isVipNoRequired), () =>
      entrustApi.addVIPEntrust({ ...agreement, houseId, exChangeMoney: exchangeMoney, pledgeList, uploadImageIds }),
    );
  };

  // Whether something can be edited follows add throughout: handlers are undefined and text rows
  // not editable when a stored agreement is shown.
  return (
    <DocumentPage title="VIP服务委托协议" form={form} onSubmit={submit}>
      <FormCard title="委托信息">
        <InputRow title="协议编号" required={add && isVipNoRequired} {...typed('no')} />
        <ChoiceRow
          title="委托日期"
          required={add}
          isDate
          value={periodText(values)}
          onPress={add ? choosePeriod : undefined}
        />
        <ChoiceRow title="委托类型" value="VIP服务" />
        <NumberRow title="委托价格" required={add} rightText="万元" {...typed('exchangeMoney')} />
        <NumberRow title="保证金" required={add} pattern={NUMBERS.whole} rightText="元" {...typed('deposit')} />
        <NumberRow title="约定中介费率" rightText="%" {...typed('agencyFee')} />
        <NumberRow title="溢价约定费率" rightText="%" {...typed('premium')} />
      </FormCard>
      <PledgeRows
        pledges={values.pledgeList ?? []}
        onChange={add ? (pledgeList) => change({ pledgeList }) : undefined}
      />
      <FormCard title="收款账户">
        <InputRow title="收款人" {...typed('payeeName')} />
        <InputRow title="开户银行" {...typed('payeeBank')} />
        <InputRow title="银行账号" keyboardType="number-pad" {...typed('bankAccountNum')} />
      </FormCard>
      <FormCard title="产权人">
        <InputRow title="姓名" {...typed('ownerName')} />
        <InputRow title="联系电话" keyboardType="phone-pad" {...typed('ownerPhone')} />
        <InputRow title="身份证号" maxLength={18} autoCorrect={false} {...typed('ownerIdCard')} />
      </FormCard>
      <FormCard title="代理人">
        <InputRow title="姓名" {...typed('proxyName')} />
        <InputRow title="联系电话" keyboardType="phone-pad" {...typed('proxyPhone')} />
        <InputRow title="身份证号" maxLength={18} autoCorrect={false} {...typed('proxyIdCard')} />
      </FormCard>
      <FormCard>
        <NoteRow value={values.remark ?? ''} onChangeText={add ? (remark) => change({ remark }) : undefined} />
      </FormCard>
    </DocumentPage>
  );
}
