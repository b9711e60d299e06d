import { NativeModules } from 'react-native';
import { DEFAULT_API } from '@/core/api';
import { type Authorization, askForCode } from './platformCode';

interface SharedVideo {
  title: string;
  /** Of the film in the phone's album; may be empty. */
  localIdentifier: string;
  /** By which Douyin tells the platform that the film has come out. */
  shareId: string;
  filePath: string;
}

interface DouyinModule {
  /** `errCode` 0, as number or text: the user has agreed. */
  auth(): Promise<{ errCode: number | string; errString?: string; code: string }>;
  publishVideo(video: SharedVideo): void;
}

const installed = NativeModules.DySdk as DouyinModule | undefined;

export const DySdk = {
  async auth(): Promise<Authorization> {
    if (!installed) return askForCode('抖音', DEFAULT_API.DOUYIN_CODE);
    const { errCode, errString, code } = await installed.auth();
    return String(errCode) === '0' ? { code } : { refusal: errString || '授权失败，请稍后再试' };
  },
  /** Hands the film to Douyin's app. Without it the platform has sent the film there already. */
  publishVideo: (video: SharedVideo) => installed?.publishVideo(video),
};
