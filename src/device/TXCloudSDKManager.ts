import type { CancelTokenSource } from 'axios';
import { NativeModules } from 'react-native';
import { DEFAULT_API } from '@/core/api';
import type { ReplyEnvelope } from '@/core/http/RequestOptions';
import { isRefusal, post } from '@/core/http/request';
import { toFileAddress } from './fileNames';
import { appendFile } from './formFile';

export interface CloudVideo {
  videoId: string;
  /** Where it plays. */
  videoURL: string;
}

interface Result extends Partial<CloudVideo> {
  /** 0 as number or text: it has arrived. */
  code: number | string;
  message?: string;
}

interface NativeUploader {
  /** iPhones answer with a list. */
  upload(signature: string, path: string, name: string): Promise<Result | Result[]>;
}

/** What the cloud service makes by itself from the uploads of the phone's module. */
interface FilmFacts {
  /** Address of a picture on this device. */
  cover?: string;
  /** In seconds. */
  duration?: number;
  /** Ends the upload, where the phone lets us. */
  source?: CancelTokenSource;
}

/** Builds without the module upload by themselves. */
const installed = NativeModules.TXCloudSDKManager as NativeUploader | undefined;

const FAILED = '视频上传失败';
/** A film of 100 MB over a weak line. */
const PATIENCE = 30 * 60_000;

async function uploadByModule(module: NativeUploader, ...film: Parameters<NativeUploader['upload']>) {
  const answer = await module.upload(...film).catch(() => undefined);
  const { code, videoId, videoURL = '', message } = (Array.isArray(answer) ? answer[0] : answer) ?? { code: -1 };
  if (String(code) !== '0' || !videoId) throw new Error(message || FAILED);
  return { videoId, videoURL };
}

export const TXCloudSDKManager = {
  /** Brings a film of this device to the cloud service; fails with an error whose message is for the user. */
  async upload(signature: string, path: string, name: string, { cover, duration, source }: FilmFacts = {}) {
    if (installed) return uploadByModule(installed, signature, path, name);
    const form = new FormData();
    form.append('signature', signature);
    form.append('duration', String(duration ?? 0));
    await appendFile(form, 'file', toFileAddress(path), name || 'film.mp4');
    if (cover) await appendFile(form, 'cover', toFileAddress(cover), 'cover.jpg');
    const options = { timeout: PATIENCE, isNotCheckRequest: true, isSilent: true, source };
    return post<CloudVideo>(DEFAULT_API.CLOUD_VIDEO_UPLOAD, form, options).catch((error) => {
      throw new Error((isRefusal(error) && (error as ReplyEnvelope).errorMsg) || FAILED);
    });
  },
};
