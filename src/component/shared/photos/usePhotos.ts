import { useState } from 'react';
import { config } from '@/core/config';
import { NavigationService } from '@/core/NavigationService';
import { type ImageUploadOptions, ImageUploadSheet } from './ImageUploadSheet';
import type { UploadedPicture } from './uploadPhotos';

interface Options {
  /** 9 when absent. */
  limit?: number;
  /** Ids or addresses of the photos that the form begins with. */
  stored?: readonly string[];
  /** Photos are taken on the screen `CommonUploadImage` under this title; without one `ImageUploadSheet` opens. */
  pageTitle?: string;
  /** Of the photos that the screen takes. */
  pictureOptions?: { width: number };
  /** How the sheet asks and uploads. */
  sheet?: Pick<ImageUploadOptions, 'asksForBoth' | 'tellsLeftOut' | 'takesSeveral'>;
}

/** A photo's id is what its address has after the host of pictures. */
function pictureOf(idOrAddress: string): UploadedPicture {
  const host = config.getDomain()?.IMG ?? '';
  const id = idOrAddress.replace(host, '');
  return { id, path: /^\w+:/.test(idOrAddress) ? idOrAddress : host + id };
}

/**
 * The photos of a form.
 *
 * `const photos = usePhotos({ limit: 5, pageTitle: '上传附件' });`
 * `<PhotoBlock {...photos.block} />` … `send({ imageIds: photos.ids })`
 */
export function usePhotos({ limit = 9, stored = [], pageTitle, pictureOptions, sheet }: Options = {}) {
  const [pictures, setPictures] = useState(() => stored.map(pictureOf));
  const paths = pictures.map(({ path }) => path);

  const onAdd = () => {
    if (pageTitle === undefined) {
      return ImageUploadSheet.show({
        ...sheet,
        imageArray: pictures,
        limitNum: limit,
        isBackImageId: true,
        callBackFun: setPictures,
      });
    }
    NavigationService.goPage(
      {
        pageTitle,
        pictureOptions,
        maxLength: limit - pictures.length,
        goBack: (photos) =>
          setPictures((held) => [...held, ...photos.map(({ id, httpPath }) => ({ id, path: httpPath }))]),
      },
      'CommonUploadImage',
    );
  };

  return {
    ids: pictures.map(({ id }) => id),
    /** Their addresses. */
    paths,
    /** Replaces them, by ids or addresses, once the form's record has come. */
    hold: (photos: readonly string[]) => setPictures(photos.map(pictureOf)),
    /** For `PhotoBlock`. */
    block: {
      photos: paths,
      limit,
      onAdd,
      onRemove: (removed: number) => setPictures((held) => held.filter((_, index) => index !== removed)),
    },
  };
}
