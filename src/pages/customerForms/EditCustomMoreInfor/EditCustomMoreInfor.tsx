/*
 * Asks for further facts about a customer and for a second contact, and returns the answers to the
 * screen that opened it. Nothing is sent to a server from here: `openForm` turns the held answers
 * into texts, the rows change them, and `save` hands the result to `moreinforcallback` before
 * closing. The purchase aptitude alone is translated, from a code to its name on opening and back
 * to a code on saving.
 */
import { useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { FormCard } from '@/component/shared/forms/FormCard';
import { FormInputRow } from '@/component/shared/forms/FormInputRow';
import { TextPickerRow } from '@/component/shared/forms/TextPickerRow';
import { useFormLeaving } from '@/component/shared/forms/useFormLeaving';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { useScreen } from '@/core/hooks/useScreen';
import { SELECTLIST } from '@/core/pickerDictionaries';
import type { ScreenProps } from '@/core/routes';
import { namedBy } from '@/core/utils/labels';
import { Validators } from '@/core/Validators';
import type { MoreInformation } from '@/services/customerRecords';

interface Params {
  /** The answers so far. */
  mainData: MoreInformation;
  /**
   * Gets all nine answers at once, cleared ones as empty texts. Without it the screen still closes
   * on save, and the answers are dropped.
   */
  moreinforcallback?: (answers: MoreInformation) => void;
}

const { buyAptitude: aptitudes } = SELECTLIST;
/** The codes count from the first answer, behind the one that says nothing. */
const aptitudeOf = namedBy(aptitudes.slice(1), '');

/**
 * Picks out just the fields asked here, though `mainData` may hold a whole stored customer. The
 * caller therefore has to merge the answers into its own copy and not replace it. Null and
 * undefined become empty texts, which the rows can show.
 */
const openForm = (held: MoreInformation) => ({
  customerAge: held.customerAge ?? '',
  marriageInfo: held.marriageInfo ?? '',
  buyAptitude: aptitudeOf(held.buyAptitude),
  customerHouseInfo: held.customerHouseInfo ?? '',
  loanRecord: held.loanRecord ?? '',
  remark2: held.remark2 ?? '',
  customerSex: held.customerSex ?? '',
  customerTel: held.customerTel ?? '',
  remark: held.remark ?? '',
});

/** What may be known about a customer besides, and somebody to reach him through. */
export default function EditCustomMoreInfor({ params }: ScreenProps<Params>) {
  const { mainData, moreinforcallback } = params;
  // Built once from the params; later changes live only in this state until `save`.
  const [form, setForm] = useState(() => openForm(mainData));
  const { leave, question } = useFormLeaving(form);
  const { closeScreen } = useScreen();
  const change = (changed: Partial<typeof form>) => setForm((held) => ({ ...held, ...changed }));

  const save = () => {
    // The contact's number is optional, so an empty one passes and only a filled one is tested.
    if (form.customerTel && !Validators.checkout_mobliePhone(form.customerTel)) {
      return void Toast.show('请输入正确电话号码');
    }
    // Undoes the shift of `aptitudeOf`: the answer at index 1 has code 0, the one at index 2 has
    // code 1. The entry at index 0 gives -1 and a text not in the list gives -2, and both go out
    // as null.
    const code = aptitudes.indexOf(form.buyAptitude) - 1;
    moreinforcallback?.({ ...form, buyAptitude: code < 0 ? null : code });
    // Comes last, so the caller has the answers before this screen goes away.
    closeScreen();
  };

  return (
    <Page title="更多信息" backClick={leave} rightTitle="保存" rightClick={save} scroll>
      <FormCard>
        <TextPickerRow
          Title="客户年龄"
          Type="customerAge"
          text={form.customerAge}
          onPick={(customerAge) => change({ customerAge })}
        />
        <TextPickerRow
          Title="婚姻状况"
          Type="marriageInfo"
          text={form.marriageInfo}
          onPick={(marriageInfo) => change({ marriageInfo })}
        />
        <TextPickerRow
          Title="购房资格"
          Type="buyAptitude"
          text={form.buyAptitude}
          onPick={(buyAptitude) => change({ buyAptitude })}
        />
        <TextPickerRow
          Title="名下房产"
          Type="customerHouseInfo"
          text={form.customerHouseInfo}
          onPick={(customerHouseInfo) => change({ customerHouseInfo })}
        />
        <TextPickerRow
          Title="贷款记录"
          Type="loanRecord"
          text={form.loanRecord}
          onPick={(loanRecord) => change({ loanRecord })}
        />
      </FormCard>
      <FormCard>
        <FormInputRow
          Title="备用联系人"
          placeholder="请输入姓名"
          maxLength={10}
          defaultValue={form.remark2}
          onChange={(remark2) => change({ remark2 })}
        />
        <TextPickerRow
          Title="性别"
          Type="sex"
          text={form.customerSex}
          onPick={(customerSex) => change({ customerSex })}
        />
        <FormInputRow
          Title="电话号码"
          placeholder="请输入手机号"
          maxLength={11}
          keyboardType="phone-pad"
          defaultValue={form.customerTel}
          onChange={(customerTel) => change({ customerTel })}
        />
      </FormCard>
      <FormCard>
        <FormInputRow
          Title="备注"
          Type="TextArea"
          placeholder="请输入备注"
          maxLength={20}
          defaultValue={form.remark}
          onChange={(remark) => change({ remark })}
        />
      </FormCard>
      <ConfirmModal {...question} />
    </Page>
  );
}
