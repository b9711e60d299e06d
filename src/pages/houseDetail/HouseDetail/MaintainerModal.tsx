import X from 'lucide-react-native/icons/x';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, Cell, PQModalBox } from '@/component/PQComponent';
import { callNumber } from '@/component/shared/contact/callNumber';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { MaintainerContact } from '@/services/houseRecords';
import { usePageDialog } from './usePageDialog';

interface Props {
  isOpen: boolean;
  maintenanceDetails?: MaintainerContact;
  onChat: (maintainer: MaintainerContact) => void;
  onClose: () => void;
}

/** Whom to ask in the owner's place. */
export function MaintainerModal({ isOpen, maintenanceDetails, onChat, onClose }: Props) {
  const { bottom } = useSafeAreaInsets();
  const showDialog = usePageDialog();
  const { name, phone, storeName, publicId } = maintenanceDetails ?? {};
  return (
    <PQModalBox
      isOpen={isOpen}
      onClosed={onClose}
      position="bottom"
      entry="bottom"
      coverScreen
      animationDuration={200}
      style={[styles.sheet, { paddingBottom: bottom + scaleSize(32) }]}
      contentView={
        <>
          <View style={styles.top}>
            <Text style={styles.title}>请联系该房源维护人</Text>
            <Pressable onPress={onClose} hitSlop={12} accessibilityRole="button" accessibilityLabel="关闭">
              <X size={scaleSize(40)} color={TEXT_COLOR.T_999} strokeWidth={1.75} />
            </Pressable>
          </View>
          <Cell title="姓名:" content={name || '-'} />
          <Cell title="电话:" content={phone || '-'} />
          <Cell title="门店:" content={storeName || '-'} />
          <View style={styles.buttons}>
            <Button
              text="在线联系"
              type="success"
              disabled={!phone || !publicId}
              onPress={() => {
                onClose();
                if (maintenanceDetails) onChat(maintenanceDetails);
              }}
              style={styles.button}
            />
            <Button
              text="电话咨询"
              type="primary"
              disabled={!phone}
              onPress={() => {
                onClose();
                showDialog(() => callNumber(phone, { text: '是否拨打: ' }));
              }}
              style={styles.button}
            />
          </View>
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  sheet: {
    paddingHorizontal: scaleSize(32),
    borderTopLeftRadius: scaleSize(20),
    borderTopRightRadius: scaleSize(20),
    overflow: 'hidden',
  },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: scaleSize(100) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  buttons: { flexDirection: 'row', gap: scaleSize(20), marginTop: scaleSize(24) },
  button: { flex: 1, borderRadius: scaleSize(16) },
});
