import { request } from '@/core/http/request';
import { surroundings } from '@/core/surroundings';

/** The answer of a short-video platform: a code that binds the account once, or why there is none. */
export type Authorization = { code: string } | { refusal: string };

/** Asks the user himself, where the phone has no module that asks him in the platform's own app. */
export async function askForCode(platform: string, url: string): Promise<Authorization> {
  const answer = await surroundings.choose(`允许使用您的${platform}账号？`, ['同意授权', '暂不授权']);
  return answer === 0 ? { code: await request<string>({ url }) } : { refusal: '您已取消授权' };
}
