/*
 * Shows the name, phone and shop of a house's maintainer and offers to chat with him or call him.
 * The sheet holds no state; both actions close it through onClose before they go on, the chat by
 * handing the details back to the parent, the call through a page dialog.
 */
import { StyleSheet, View } from 'react-native';
import { Button, Cell } from '@/component/PQComponent';
import { callNumber } from '@/component/shared/contact/callNumber';
import { TitledSheet } from '@/component/shared/overlays/TitledSheet';
import { usePageDialog } from '@/component/shared/overlays/usePageDialog';
import { scaleSize } from '@/core/metrics';
import type { MaintainerContact } from '@/services/houseRecords';

interface Props {
  isOpen: boolean;
  maintenanceDetails?: MaintainerContact;
  onChat: (maintainer: MaintainerContact) => void;
  onClose: () => void;
}

/** Whom to ask in the owner's place. */
export function MaintainerModal({ isOpen, maintenanceDetails = { showDialog: false }, onChat, onClose }: Props) {
  // A function that opens a dialog on the page. The field showDialog in the details is another
  // thing and is not read here.
  const showDialog = usePageDialog();
  const { name, phone, storeName, publicId } = maintenanceDetails;

  const chat = () => {
    onClose();
    onChat(maintenanceDetails);
  };
  const call = () => {
    onClose();
    // The dialog belongs to the page and not to this sheet, so it can stand after the sheet has
    // closed.
    showDialog(() => callNumber(phone, { text: '是否拨打: ', needsDialler: true }));
  };

  // A dash stands for an empty text as well as a missing one. Calling needs a phone; chatting
  // needs both phone and publicId.
  return (
    <TitledSheet isOpen={isOpen} title="请联系该房源维护人" onClose={onClose} style={styles.sheet}>
      <Cell title="姓名:" content={name || '-'} />
      <Cell title="电话:" content={phone || '-'} />
      <Cell title="门店:" content={storeName || '-'} />
      <View style={styles.buttons}>
        <Button text="在线联系" type="success" disabled={!phone || !publicId} onPress={chat} style={styles.button} />
        <Button text="电话咨询" type="primary" disabled={!phone} onPress={call} style={styles.button} />
      </View>
    </TitledSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: scaleSize(32) },
  buttons: { flexDirection: 'row', gap: scaleSize(20), marginTop: scaleSize(24) },
  button: { flex: 1 },
});
