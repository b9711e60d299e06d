import IdCard from 'lucide-react-native/icons/id-card';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent';
import { overlaySlot } from '@/component/PQComponent/overlay/overlays';
import { useBackKeyAbove } from '@/component/PQComponent/overlay/useBackKeyAbove';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { SoftIcon } from '../details/SoftIcon';

const slot = overlaySlot({ layer: 'notice' });

/** Asks the user to prove who he is; nothing but its button takes it away. */
export const RealNameNotice = {
  show: () => void slot.show(<Notice />),
  clear: slot.clear,
};

function verify() {
  RealNameNotice.clear();
  NavigationService.goPage({}, 'PersonVerifiedWebView');
}

function Notice() {
  useBackKeyAbove(() => true);
  return (
    <View style={styles.veil}>
      <View style={styles.card} role="alertdialog" aria-modal aria-label="重要通知">
        <SoftIcon icon={IdCard} tone="blue" size={160} />
        <Text style={styles.title}>重要通知</Text>
        <Text style={styles.text}>请先完成个人实名认证</Text>
        <Button type="primary" text="立即认证" onPress={verify} style={styles.button} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  veil: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.5)' },
  card: {
    width: scaleSize(590),
    alignItems: 'center',
    padding: scaleSize(50),
    borderRadius: scaleSize(20),
    backgroundColor: '#FFFFFF',
  },
  title: {
    marginTop: scaleSize(36),
    fontSize: TEXT_FONTSIZE.TEXT_18_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  text: {
    marginTop: scaleSize(16),
    marginBottom: scaleSize(48),
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    color: TEXT_COLOR.SUBTITLE,
  },
  button: { width: scaleSize(490), height: scaleSize(88) },
});
