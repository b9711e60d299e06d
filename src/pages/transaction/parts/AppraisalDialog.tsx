/*
 * Edits a house's appraisal in a confirm dialog that its parent opens through a ref. Opening fills
 * the field from the stored value, typing is filtered by isAppraisalText, and confirming saves to
 * the server. Success closes the dialog and asks the transaction detail to refresh.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { Dialog, type DialogHandle } from '@/component/PQComponent/Dialog';
import { Field } from '@/component/PQComponent/Field';
import { events } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { scaleSize } from '@/core/metrics';
import type { WarrantInfo } from '@/services/warrantRecords';
import { warrantApi } from '@/services/warrantService';
import { isAppraisalText } from './amounts';

interface Props {
  order: Pick<WarrantInfo, 'warrantId' | 'houseAppraisal'>;
  ref: Ref<DialogHandle>;
}

/** Asks what a house is worth; it stays open until that is saved. */
export function AppraisalDialog({ order: { warrantId, houseAppraisal: stored }, ref }: Props) {
  const [houseAppraisal, setHouseAppraisal] = useState('');
  const [, run] = useBusy();
  const dialog = useRef<DialogHandle>(null);
  const close = () => dialog.current?.close();

  // Wraps the inner dialog's handle so that opening also resets the text. There is no dependency
  // list, so the handle is renewed on each render and open reads the current order.
  useImperativeHandle(ref, () => ({
    open() {
      // A stored 0, null or non-numeric value gives an empty field with its placeholder; 1200000
      // gives "1200000".
      setHouseAppraisal(Number(stored) ? String(stored) : '');
      dialog.current?.open();
    },
    close,
  }));

  const save = async () => {
    try {
      await warrantApi.updateHouseAppraisal({ warrantId, houseAppraisal: Number(houseAppraisal) });
    } catch {
      // Returning before close keeps the dialog and the typed text for another try, which also
      // needs confirmAfterClose to be false.
      return;
    }
    Toast.success('操作成功');
    close();
    events.emit('refreshTransactionDetail');
  };

  return (
    <Dialog
      ref={dialog}
      type="confirm"
      confirmAfterClose={false}
      onConfirm={() => void run(save)}
      contentComponent={
        <View style={styles.field}>
          <Field
            title="房屋估价:"
            rightText="元"
            placeholder="请输入"
            maxLength={12}
            keyboardType="numeric"
            value={houseAppraisal}
            onChangeText={(text: string) => isAppraisalText(text) && setHouseAppraisal(text)}
          />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({ field: { paddingHorizontal: scaleSize(32), paddingVertical: scaleSize(40) } });
