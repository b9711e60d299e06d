/*
 * Edits the register code and the link of a house, both prefilled from the house's record. Whether
 * a code was there on opening decides what the footer offers: clear and resubmit, or cancel and
 * confirm. Submitting and clearing both pass through store, which hands the request to useSend
 * together with the success text and the event that refreshes the house's detail. While isSending
 * is true, both buttons are disabled.
 */
import CircleX from 'lucide-react-native/icons/circle-x';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { Toast } from '@/component/PQComponent/Toast';
import { InputRow } from '@/component/shared/forms/entryRows';
import { FormCard } from '@/component/shared/forms/FormCard';
import { useSend } from '@/component/shared/forms/useSend';
import { Page } from '@/component/shared/page/Page';
import { events } from '@/core/events';
import { useScreen } from '@/core/hooks/useScreen';
import type { ScreenProps } from '@/core/routes';
import type { HouseDetailRecord } from '@/services/houseRecords';
import { houseApi } from '@/services/houseService';

interface Params {
  houseId: string;
  /** The house is for sale. */
  houseType: boolean;
  /**
   * Read for the starting values only; a later change to it does not reach the fields.
   */
  mainData: HouseDetailRecord;
}

const READING = 2000;

/** The code that the city's register gave a house, and where it is listed there. */
export default function HouseSourceCode({ params: { houseId, houseType, mainData } }: ScreenProps<Params>) {
  const { closeScreen } = useScreen();
  const [isSending, send] = useSend();
  // Held without a setter, so it keeps telling how the screen was opened: 1 with a code, 0 when it
  // was absent or empty. Typing or clearing does not change the buttons, and submit sends the same
  // value along.
  const [operationStatus] = useState<0 | 1>(mainData.sufangCode ? 1 : 0);
  const [sufangCode, setCode] = useState(mainData.sufangCode ?? '');
  const [addressLink, setLink] = useState(mainData.addressLink ?? '');

  // The request comes as a function, so nothing is sent before send calls it. The event is passed
  // as tell rather than emitted here, which leaves its moment to useSend.
  const store = (ask: () => Promise<unknown>, doneText: string) =>
    send(ask, { doneText, tell: () => events.emit('refreshHouseDetail'), readingTime: READING });
  // Both fields are required, and the code is checked first: with both empty, only the message
  // about the code appears and no request goes out.
  const submit = () => {
    if (!sufangCode) return Toast.show('请输入苏房码');
    if (!addressLink) return Toast.show('请输入房源链接');
    const code = { addressLink, houseId, operationStatus, sufangCode };
    return store(() => houseApi.addHouseCode(code, houseType), '新增成功');
  };
  // Empties the fields at once, without waiting for the answer. It needs only the house, so the
  // checks in submit do not apply.
  const clear = () => {
    setCode('');
    setLink('');
    return store(() => houseApi.cleanHouseCode(houseId, houseType), '清空成功');
  };

  return (
    <Page
      title="编辑房源码"
      footer={
        <>
          <Button
            type="primary"
            line
            text={operationStatus ? '一键清空' : '取消'}
            disabled={isSending}
            style={styles.button}
            onPress={operationStatus ? clear : closeScreen}
          />
          <Button
            type="primary"
            text={operationStatus ? '重新提交' : '确定'}
            disabled={isSending}
            style={styles.button}
            onPress={submit}
          />
        </>
      }
    >
      <FormCard>
        <ClearableRow title="苏房码" value={sufangCode} onChangeText={setCode} />
        <ClearableRow title="房源链接" value={addressLink} onChangeText={setLink} border={false} />
      </FormCard>
    </Page>
  );
}

interface RowProps {
  title: string;
  value: string;
  onChangeText: (text: string) => void;
  border?: boolean;
}

/**
 * The cross and its handler hang on the same condition, so an empty row has neither. It clears
 * through onChangeText, the same path as typing, and the parent stays the sole holder of the
 * value.
 */
const ClearableRow = ({ value, onChangeText, ...row }: RowProps) => (
  <InputRow
    {...row}
    required
    value={value}
    onChangeText={onChangeText}
    icon={value ? CircleX : undefined}
    iconSize={32}
    onIconPress={value ? () => onChangeText('') : undefined}
  />
);

const styles = StyleSheet.create({ button: { flex: 1 } });
