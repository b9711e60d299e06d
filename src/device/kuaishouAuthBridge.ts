/*
 * Gets an authorization code from the native module if the build has one, otherwise through
 * askForCode. The module's answer becomes either a code or a refusal text.
 */
import { NativeModules } from 'react-native';
import { DEFAULT_API } from '@/core/api';
import { type Authorization, askForCode } from './platformCode';

interface KuaishouModule {
  /** `errorCode` 1, as number or text: the user has agreed. */
  auth(): Promise<{ errorCode: number | string; code: string }>;
}

const installed = NativeModules.kuaishouAuthBridge as KuaishouModule | undefined;

const NOT_INSTALLED = '-1005';

export const kuaishouAuthBridge = {
  async auth(): Promise<Authorization> {
    if (!installed) return askForCode('快手', DEFAULT_API.KUAISHOU_CODE);
    const { errorCode, code } = await installed.auth();
    // Compared as text, so 1 and '1' both count as agreement.
    if (String(errorCode) === '1') return { code };
    return { refusal: String(errorCode) === NOT_INSTALLED ? '授权失败; 未安装快手APP' : '授权失败; 请稍后重试' };
  },
};
