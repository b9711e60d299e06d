/*
 * Gathers who a customer is, for a new one or a stored one, and passes him on to the demand screen
 * without saving anything here. `openBaseForm` fills the form once from the route's params, and
 * every row writes back through `change`. Going on checks the form, then the phone number, and
 * sends `customerBase(form)` along with the demands. Those demands live in this page's state, and
 * the next screen writes them back through `keepDemands`, so they outlast a step back. Further
 * answers come from another screen by callback.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckBox } from '@/component/PQComponent/CheckBox';
import { Text } from '@/component/PQComponent/Text';
import { Toast } from '@/component/PQComponent/Toast';
import { demandForms } from '@/component/shared/demands/demandForms';
import { FormAnswerRow } from '@/component/shared/forms/FormAnswerRow';
import { FormCard } from '@/component/shared/forms/FormCard';
import { FormInputRow } from '@/component/shared/forms/FormInputRow';
import { FormSelectRow } from '@/component/shared/forms/FormSelectRow';
import { FormStarRow } from '@/component/shared/forms/FormStarRow';
import { TextPickerRow } from '@/component/shared/forms/TextPickerRow';
import { useFormLeaving } from '@/component/shared/forms/useFormLeaving';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Loading } from '@/component/shared/overlays/Loading';
import { Page } from '@/component/shared/page/Page';
import { isByLinkage } from '@/core/customerOrigins';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { MULSELECTLIST } from '@/core/pickerDictionaries';
import type { ScreenProps } from '@/core/routes';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { customerApi } from '@/services/customerService';
import { BackupNumbers } from './BackupNumbers';
import { type BaseForm, customerBase, missingIn, type Origin, openBaseForm } from './baseForm';

interface Params extends Origin {
  /** The customer who is changed, with `mainData`; a new one has neither. */
  id?: string;
}

/**
 * Taken from the customer levels but used for the demand types too, so the entries of both lists
 * must keep the same shape.
 */
type Option = (typeof MULSELECTLIST)['customerLevel'][number];

/**
 * The dictionary entries carry their label in `value` and their code in `key`, hence the crossed
 * names. Both chip groups share these settings.
 */
const chips = { fieldNames: { text: 'value', valueName: 'key' }, hasControlled: true } as const;

