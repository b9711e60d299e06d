/*
 * Holds the state of a bottom sheet that a page opens through its ref, and offers two ways to pass
 * on the same house or project. The mini-program card is built from data by miniProgramCard, while
 * the picture is a snapshot of the PictureCard drawn in the sheet. Both start from useShareCode,
 * which gives `shared` for the card and the code for the picture. Further ways of the page are
 * added behind the sheet's own.
 */
import Aperture from 'lucide-react-native/icons/aperture';
import AppWindow from 'lucide-react-native/icons/app-window';
import Download from 'lucide-react-native/icons/download';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { BottomSheet } from '@/component/shared/overlays/BottomSheet';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { shareMiniProgram } from '@/device/weChat';
import { type CardTexts, PictureCard } from './PictureCard';
import { type ShareWay, ShareWays } from './ShareWays';
import { miniProgramCard, type ShareKind, shareKinds } from './shareCards';
import { useShareCode } from './useShareCode';
import { useViewSharing } from './useViewSharing';
import { useWeChat } from './useWeChat';

export interface ShareSheetHandle {
  open(): void;
  close(): void;
}

interface Props extends CardTexts {
  kind: ShareKind;
  /**
   * Becomes the `houseId` of both the code and the card, for a project too.
   */
  cardId: string;
  /** 1: the page was opened from the agent's web shop. */
  whichPage: number;
  /** Customers see it on the web. */
  isPublished: boolean;
  /**
   * Travels in `texts` to miniProgramCard as the description; a missing one is replaced by the
   * text of the kind, an empty one is kept.
   */
  address?: string;
  /** Address without a size. */
  shareImg?: string;
  /** What else can be done to pass it on; the sheet closes first. */
  more: readonly ShareWay[];
  /** A friend has got the card or the picture. */
  onSent?: () => void;
  ref: Ref<ShareSheetHandle>;
}

/** Sends a house or a project to a customer: as a card that opens it, or as a picture. */
export function ShareSheet({ kind, cardId, whichPage, isPublished, shareImg, more, onSent, ref, ...texts }: Props) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  // Made anew with each render, but both functions only set the state, so a handle kept from an
  // earlier render works as well.
  useImperativeHandle(ref, () => ({ open: () => setOpen(true), close }));

  // The code is undefined until it has loaded, and stays so for what is not published; the picture
  // then shows the agent alone.
  const { shared, appletCodeImage } = useShareCode({ kind, id: cardId, whichPage, isPublished });
  const picture = useRef<View>(null);
  const withWeChat = useWeChat();
  const { toFriend, toMoments, toAlbum, question } = useViewSharing(picture, {
    onSaved: close,
    // Scene 0 is the friend and 1 the moments, as useViewSharing numbers them; a picture in the
    // moments does not count as sent.
    onShared: (scene) => scene === 0 && onSent?.(),
  });
  const shareWechatMini = async () => {
    const card = miniProgramCard({ ...texts, picture: shareImg }, shared);
    try {
      // Without WeChat `withWeChat` shows its own message and answers false, so nothing more is
      // said here; only a rejected call gets to the catch.
      if (await withWeChat(() => shareMiniProgram(card))) onSent?.();
    } catch {
      Toast.show('分享失败');
    }
  };

  return (
    <>
      <BottomSheet isOpen={isOpen} onClosed={close} style={styles.sheet}>
        <View style={styles.content}>
          <PictureCard
            ref={picture}
            {...texts}
            picture={shareImg}
            ground={shareKinds[kind].ground}
            appletCodeImage={appletCodeImage}
          />
          <ShareWays
            style={styles.ways}
            ways={[
              { text: '小程序卡片', icon: AppWindow, tone: 'blue', onPress: shareWechatMini },
              { text: '图片发好友', icon: MessageCircle, tone: 'green', onPress: toFriend },
              { text: '图片发朋友圈', icon: Aperture, tone: 'amber', onPress: toMoments },
              { text: '保存图片', icon: Download, tone: 'sky', onPress: toAlbum },
              ...more.map((way) => ({
                ...way,
                onPress: () => {
                  // This only asks for the closing: the way's own action runs within the same tap,
                  // before the sheet is drawn closed.
                  close();
                  way.onPress();
                },
              })),
            ]}
          />
          <Pressable style={styles.cancel} onPress={close} accessibilityRole="button">
            <Text style={styles.cancelText}>取消</Text>
          </Pressable>
        </View>
      </BottomSheet>
      <ConfirmModal {...question} />
    </>
  );
}

/**
 * The negative margin of `ways` cancels the gap of `content`, so the cancel row follows the white
 * block of buttons directly.
 */
const styles = StyleSheet.create({
  sheet: { backgroundColor: '#E9EDF3' },
  content: { alignItems: 'center', gap: scaleSize(28), paddingTop: scaleSize(32) },
  ways: { marginBottom: -scaleSize(28) },
  cancel: { alignSelf: 'stretch', alignItems: 'center', paddingVertical: scaleSize(28), backgroundColor: '#FFFFFF' },
  cancelText: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.T_666 },
});
