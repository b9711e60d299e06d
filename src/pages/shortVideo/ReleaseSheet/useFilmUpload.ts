import axios, { type CancelTokenSource } from 'axios';
import { useEffect, useRef, useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { useEvent } from '@/core/events';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { type CloudVideo, TXCloudSDKManager } from '@/device/TXCloudSDKManager';
import { baseApi } from '@/services/baseService';
import type { PickedVideo } from '../parts/makeVideo';

/** Brings the film to the cloud while the sheet is open. What fails has been told. */
export function useFilmUpload({ videoObsPath, videoName = '', videoCover, duration }: Partial<PickedVideo>) {
  const [videoData, setVideoData] = useState<CloudVideo>();
  const [isUploading, setUploading] = useState(Boolean(videoObsPath));
  const running = useRef<Promise<CloudVideo | undefined>>(undefined);
  const source = useRef<CancelTokenSource>(undefined);
  const isOutdated = useRef(false);
  const isOpen = useIsOpen();

  async function bring(path: string) {
    const signature = await baseApi.getTencentSign().catch(() => undefined);
    if (!signature || !isOpen()) return undefined;
    source.current = axios.CancelToken.source();
    const film = { cover: videoCover, duration, source: source.current };
    return TXCloudSDKManager.upload(signature, path, videoName, film).catch((error: Error) => {
      if (isOpen()) Toast.fail(error.message);
      return undefined;
    });
  }

  function begin() {
    if (!videoObsPath) return Promise.resolve(undefined);
    isOutdated.current = false;
    setUploading(true);
    running.current = bring(videoObsPath).then((brought) => {
      if (!isOpen()) return undefined;
      running.current = undefined;
      setUploading(false);
      setVideoData(brought);
      return brought;
    });
    return running.current;
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, for the film that the sheet opened with
  useEffect(() => {
    begin();
    return () => source.current?.cancel();
  }, []);

  const hasFailed = Boolean(videoObsPath) && !isUploading && !videoData;
  useEvent('NetworkReturned', () => {
    if (hasFailed) begin();
  });

  const held = () => (isOutdated.current ? begin() : Promise.resolve(videoData));

  return {
    videoData,
    isUploading,
    hasFailed,
    /** The film in the cloud, as soon as the upload under way has ended; nothing when it has failed. */
    uploaded: () => running.current ?? held(),
    /** The same, but what has failed before is tried once more. */
    uploadedAtLast: () => running.current ?? (videoData ? held() : begin()),
    /** The cloud may no longer have it: whoever asks next has it uploaded anew. */
    doubt: () => {
      isOutdated.current = true;
    },
  };
}