/** The first step to a customer: who he is. The demands follow, and save him. */
export default function EditCustomBaseInfor({ params }: ScreenProps<Params>) {
  const { id, mainData, visitorData, callCenter } = params;
  // Kept apart from `form` as the state at opening. The rows for phone and WeChat decide by it
  // whether they can be edited; judged by `form`, the phone row would lock after the first typed
  // digit.
  const [opened] = useState(() => openBaseForm(params));
  const [form, setForm] = useState(opened);
  const [demands, keepDemands] = useState(() => demandForms(mainData));
  // Takes the demands along with the form, since the next screen can change them through
  // `keepDemands`.
  const { leave, question } = useFormLeaving({ form, demands });
  const change = (changed: Partial<BaseForm>) => setForm((held) => ({ ...held, ...changed }));

  const goNext = async () => {
    const missing = missingIn(form);
    if (missing) return void Toast.show(missing);
    // Only the unchanged number of a stored customer skips the check. A number that a visitor or a
    // clue brought is checked, and so is the first number given to a stored customer who had none.
    // If the check rejects, the next screen does not open.
    const isStoredNumber = mainData && form.tel === opened.tel;
    if (!isStoredNumber) await Loading.during(customerApi.checkCustomTel(form.tel));
    // `customerBase` turns the picked names back into codes and joins the numbers, each once: a
    // backup equal to the main number is dropped.
    const next = { id, dic: customerBase(form), mainData, visitorData, callCenter, demands, keepDemands };
    NavigationService.goPage(next, 'EditCustomXuqiuInfor');
  };
  const askMore = () =>
    NavigationService.goPage(
      {
        mainData: form.moreInformation,
        // Lays the answers over what was held. Stored fields that the other screen does not ask
        // for must survive here, because `customerBase` spreads them into what is sent.
        moreinforcallback: (answers) => change({ moreInformation: { ...form.moreInformation, ...answers } }),
      },
      'EditCustomMoreInfor',
    );

  // The star row counts from 0 and the form from 1: two stars are held as 2 and shown as 1, while
  // 0 becomes -1, no star. A phone number known at opening is locked even for a visitor or a clue,
  // but a WeChat number only for a stored customer.
  return (
    <Page title="客源详情" backClick={leave} rightTitle="下一步" rightClick={() => goNext().catch(() => {})} scroll>
      <FormCard>
        <FormInputRow
          Title="姓名"
          Require
          placeholder="请输入姓名"
          maxLength={10}
          editable={!isByLinkage(mainData?.refId)}
          defaultValue={form.name}
          onChange={(name) => change({ name })}
        />
        <TextPickerRow Title="性别" Require Type="sex" text={form.sex} onPick={(sex) => change({ sex })} />
      </FormCard>
      <FormCard>
        <FormInputRow
          Title="手机号码"
          Require
          placeholder="请输入手机号"
          maxLength={11}
          keyboardType="phone-pad"
          editable={!opened.tel}
          showWarningIcon
          warningText="联系方式不可更改，且会作为核查真实带看的重要依据，请认真填写"
          defaultValue={form.tel}
          onChange={(tel) => change({ tel })}
        />
        <FormInputRow
          Title="微信号"
          placeholder="请输入微信号"
          maxLength={11}
          editable={!mainData || !opened.weChatNo}
          showWarningIcon
          warningText="微信号不可更改，请认真填写"
          defaultValue={form.weChatNo}
          onChange={(weChatNo) => change({ weChatNo })}
        />
      </FormCard>
      <FormCard>
        <BackupNumbers numbers={form.backups} onChange={(backups) => change({ backups })} />
      </FormCard>
      <FormCard>
        <FormStarRow
          Title="客户意愿"
          Require
          value={form.customerWishes - 1}
          onChange={(star) => change({ customerWishes: star + 1 })}
        />
        <ChipsTitle title="客户等级" />
        <CheckBox<Option, number>
          {...chips}
          listData={MULSELECTLIST.customerLevel}
          value={form.customGrade ?? null}
          handleChange={(customGrade) => change({ customGrade })}
          style={styles.chips}
        />
      </FormCard>
      <FormCard>
        <TextPickerRow
          Title="客户来源"
          Type="customerSource"
          text={form.customerSource}
          onPick={(customerSource) => change({ customerSource })}
        />
        <FormAnswerRow
          title="决策人"
          chosen={form.decisionMaker}
          onChoose={(decisionMaker) => change({ decisionMaker })}
        />
        <TextPickerRow
          Title="房源属性"
          Type="property"
          text={form.houseProperty}
          onPick={(houseProperty) => change({ houseProperty })}
        />
        <ChipsTitle title="需求类型" />
        <CheckBox<Option, number>
          {...chips}
          multiple
          column={3}
          listData={MULSELECTLIST.requirementTypeTxt}
          value={form.requirementType}
          handleChange={(requirementType) => change({ requirementType })}
          style={styles.chips}
        />
        <FormSelectRow Title="填写更多信息" placeholder=" " showRightIcon Click={askMore} />
      </FormCard>
      <ConfirmModal {...question} />
    </Page>
  );
}

/**
 * Carries the required mark without a condition, as `missingIn` refuses a form that lacks a level
 * or a demand type.
 */
const ChipsTitle = ({ title }: { title: string }) => (
  <View style={styles.chipsTitle}>
    <Text style={styles.title}>
      {title}
      <Text style={styles.mark}>*</Text>
    </Text>
  </View>
);

const styles = StyleSheet.create({
  chipsTitle: { paddingTop: scaleSize(24) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: '600', color: TEXT_COLOR.TEXT_VVI_COLOR },
  mark: { fontWeight: '400', color: TEXT_COLOR.TEXT_E64340_COLOR },
  chips: { paddingBottom: scaleSize(24) },
});
