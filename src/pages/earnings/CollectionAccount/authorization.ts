import type { AlipayResult } from '@/device/alipay';

/** A code that binds the account once, or what the user is told in its place. */
type Authorization = { code: string } | { refusal: string };

const SUCCEEDED = '9000';
const GRANTED = '200';

const failures: Record<string, string | undefined> = {
  6001: '取消绑定支付宝',
  4000: '绑定失败',
  6002: '网络连接出错, 请稍后再试',
};

const refusals: Record<string, string | undefined> = {
  1005: '账户已冻结, 请联系支付宝客服',
  202: '系统异常, 请联系支付宝客服',
};

const otherRefusal = (code?: string) => `授权失败，请稍后再试;${code ?? ''}`;

/** What Alipay has answered to the question for a code. */
export function authorizationIn({ resultStatus, result }: AlipayResult): Authorization {
  if (resultStatus !== SUCCEEDED) return { refusal: failures[resultStatus] ?? otherRefusal(resultStatus) };
  const values = new Map(result.split('&').map((pair) => pair.split('=') as [string, string | undefined]));
  const code = values.get('result_code');
  if (code === GRANTED) return { code: values.get('auth_code') ?? '' };
  return { refusal: refusals[code ?? ''] ?? otherRefusal(code) };
}
