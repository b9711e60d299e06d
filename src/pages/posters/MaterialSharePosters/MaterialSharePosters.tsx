/*
 * Shows a ready poster with the agent's code and, where there are any, suggested words to copy.
 * Words and code load side by side and neither waits for the other, so the poster is there first
 * and the rest joins it. The code itself takes two requests in a row, because the shop id has to
 * be known before it can be written into the code.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CopyButton } from '@/component/shared/contact/CopyButton';
import { PicturePosterPage } from '@/component/shared/sharing/PicturePosterPage';
import { config } from '@/core/config';
import { useLoad } from '@/core/hooks/useLoad';
import { pendingRequests } from '@/core/http/PendingRequests';
import { pixelRatio, scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { getShopInfo } from '@/services/messageService';
import { onlineShopApi } from '@/services/onlineShopService';
import { type MaterialItem, materialApi } from '@/services/postersService';

/** Leads to the agent's shop; without one to the beginning. */
async function loadShopCode() {
  // Taken before the first await, so that the later request is made through the step belonging to
  // this load.
  const step = pendingRequests.steps();
  // A failed lookup gives 0 instead of an error, so a code is still requested.
  const shopId = await getShopInfo().catch(() => 0);
  // The scene is what the code carries into the mini program: shop 57 becomes "shopId=57", a
  // failed lookup "shopId=0".
  return step(() =>
    onlineShopApi.getAppletCode({
      page: 'pages/share/index',
      targetPage: '/pages/home/index',
      width: 447,
      scene: `shopId=${shopId}`,
    }),
  );
}

/** A published poster with the agent's name and code, and the words that go with it. */
export default function MaterialSharePosters({ params: { postersData } }: ScreenProps<{ postersData: MaterialItem }>) {
  const { data: words } = useLoad(() => materialApi.materialMark(postersData.id), []);
  const { data: code } = useLoad(loadShopCode, []);
  // IMAGE_LARGE is appended straight to the image address. The block of words stays out while they
  // load and also when they come back empty, so no empty card with a copy button appears.
  return (
    <PicturePosterPage uri={postersData.imageUrl + config.IMAGE_LARGE} aspectRatio={16 / 23} code={code?.qrCode}>
      {Boolean(words) && (
        <View style={styles.words}>
          <View style={styles.head}>
            <Text style={styles.title}>推荐文案</Text>
            <CopyButton text={words ?? ''} name="推荐文案" />
          </View>
          <Text style={styles.text}>{words}</Text>
        </View>
      )}
    </PicturePosterPage>
  );
}

const styles = StyleSheet.create({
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
