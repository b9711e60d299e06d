/*
 * Shows a round button that a tap turns into a card of entries for chat, phone and, if the
 * service's settings hold a code, a QR sheet. `isExtend` decides which of the two is drawn and
 * also holds `Aside` in full view while the card is open. A single timer folds the card again,
 * started by the tap and once more when the phone dialog closes. The dialog and the sheet are
 * drawn beside the card, not within it, so they stay open when it folds.
 */
import Headset from 'lucide-react-native/icons/headset';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Phone from 'lucide-react-native/icons/phone';
import QrCode from 'lucide-react-native/icons/qr-code';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Picture, type PictureSource } from '@/component/PQComponent/Picture';
import { dialOrShow } from '@/component/shared/contact/dialOrShow';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { AppStorage } from '@/core/AppStorage';
import { setPointParams } from '@/core/analytics';
import { BURIED_API } from '@/core/BURIED_API';
import { config } from '@/core/config';
import { useBusy } from '@/core/hooks/useBusy';
import { useLoad } from '@/core/hooks/useLoad';
import { _deviceWidth, scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { baseApi } from '@/services/baseService';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import { Aside } from './Aside';
import { ServiceCodeSheet } from './ServiceCodeSheet';

const FOLD_AFTER = 2000;

/** A round button at the edge of every screen; it unfolds into the ways to reach the customer service. */
export default function CustomerServiceFloat() {
  const dispatch = useAppDispatch();
  // The store's flag, which `hideServiceButton` switches off and on from elsewhere.
  const isCustomerService = useAppSelector(({ app }) => app.isCustomerService);
  // With `cusSer` off there is no button at all.
  const { data: service } = useLoad(() => baseApi.getCustomerServiceConfig(), [], {
    isWaiting: !AppStorage.get('UserToken'),
  });
  const [isExtend, setExtend] = useState(false);
  const [showPhoneDialog, setPhoneDialog] = useState(false);
  const [qrCodeModal, setQrCodeModal] = useState(false);
  const [isOpening, run] = useBusy();
  const restoreBtn = useFoldBack(setExtend);
  // Stands after all hooks, as React needs the same hooks in each render. Until the settings
  // arrive `service` is undefined and the button shows all the same, without the QR entry.
  if (!isCustomerService || (service && !service.cusSer)) return null;

  // An empty number falls back to the configured one too, not just a missing one.
  const cellPhone = service?.cusPNumber || config.servicePhone;
  // The left edge lies at 86% of the width: on a screen 400 wide at 344, leaving 56 to the right
  // edge. `Aside` then moves it by 56 less `IN_SIGHT`, so that just that strip remains visible.
  const left = _deviceWidth() * 0.86;

  const clickServiceBtn = () => {
    setExtend(true);
    restoreBtn();
    setPointParams({ action: BURIED_API.HOME_RIGHT_KEFU });
  };

  // The user id and the chat code are fetched side by side; the chat code is imported here so that
  // the button does not bring it along. If a step fails, the card is not folded here and the error
  // is dropped where `run` is called, leaving the fold to the timer.
  const openChat = async () => {
    const [{ userId }, { imActions }] = await Promise.all([
      baseApi.getOnlineServiceUserId(true),
      import('@/im/imActions'),
    ]);
    await dispatch(imActions.createImSession({ userId, name: '在线客服', isService: 1 }));
    setExtend(false);
  };

  const callAction = () => {
    setPhoneDialog(false);
    dialOrShow(cellPhone);
  };

  return (
    <View style={styles.layer}>
      <Aside distance={_deviceWidth() - left - IN_SIGHT} isHeld={isExtend} style={[styles.place, { left }]}>
        {isExtend ? (
          <View style={styles.card}>
            <Entry
              icon={MessageCircle}
              text="在线"
              disabled={isOpening}
              onPress={() => run(openChat).catch(() => undefined)}
            />
            <Entry icon={Phone} text="电话" onPress={() => setPhoneDialog(true)} />
            {service?.cusQrCode && <Entry icon={QrCode} text="微信" onPress={() => setQrCodeModal(true)} />}
          </View>
        ) : (
          <Pressable
            style={styles.button}
            onPress={clickServiceBtn}
            accessibilityRole="button"
            accessibilityLabel="联系客服"
          >
            <Picture source={Headset} style={styles.icon} color={TEXT_COLOR.THEME} />
          </Pressable>
        )}
        <ConfirmModal
          modalVisible={showPhoneDialog}
          type="confirm"
          content={`是否拨打客服电话 ${cellPhone}`}
          rightBtnClick={callAction}
          onClose={() => {
            // Closing the dialog counts as a use: the card gets its full time again.
            setPhoneDialog(false);
            restoreBtn();
          }}
        />
        {service?.cusQrCode && (
          <ServiceCodeSheet isOpen={qrCodeModal} picture={service.cusQrCode} onClose={() => setQrCodeModal(false)} />
        )}
      </Aside>
    </View>
  );
}

/** Folds the card some time after the last use. */
function useFoldBack(setExtend: (isExtend: boolean) => void) {
  // Kept in a ref, since a change of the timer needs no new drawing. The effect below clears it on
  // unmount, so no fold is asked of a button that is gone.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return useCallback(() => {
    // Without this the earlier timer would still fire. With the card opened at 0 ms and the phone
    // dialog closed at 1500 ms, it folds at 3500 ms instead of 2000.
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setExtend(false), FOLD_AFTER);
  }, [setExtend]);
}

interface EntryProps {
  icon: PictureSource;
  text: string;
  disabled?: boolean;
  onPress: () => void;
}

const Entry = ({ icon, text, disabled, onPress }: EntryProps) => (
  <Pressable style={styles.entry} disabled={disabled} onPress={onPress} accessibilityRole="button">
    <Picture source={icon} style={styles.icon} color={TEXT_COLOR.THEME} />
    <Text style={styles.text}>{text}</Text>
  </Pressable>
);

const WIDTH = scaleSize(96);
/** Of it while it rests: no more than the margin of the pages. */
const IN_SIGHT = scaleSize(24);

/**
 * Shared by both shapes: half the width as radius makes the button, as high as it is wide, a
 * circle, and the taller card a pill of the same width.
 */
const raised = {
  width: WIDTH,
  borderRadius: WIDTH / 2,
  backgroundColor: '#FFFFFF',
  boxShadow: '0 2px 12px rgba(34,34,34,0.16)',
};

const styles = StyleSheet.create({
  // Holds what stands over the edge: a browser would move all screens aside to show a button that gets the focus.
  layer: { ...StyleSheet.absoluteFillObject, overflow: 'hidden', pointerEvents: 'box-none' },
  place: { position: 'absolute', bottom: scaleSize(254) },
  button: { ...raised, height: WIDTH, alignItems: 'center', justifyContent: 'center' },
  card: { ...raised, height: scaleSize(344), justifyContent: 'space-evenly' },
  entry: { alignItems: 'center', gap: scaleSize(6), paddingVertical: scaleSize(10) },
  icon: { width: scaleSize(44), height: scaleSize(44) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_10_SIZE, color: TEXT_COLOR.SUBTITLE },
});
