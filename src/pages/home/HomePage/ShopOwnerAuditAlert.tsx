/*
 * Covers the page with a dark veil and a notice that sends the user to the list of companies to be
 * reviewed. The parent owns the open state; this component adds the condition that the page itself
 * is shown. Tapping the veil does nothing, as it has no press handler.
 */
import FileCheck from 'lucide-react-native/icons/file-check-2';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { OverlayPortal } from '@/component/PQComponent/overlay/OverlayPortal';
import { Picture } from '@/component/PQComponent/Picture';
import { useIsShown } from '@/core/hooks/useIsShown';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { useBackKey } from '@/device/useBackKey';

interface Props {
  isOpen: boolean;
  /**
   * Has to make `isOpen` false, as nothing here hides the alert by itself.
   */
  close: () => void;
}

/** Company papers wait for the owner's review; only the button leads out of it. */
export function ShopOwnerAuditAlert({ isOpen, close }: Props) {
  // The hook stands first on purpose: after `isOpen &&` it would be skipped while closed, and
  // React needs the same hooks in each render.
  const isShown = useIsShown() && isOpen;
  // Answers true while the alert is up, which in React Native's back handling means that the press
  // is used up; otherwise the key keeps its usual effect.
  useBackKey(() => isShown);

  const review = () => {
    // Closed before leaving, or the alert would still be open when the user comes back to this
    // page.
    close();
    NavigationService.goPage({}, 'AuditCompanyList');
  };

  // Must stay below the hooks, which have to run even when nothing is drawn.
  if (!isShown) return null;
  return (
    <OverlayPortal>
      <View style={styles.veil}>
        <View style={styles.box} role="alertdialog" aria-modal>
          <View style={styles.picture}>
            <Picture source={FileCheck} style={styles.icon} color={TEXT_COLOR.THEME} />
          </View>
          <Text style={styles.title}>重要通知</Text>
          <Text style={styles.text}>公司信息上传了，请确认通过审核！</Text>
          <Button type="primary" text="去审核" onPress={review} style={styles.button} />
        </View>
      </View>
    </OverlayPortal>
  );
}

/**
 * The button is 486 wide in a box of 582, which leaves 48 on either side.
 */
const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFillObject,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
  box: {
    width: scaleSize(582),
    alignItems: 'center',
    borderRadius: scaleSize(24),
    backgroundColor: '#FFFFFF',
    overflow: 'hidden',
  },
  picture: {
    width: scaleSize(582),
    height: scaleSize(260),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#EAF2FD',
  },
  icon: { width: scaleSize(120), height: scaleSize(120) },
  title: {
    marginTop: scaleSize(32),
    fontSize: TEXT_FONTSIZE.TEXT_18_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  text: { marginTop: scaleSize(16), fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.SUBTITLE },
  button: { width: scaleSize(486), marginVertical: scaleSize(40) },
});
