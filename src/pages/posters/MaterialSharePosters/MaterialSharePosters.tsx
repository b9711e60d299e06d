import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CopyButton } from '@/component/shared/contact/CopyButton';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { PosterAgent } from '@/component/shared/sharing/PosterAgent';
import { PosterShareBar } from '@/component/shared/sharing/PosterShareBar';
import { useViewSharing } from '@/component/shared/sharing/useViewSharing';
import { config } from '@/core/config';
import { useLoad } from '@/core/hooks/useLoad';
import { pixelRatio, scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { NetworkPicture } from '@/device/NetworkPicture';
import { getShopInfo } from '@/services/messageService';
import { onlineShopApi } from '@/services/onlineShopService';
import { type MaterialItem, materialApi } from '@/services/postersService';

/** Leads to the agent's shop; without one to the beginning. */
async function loadShopCode() {
  const shopId = await getShopInfo().catch(() => 0);
  return onlineShopApi.getAppletCode({
    page: 'pages/share/index',
    targetPage: '/pages/home/index',
    width: 447,
    scene: `shopId=${shopId}`,
  });
}

/** A published poster with the agent's name and code, and the words that go with it. */
export default function MaterialSharePosters({ params: { postersData } }: ScreenProps<{ postersData: MaterialItem }>) {
  const { data: words } = useLoad(() => materialApi.materialMark(postersData.id), []);
  const { data: code } = useLoad(loadShopCode, []);
  const poster = useRef<View>(null);
  const { question, ...ways } = useViewSharing(poster, { format: 'jpg' });

  return (
    <Page title="分享海报" scroll footer={<PosterShareBar {...ways} />} style={styles.page}>
      <View ref={poster} collapsable={false} style={styles.poster}>
        <NetworkPicture uri={postersData.imageUrl + config.IMAGE_LARGE} style={styles.picture} />
        <PosterAgent code={code?.qrCode} style={styles.agent} />
      </View>
      {Boolean(words) && (
        <View style={styles.words}>
          <View style={styles.head}>
            <Text style={styles.title}>推荐文案</Text>
            <CopyButton text={words ?? ''} name="推荐文案" />
          </View>
          <Text style={styles.text}>{words}</Text>
        </View>
      )}
      <ConfirmModal {...question} />
    </Page>
  );
}

const WIDTH = scaleSize(600);

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: scaleSize(24), paddingTop: scaleSize(24) },
  poster: { width: WIDTH, backgroundColor: '#FFFFFF' },
  picture: { width: WIDTH, height: WIDTH * 1.4375 },
  agent: { backgroundColor: '#FFFFFF' },
  words: {
    alignSelf: 'stretch',
    gap: scaleSize(12),
    marginHorizontal: scaleSize(24),
    padding: scaleSize(24),
    borderWidth: pixelRatio(1),
    borderRadius: scaleSize(12),
    borderColor: '#DDE0E5',
    backgroundColor: '#FFFFFF',
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(44), color: TEXT_COLOR.T_666 },
});
