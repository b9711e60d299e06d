/*
 * Shows the card of an agent in two modes on one screen: first for editing, where the template and
 * the user's own WeChat code can be changed, then as the finished picture with the ways to share
 * it. The template, the codes and the mode are all held in `CardPage`, so going back from the
 * finished picture keeps what was chosen. The code of the shop is loaded while the card is already
 * visible and joins it on arrival.
 */
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, type View } from 'react-native';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { PosterShareBar } from '@/component/shared/sharing/PosterShareBar';
import { useViewSharing } from '@/component/shared/sharing/useViewSharing';
import { useHeldOpen } from '@/core/hooks/useHeldOpen';
import { useLoad } from '@/core/hooks/useLoad';
import { useScreen } from '@/core/hooks/useScreen';
import { pendingRequests } from '@/core/http/PendingRequests';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { useBackKey } from '@/device/useBackKey';
import type { UserInfo } from '@/services/accountService';
import { getShopInfo } from '@/services/messageService';
import type { UserCardInfo } from '@/services/personalCenterService';
import { loadShopCode } from '../parts/shopCode';
import { AgentCard } from './AgentCard';
import { templates } from './templates';
import { useWeChatCode } from './useWeChatCode';
import { WeChatCodeRows } from './WeChatCodeRows';

/**
 * `data` is partial because two kinds of record share it; `isSelf` tells which fields to read.
 */
interface Params {
  /** The user's own record names him by `name`, that of a colleague by `userName`. */
  data: Partial<UserInfo & UserCardInfo>;
  /**
   * Decides the source of name, phone and shop id, and whether the rows for the WeChat code are
   * offered.
   */
  isSelf: boolean;
  store?: string;
  groupName?: string;
  roleName?: string;
  /** His web shop is open. */
  shopStatus: boolean;
  /** Of a colleague's shop; without it his card has no code. */
  shopId?: string;
}

/** The card of an agent, to be passed on as a picture. That of another one begins anew. */
export default function BusinessCardShare({ params }: ScreenProps<Params>) {
  // The key drops the template, the mode and the WeChat code when another agent's `userCode` comes
  // in; they are local state and would otherwise stay on the new card.
  return <CardPage key={params.data.userCode} {...params} />;
}

function CardPage({ data, isSelf, store, groupName, roleName, shopStatus, shopId }: Params) {
  const { closeScreen } = useScreen();
  // Moves on by one and wraps at the end: with three templates 0, 1, 2 and then 0 again, so the
  // index always fits.
  const [template, setTemplate] = useState(0);
  const [isGenerated, setGenerated] = useState(false);
  // Waits while the shop is closed, as the card shows no code for it then.
  const shopCode = useLoad(
    async () => {
      const step = pendingRequests.steps();
      // The user's own shop id has to be fetched first, so his code takes two steps; a colleague's
      // id comes with the parameters. If there is none, the load ends with undefined and the card
      // goes without the code.
      const id = isSelf ? await getShopInfo() : shopId;
      return id ? step(() => loadShopCode(id)) : undefined;
    },
    [isSelf, shopId],
    { isWaiting: !shopStatus },
  );
  // Brings `isShow` to exactly 1 or 0, as the rows compare with `=== 1`: "1" becomes 1, while
  // undefined gives NaN and so 0.
  const weChat = useWeChatCode({ isShow: Number(data.isShow) === 1 ? 1 : 0, weChatUrl: data.weChatUrl ?? '' });
  const card = useRef<View>(null);
  // `question` feeds the modal and the rest feeds the share bar; both are rendered only with the
  // finished picture.
  const { question, ...ways } = useViewSharing(card);

  useHeldOpen(isGenerated);
  // One step back at a time: from the finished picture to editing, and only from there off the
  // screen. The header and the back key share it, so they cannot differ.
  const leave = () => (isGenerated ? setGenerated(false) : closeScreen());
  useBackKey(() => {
    leave();
    return true;
  });

  // Built once for both modes, so what is shared is drawn from the same values as what was edited.
  const picture = (
    <AgentCard
      ref={card}
      template={template}
      photoId={data.onePhotoId || data.photoId}
      name={isSelf ? data.name : data.userName}
      phone={isSelf ? data.cellPhone : data.phone}
      roleName={roleName}
      workplace={[store, groupName].filter(Boolean).join('·')}
      shopCode={shopStatus ? shopCode.data?.qrCode : undefined}
      weChatCode={weChat.isShow ? weChat.weChatUrl : undefined}
    />
  );

  // This mode has no controls for template or code, so the card cannot change under them while it
  // is being shared.
  if (isGenerated) {
    return (
      <Page
        title="名片"
        backClick={leave}
        style={styles.generated}
        footer={<PosterShareBar {...ways} friendText="分享给微信" momentsText="分享给朋友圈" />}
      >
        {picture}
        <ConfirmModal {...question} />
      </Page>
    );
  }
  // The rows for the WeChat code get the same state that the card reads, so a switch or an upload
  // shows on the card at once.
  return (
    <Page
      title="名片"
      backClick={leave}
      scroll
      style={styles.editing}
      mainButton={{ text: '生成名片', onPress: () => setGenerated(true) }}
    >
      {picture}
      <Pressable
        style={({ pressed }) => [styles.change, pressed && styles.pressed]}
        onPress={() => setTemplate((template + 1) % templates.length)}
        accessibilityRole="button"
      >
        <RefreshCw size={scaleSize(28)} color={TEXT_COLOR.THEME} strokeWidth={2} />
        <Text style={styles.changeText}>切换模板</Text>
      </Pressable>
      {isSelf && <WeChatCodeRows {...weChat} />}
    </Page>
  );
}

const styles = StyleSheet.create({
  editing: { gap: scaleSize(24), padding: scaleSize(32) },
  generated: { justifyContent: 'center', padding: scaleSize(32), backgroundColor: '#FFFFFF' },
  change: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: scaleSize(8) },
  pressed: { opacity: 0.6 },
  changeText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.THEME },
});
