import { isSameId } from '@/core/utils/isSameId';
import type { PublishingAccount } from '@/services/shortVideoRecords';

/** A place that the video can be published on. */
export interface PlatformTile extends PublishingAccount {
  /** Nobody has bound an account there yet. */
  showBind?: true;
}

export const DOUYIN_KEY = 'dy';
export const CONSUMER_KEY = 'C端';

/** One account at Douyin, all at Kuaishou, and the consumer side; where there is no account stands the way to bind one. */
export function tilesOf(accounts: readonly PublishingAccount[]): PlatformTile[] {
  const at = (platform: 1 | 2) =>
    accounts.filter((account) => isSameId(account.platform, platform)).map((account) => ({ ...account, platform }));
  const [douyin] = at(1);
  const kuaishou = at(2);
  return [
    douyin ? { ...douyin, openId: DOUYIN_KEY } : { openId: DOUYIN_KEY, platform: 1, showBind: true },
    ...(kuaishou.length ? kuaishou : [{ openId: 'ks', platform: 2, showBind: true } as const]),
    { openId: CONSUMER_KEY, platform: 3 },
  ];
}
