/*
 * Shows a long guide picture to scroll through and shares it by WeChat from the footer. Both use
 * config.ownerGuide, so what is sent is what is on the screen.
 */
import MessageCircle from 'lucide-react-native/icons/message-circle';
import { ScrollView, StyleSheet } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { Page } from '@/component/shared/page/Page';
import { useWeChat } from '@/component/shared/sharing/useWeChat';
import { config } from '@/core/config';
import { scaleSize } from '@/core/metrics';
import { NetworkPicture } from '@/device/NetworkPicture';
import { shareFile } from '@/device/weChat';

/**
 * Heads the page and, with .jpg added, names the shared file.
 */
const TITLE = '店东进件确认指导';

/** Tells a store's owner, step by step, how he confirms what was entered about his company. */
export default function ShareGuideImage() {
  const withWeChat = useWeChat();
  // The catch ends any rejection here, so a share that fails leaves the page as it was.
  const share = () => withWeChat(() => shareFile({ url: config.ownerGuide, title: `${TITLE}.jpg` })).catch(() => {});
  return (
    <Page
      title={TITLE}
      footer={
        <Button
          type="success"
          line
          icon={MessageCircle}
          text="分享微信"
          onPress={share}
          iconStyle={styles.icon}
          style={styles.share}
        />
      }
    >
      <ScrollView>
        <NetworkPicture uri={config.ownerGuide} style={styles.guide} />
      </ScrollView>
    </Page>
  );
}

/**
 * The ratio gives the picture its height from the width alone: 375 wide makes 1534 high.
 */
const styles = StyleSheet.create({
  guide: { width: '100%', aspectRatio: 750 / 3068 },
  share: { flex: 1 },
  icon: { width: scaleSize(36), height: scaleSize(36), marginRight: scaleSize(12) },
});
