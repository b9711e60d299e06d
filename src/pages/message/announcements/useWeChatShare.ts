import { useEffect, useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { AppStorage } from '@/core/AppStorage';
import { path } from '@/core/api';
import { config } from '@/core/config';
import { isWXAppInstalled, shareWebpage } from '@/device/weChat';
import { categoryNameOf } from './categories';

/** Sends an announcement to a friend, as a card that opens it on a web page. */
export function useWeChatShare() {
  const [isWeChatInstalled, setWeChatInstalled] = useState(false);
  useEffect(() => {
    isWXAppInstalled().then(setWeChatInstalled);
  }, []);

  return ({ id, title, category }: { id: string; title: string; category: number }) => {
    const domain = config.getDomain();
    if (!isWeChatInstalled) return Toast.show('您尚未安装微信');
    if (!domain) return;
    const query = { region: AppStorage.get<string>('region'), userId: AppStorage.get<string>('Id'), noticeId: id };
    shareWebpage({
      title: `${categoryNameOf(category)}-${title}`,
      description: '',
      thumbImageUrl: config.noticeThumbnail,
      webpageUrl: path(domain.SHARE_NOTICE_INFO, query),
      scene: 0,
    }).catch(() => undefined);
  };
}
