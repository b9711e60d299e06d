import Marker, { ImageFormat, type MarkerResult, Position, type ShadowLayerStyle } from 'react-native-image-marker';

type Place = keyof typeof Position;

export interface TextMark {
  /** Its lines are parted by line breaks. */
  text: string;
  position: Place;
  color: string;
  fontSize: number;
  shadowStyle?: ShadowLayerStyle;
}

export interface LogoMark {
  /** A picture of the app or an address. */
  markerSrc: unknown;
  position: Place;
  markerScale: number;
}

/** What both kinds of stamp may also set. */
export interface StampOptions {
  /** Of the picture that is written on. */
  scale?: number;
  /** From 0 to 100. */
  quality?: number;
}

const EDGE = '2%';

const common = ({ scale = 1, quality = 100 }: StampOptions, address: string) => ({
  backgroundImage: { src: { uri: address }, scale },
  quality,
  saveFormat: ImageFormat.jpg,
});

/** Writes a text onto a picture; gives the address of the new one. */
export async function markText(
  address: string,
  { text, position, color, fontSize, shadowStyle, ...rest }: TextMark & StampOptions,
) {
  const written = await Marker.markText({
    ...common(rest, address),
    watermarkTexts: [
      {
        text,
        position: { position: Position[position], edgeInset: EDGE },
        style: { color, fontSize, shadowStyle },
      },
    ],
  });
  return toAddress(written);
}

/** Draws a logo onto a picture; gives the address of the new one. */
export async function markLogo(
  address: string,
  { markerSrc, position, markerScale, ...rest }: LogoMark & StampOptions,
) {
  const drawn = await Marker.markImage({
    ...common(rest, address),
    watermarkImages: [
      { src: markerSrc, scale: markerScale, position: { position: Position[position], edgeInset: EDGE } },
    ],
  });
  return toAddress(drawn);
}

/** Phones give a path. */
const toAddress = ({ uri }: MarkerResult) => uri.replace(/^\//, 'file:///');
