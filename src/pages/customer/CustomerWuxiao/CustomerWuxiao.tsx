/*
 * Collects a reason and a remark, asks for confirmation, and then marks the customer as invalid.
 * The save button leads to ask, which opens the dialog only once a reason is chosen; the dialog's
 * button leads to giveUp, which sends the application. After that the customer list is told to
 * refresh, and leaveInvalidCustomer picks the page to return to from the opener's params. Leaving
 * by the back button goes through useFormLeaving instead, which has a dialog of its own.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/component/PQComponent/Text';
import { TextArea } from '@/component/PQComponent/TextArea';
import { Toast } from '@/component/PQComponent/Toast';
import { FormCard } from '@/component/shared/forms/FormCard';
import { TextPickerRow } from '@/component/shared/forms/TextPickerRow';
import { useFormLeaving } from '@/component/shared/forms/useFormLeaving';
import { useSend } from '@/component/shared/forms/useSend';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { events } from '@/core/events';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize, setSpText } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { customerApi } from '@/services/customerService';
import { leaveInvalidCustomer, type Opener } from './leaveInvalidCustomer';

/**
 * The keys must equal the texts that the picker hands to onPick, since the chosen text is looked
 * up here. Codes start at 1 because ask and giveUp treat a falsy code as no choice.
 */
const reasons: Record<string, number | undefined> = {
  外公司成交: 1,
  暂不考虑: 2,
  疑似同业经纪人: 3,
  本品牌成交: 4,
  其他原因: 5,
};

/** Gives up a customer, who goes to the pool of the store. */
export default function CustomerWuxiao({ params }: ScreenProps<Opener & { id: string }>) {
  const [form, setForm] = useState({ reason: '', remark: '' });
  const [isAsking, setIsAsking] = useState(false);
  const { closeScreen } = useScreen();
  const { leave, question } = useFormLeaving(form);
  const [, send] = useSend();
  // Undefined until a reason is picked, as the initial empty text has no entry.
  const type = reasons[form.reason];

  const ask = () => (type ? setIsAsking(true) : void Toast.show('请选择申请原因'));

  const giveUp = () => {
    // Repeats the check made in ask, and narrows type to a number for the request below.
    if (!type) return;
    // The request's `reason` carries the free remark, and the picked reason travels as `type`.
    // Picking 暂不考虑 sends type 2, with whatever was typed, even nothing, as reason.
    const application = { reason: form.remark, customerSourceId: params.id, type };
    return send(() => customerApi.modifyCustomerStatusToInvalid(application, true), {
      doneText: '操作成功',
      tell: () => events.emit('refreshCustomerList'),
      // The params are passed on whole, because referer, appId and isQy together decide where to
      // go.
      leave: () => leaveInvalidCustomer(params, closeScreen),
    });
  };

  return (
    <Page title="无效客源申请" rightTitle="保存" rightClick={ask} backClick={leave} scroll>
      <FormCard>
        <TextPickerRow
          Title="申请原因"
          Require
          Type="invalid"
          text={form.reason}
          onPick={(reason) => setForm({ ...form, reason })}
        />
      </FormCard>
      <FormCard title="备注">
        <TextArea
          value={form.remark}
          onChangeText={(remark) => setForm({ ...form, remark })}
          placeholder="请输入备注内容"
          maxLength={100}
          border={false}
          accessibilityLabel="备注"
        />
      </FormCard>
      <Text style={styles.note}>* 无效之后该客源进入共享池</Text>
      <ConfirmModal
        modalVisible={isAsking}
        type="confirm"
        content="确认将客源标记为无效客源吗？"
        onClose={() => setIsAsking(false)}
        rightBtnClick={giveUp}
      />
      <ConfirmModal {...question} />
    </Page>
  );
}

const styles = StyleSheet.create({
  note: {
    marginTop: scaleSize(20),
    marginHorizontal: scaleSize(52),
    fontSize: setSpText(24),
    color: TEXT_COLOR.TEXT_RED_VIII_COLOR,
  },
});
