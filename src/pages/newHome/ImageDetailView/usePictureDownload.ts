import { useRef, useState } from 'react';
import { Toast } from '@/component/PQComponent';
import { latestOnly } from '@/core/latestOnly';
import { save } from '@/device/album';

type DownloadState = 'under_way' | 'fail' | 'finish';

export interface Download {
  state: DownloadState;
  saved: number;
  total: number;
}

/** Saves the chosen pictures one after the other. A run ends as finished, failed or stopped; the next one counts from 0. */
export function usePictureDownload(maxDownloadNum: number) {
  /** Nothing, while none are being chosen. */
  const [selectedImages, setSelectedImages] = useState<string[]>();
  const [download, setDownload] = useState<Download>();
  const run = useRef(latestOnly()).current;

  const toggle = (picture: string) => {
    if (!selectedImages) return;
    if (selectedImages.includes(picture)) return setSelectedImages(selectedImages.filter((each) => each !== picture));
    if (selectedImages.length >= maxDownloadNum) return Toast.show(`最多选择${maxDownloadNum}张图片`);
    setSelectedImages([...selectedImages, picture]);
  };

  const onDownload = async (size: string) => {
    const pictures = selectedImages ?? [];
    const isWanted = run.begin();
    const total = pictures.length;
    let saved = 0;
    setDownload({ state: 'under_way', saved, total });
    for (const picture of pictures) {
      const isSaved = await save(picture + size).then(
        () => true,
        () => false,
      );
      // What became of each picture would cover the progress.
      Toast.clear();
      if (!isWanted()) return;
      if (isSaved) saved += 1;
      setDownload({ state: 'under_way', saved, total });
    }
    setDownload({ state: saved === total ? 'finish' : 'fail', saved, total });
  };

  /** A run under way stops after its present picture. */
  const closeDownload = () => {
    run.cancel();
    Toast.clear();
    if (download?.state === 'finish') setSelectedImages(undefined);
    setDownload(undefined);
  };

  return { selectedImages, setSelectedImages, toggle, download, onDownload, closeDownload };
}
