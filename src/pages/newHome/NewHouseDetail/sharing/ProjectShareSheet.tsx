/*
 * Offers a project for sharing as a mini-program card or as a poster image, in a sheet that the
 * parent opens through a ref. The agent's shop is looked up first, because its id is part of both
 * the code on the poster and the card's path. Only then, and only for a published project, is the
 * code requested. Poster actions work on the rendered poster view, while the card is built from
 * the record.
 */
import Aperture from 'lucide-react-native/icons/aperture';
import AppWindow from 'lucide-react-native/icons/app-window';
import Download from 'lucide-react-native/icons/download';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { PQModalBox } from '@/component/PQComponent/PQModalBox';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { ShareWays } from '@/component/shared/sharing/ShareWays';
import { useViewSharing } from '@/component/shared/sharing/useViewSharing';
import { useWeChat } from '@/component/shared/sharing/useWeChat';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { shareMiniProgram } from '@/device/weChat';
import { getShopInfo } from '@/services/messageService';
import type { NewHouseDetailRecord } from '@/services/newHomeRecords';
import { onlineShopApi } from '@/services/onlineShopService';
import { ProjectPoster } from './ProjectPoster';
import { codeRequest, projectMiniProgram } from './shareCards';

/**
 * Visibility is held inside the sheet; a parent can only ask for a change and cannot read the
 * current state.
 */
export interface ShareSheetHandle {
  open(): void;
  close(): void;
}

interface Props {
  cardData: NewHouseDetailRecord;
  cardId: string;
  /** 1: the page was opened from the agent's web shop. */
  whichPage: number;
  ref: Ref<ShareSheetHandle>;
}

/** Sends the project to a customer: as a card that opens it, or as a poster. */
export function ProjectShareSheet({ cardData, cardId, whichPage, ref }: Props) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  // Without a dependency list the handle is rebuilt on each render, which is harmless because both
  // methods only set state.
  useImperativeHandle(ref, () => ({ open: () => setOpen(true), close }));

  // A failed lookup becomes 0 instead of an error. This matters for the code request, which waits
  // as long as the id is undefined and would otherwise never start.
  const { data: shopId } = useLoad(() => getShopInfo().catch(() => 0), []);
  // While the lookup runs, 0 stands in, so a card can be sent before the shop is known.
  const shared = { id: cardId, shopId: shopId ?? 0, isFromShop: whichPage === 1 };
  const isPublished = Boolean(cardData.isShowOutSide);
  // Two conditions hold the request back: an unpublished project has no code, and an unknown shop
  // would put the wrong id into it. When either value changes, the request is made anew.
  const code = useLoad(() => onlineShopApi.getMiniAppQrCode(codeRequest(shared)), [isPublished, shopId], {
    isWaiting: !isPublished || shopId === undefined,
  });

  // Attached to the poster inside the sheet, and handed to the sharing hook as the view to work
  // on.
  const poster = useRef<View>(null);
  const withWeChat = useWeChat();
  // Saving closes the sheet through the callback. The question is handed to a confirm dialog that
  // sits beside the sheet, not inside it.
  const { toFriend, toMoments, toAlbum, question } = useViewSharing(poster, { onSaved: close });
  // The catch covers the whole chain, so a rejection from the WeChat wrapper and one from the
  // sharing call end in the same message.
  const shareWechatMini = () =>
    withWeChat(() => shareMiniProgram(projectMiniProgram(cardData, shared))).catch(() => Toast.show('分享失败'));

  return (
    <>
      <PQModalBox
        isOpen={isOpen}
        onClosed={close}
        coverScreen
        position="bottom"
        entry="bottom"
        style={styles.sheet}
        contentView={
          <View style={styles.content}>
            <ProjectPoster
              ref={poster}
              cardData={cardData}
              appletCodeImage={isPublished ? code.data?.qrCode : undefined}
            />
            <ShareWays
              style={styles.ways}
              ways={[
                { text: '小程序卡片', icon: AppWindow, tone: 'blue', onPress: shareWechatMini },
                { text: '海报发好友', icon: MessageCircle, tone: 'green', onPress: toFriend },
                { text: '海报发朋友圈', icon: Aperture, tone: 'amber', onPress: toMoments },
                { text: '保存海报', icon: Download, tone: 'sky', onPress: toAlbum },
              ]}
            />
            <Pressable style={styles.cancel} onPress={close} accessibilityRole="button">
              <Text style={styles.cancelText}>取消</Text>
            </Pressable>
          </View>
        }
      />
      <ConfirmModal {...question} />
    </>
  );
}

/**
 * The negative margin of the share buttons equals the gap of the column, 28, so the cancel row
 * follows them without a strip of background between.
 */
const styles = StyleSheet.create({
  sheet: { backgroundColor: '#E9EDF3', borderTopLeftRadius: 12, borderTopRightRadius: 12, overflow: 'hidden' },
  content: { alignItems: 'center', gap: scaleSize(28), paddingTop: scaleSize(32) },
  ways: { marginBottom: -scaleSize(28) },
  cancel: { alignSelf: 'stretch', alignItems: 'center', paddingVertical: scaleSize(28), backgroundColor: '#FFFFFF' },
  cancelText: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.T_666 },
});
