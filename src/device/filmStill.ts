import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { createVideoPlayer } from 'expo-video';

/** As wide as a phone shows it. */
const WIDTH = 1080;

/** Takes a picture out of a film of this device, so many seconds into it, and gives the picture's address. */
export async function takeStill(address: string, seconds: number) {
  const player = createVideoPlayer(address);
  try {
    const [still] = await player.generateThumbnailsAsync(seconds);
    const drawing = ImageManipulator.manipulate(still);
    if (still.width > WIDTH) drawing.resize({ width: WIDTH });
    const picture = await drawing.renderAsync();
    return (await picture.saveAsync({ format: SaveFormat.JPEG, compress: 0.8 })).uri;
  } finally {
    player.release();
  }
}
