/*
 * Lets the agent pick a text template, edit it, and send it to a WeChat friend, to Moments or to
 * the clipboard. The template's index is the key to everything: it selects the chip, the loaded
 * template and the edited version. The text shown is worked out on each render from those, so
 * nothing is copied into state until the agent types. Each way of sharing goes through the same
 * check of length first.
 */
import Aperture from 'lucide-react-native/icons/aperture';
import Copy from 'lucide-react-native/icons/copy';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { copyText } from '@/component/shared/contact/copyText';
import { CountedText } from '@/component/shared/forms/CountedText';
import { FormCard } from '@/component/shared/forms/FormCard';
import { PlaceTypeChips } from '@/component/shared/houseCards/PlaceTypeChips';
import { Loading } from '@/component/shared/overlays/Loading';
import { Page } from '@/component/shared/page/Page';
import { ShareWays } from '@/component/shared/sharing/ShareWays';
import { useWeChat } from '@/component/shared/sharing/useWeChat';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { shareText } from '@/device/weChat';
import type { WeChatScene } from '@/device/weChatCards';
import { houseApi } from '@/services/houseService';

interface Params {
  cardId: string;
  /** For sale, else for rent. */
  houseKind?: boolean;
}

/**
 * Limits both the input field and the check before sending; the second also covers a template that
 * arrives longer than this and was never edited.
 */
const LONGEST = 500;

/** Sends ready words about a house, which the agent may change first. */
export default function HouseShareText({ params: { cardId, houseKind } }: ScreenProps<Params>) {
  // The house kind travels as a string code: '1' for sale, '2' for rent or when houseKind is left
  // out.
  const { data: templates } = useLoad(
    () => Loading.during(houseApi.getShareTextList(cardId, houseKind ? '1' : '2')),
    [],
    { isOnce: true },
  );
  const [chosen, setChosen] = useState(0);
  /** What was typed, by the place of the template; without templates at 0. */
  const [typed, setTyped] = useState<Record<number, string | undefined>>({});
  const withWeChat = useWeChat();

  // An edit wins over its template, even an edit to an empty string, because ?? falls through only
  // on null or undefined. With typed = { 1: '' } and template 1 chosen, the field stays empty
  // instead of refilling itself.
  const text = typed[chosen] ?? templates?.[chosen]?.templateContent ?? '';
  // Returns a press handler that runs send only if the current text passes: 500 characters go
  // through, 501 end in a toast.
  const whenSendable = (send: () => unknown) => () => {
    if (!text) return Toast.show('文本内容不能为空');
    if (text.length > LONGEST) return Toast.show('文本内容上限500字');
    return send();
  };
  // Scene 0 is a chat with a friend, 1 is Moments. The catch keeps a failed share from becoming an
  // unhandled rejection, as nobody awaits the press handler.
  const toWeChat = (scene: WeChatScene) =>
    whenSendable(() => withWeChat(() => shareText(text, scene)).catch(() => undefined));

  // The key on CountedText mounts a new field for each template, so nothing held inside it carries
  // over. Spreading typed keeps the edits of the other templates when one changes.
  return (
    <Page
      title="分享文本"
      scroll
      footer={
        <ShareWays
          style={styles.ways}
          ways={[
            { text: '微信好友', icon: MessageCircle, tone: 'green', onPress: toWeChat(0) },
            { text: '朋友圈', icon: Aperture, tone: 'amber', onPress: toWeChat(1) },
            { text: '复制文本', icon: Copy, tone: 'blue', onPress: whenSendable(() => copyText(text)) },
          ]}
        />
      }
    >
      {Boolean(templates?.length) && (
        <View style={styles.templates}>
          <PlaceTypeChips
            wraps
            types={(templates ?? []).map(({ templateName }, place) => ({
              typeCode: String(place),
              typeName: templateName,
            }))}
            current={String(chosen)}
            onChoose={(place) => setChosen(Number(place))}
          />
        </View>
      )}
      <FormCard title="分享配文（文本支持编辑，上限500字）">
        <CountedText
          key={chosen}
          value={text}
          maxLength={LONGEST}
          onChangeText={(next) => setTyped({ ...typed, [chosen]: next })}
          placeholder="请输入分享文本"
          accessibilityLabel="分享配文"
          textAreaStyle={styles.text}
        />
      </FormCard>
    </Page>
  );
}

const styles = StyleSheet.create({
  templates: { paddingHorizontal: scaleSize(24), paddingTop: scaleSize(24) },
  text: { minHeight: scaleSize(320) },
  ways: { flex: 1, paddingVertical: 0 },
});
