import type { LogoMark, StampOptions, TextMark } from '@/device/imageMarker';
import type { Photo } from '@/device/photos';

export interface Stamps {
  textOption?: TextMark & StampOptions;
  /** Without `markerSrc` there is no logo. */
  imageOption?: Partial<LogoMark> & StampOptions;
  /** The width of a photo on which the stamps have the size they are given. */
  width: number;
}

/** Stamps photos one after the other; the first that fails fails them all. */
export async function setWatermark<P extends Photo>(photos: P[], stamps: Stamps) {
  const stamped: P[] = [];
  for (const photo of photos) {
    const url = await stamp(photo, stamps);
    stamped.push({ ...photo, url, watermarkImageUrl: url });
  }
  return stamped;
}

async function stamp({ url, width }: Photo, { textOption, imageOption, width: reference }: Stamps) {
  const { markLogo, markText } = await import('@/device/imageMarker');
  const scale = width ? width / reference : 1;
  let address = url;
  if (textOption?.text) {
    address = await markText(address, { ...textOption, fontSize: textOption.fontSize * scale });
  }
  if (imageOption?.markerSrc) {
    const { markerSrc, position = 'bottomRight', markerScale = 0.1 } = imageOption;
    address = await markLogo(address, { ...imageOption, markerSrc, position, markerScale: markerScale * scale });
  }
  return address;
}
