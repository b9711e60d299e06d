import { type Ref, useImperativeHandle } from 'react';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { launchCamera, launchImageLibrary, type SourceOptions } from './photoSources';

export interface PictureCropperHandle {
  _launchCamera: () => void;
  _launchImageLibrary: () => void;
}

interface Props extends Pick<SourceOptions, 'croppingWidth' | 'croppingHeight' | 'isPictureClipping'> {
  /** One picture has been uploaded; `httpPath` is its address. Nothing is told of one that was not. */
  successCallBack: (picture: { id: string; httpPath: string }) => void;
  ref: Ref<PictureCropperHandle>;
}

/** One picture for a screen with buttons of its own for camera and album. Shows nothing until one of them is pressed. */
export function PictureCropper({ successCallBack, ref, ...options }: Props) {
  const isOpen = useIsOpen();
  const source: SourceOptions = {
    ...options,
    isBackImageId: true,
    callBackFun: ([picture]) => {
      if (isOpen() && typeof picture === 'object') successCallBack({ id: picture.id, httpPath: picture.path });
    },
  };
  useImperativeHandle(ref, () => ({
    _launchCamera: () => launchCamera(source),
    _launchImageLibrary: () => launchImageLibrary(source),
  }));
  return null;
}
