/*
 * Offers two ways to send a video as a WeChat card and tells the user how it went. Each button
 * fixes a scene, 0 for a friend and 1 for the circle, and its press runs one task that builds the
 * card, shares it and closes the sheet on success.
 */
import Aperture from 'lucide-react-native/icons/aperture';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import { Toast } from '@/component/PQComponent/Toast';
import { TitledSheet } from '@/component/shared/overlays/TitledSheet';
import { ShareWays } from '@/component/shared/sharing/ShareWays';
import { useWeChat } from '@/component/shared/sharing/useWeChat';
import { useBusy } from '@/core/hooks/useBusy';
import { shareWebpage } from '@/device/weChat';
import type { WeChatScene } from '@/device/weChatCards';
import type { ConsumerVideo } from '@/services/consumerVideoService';
import { videoCard } from './videoCard';

interface Props {
  isOpen: boolean;
  video?: Partial<ConsumerVideo>;
  onClose: () => void;
}

/** Sends a video to a friend, or to everybody who follows the user in WeChat. */
export function VideoShareSheet({ isOpen, video, onClose }: Props) {
  const withWeChat = useWeChat();
  const [, run] = useBusy();
  const share = (scene: WeChatScene) => () =>
    run(async () => {
      try {
        // A falsy answer ends here with no toast and the sheet still open; only a throw reaches
        // the failure toast, which leaves the sheet open too.
        if (!(await withWeChat(() => shareWebpage(videoCard(video, scene))))) return;
        Toast.success('分享成功');
        onClose();
      } catch {
        Toast.fail('分享失败');
      }
    });

  return (
    <TitledSheet isOpen={isOpen} title="分享" onClose={onClose}>
      <ShareWays
        ways={[
          { text: '分享给微信好友', icon: MessageCircle, tone: 'green', onPress: share(0) },
          { text: '分享给微信朋友圈', icon: Aperture, tone: 'amber', onPress: share(1) },
        ]}
      />
    </TitledSheet>
  );
}
