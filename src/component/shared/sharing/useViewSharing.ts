import type { RefObject } from 'react';
import type { View } from 'react-native';
import { savePicture } from '@/component/PQComponent/savePicture';
import { Toast } from '@/component/PQComponent/Toast';
import { useBusy } from '@/core/hooks/useBusy';
import { takeSnapshot } from '@/device/snapshot';
import { shareImage } from '@/device/weChat';
import type { WeChatScene } from '@/device/weChatCards';
import { useAlbumAccess } from '../photos/useAlbumAccess';
import { useWeChat } from './useWeChat';

interface Options {
  /** Of the picture; png when absent. */
  format?: 'png' | 'jpg';
  /** The picture is about to be drawn for WeChat. */
  onShare?: () => void;
  /** A friend, or the moments, got the picture. */
  onShared?: (scene: WeChatScene) => void;
  onSaved?: () => void;
}

/**
 * Sends a picture of a view to a friend or to the moments, or saves it in the album.
 *
 * `const { toFriend, toMoments, toAlbum, question } = useViewSharing(poster);`
 * `<View ref={poster}>…</View> … <ConfirmModal {...question} />`
 */
export function useViewSharing(view: RefObject<View | null>, { format, onShare, onShared, onSaved }: Options = {}) {
  const withWeChat = useWeChat();
  const [, run] = useBusy();
  const { withAlbum, question } = useAlbumAccess();

  const share = (scene: WeChatScene) =>
    run(async () => {
      const send = async () => {
        if (!view.current) return false;
        onShare?.();
        return shareImage(await takeSnapshot(view, format), scene);
      };
      if (await withWeChat(send).catch(() => false)) onShared?.(scene);
    });
  const save = () =>
    run(async () => {
      if (!view.current) return;
      const picture = await takeSnapshot(view, format).catch(() => undefined);
      if (!picture) Toast.fail('保存失败');
      else if (await savePicture(picture)) onSaved?.();
    });

  return {
    toFriend: () => share(0),
    toMoments: () => share(1),
    toAlbum: () => withAlbum(save),
    question,
  };
}
