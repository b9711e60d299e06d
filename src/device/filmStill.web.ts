/*
 * Loads the film into a video element outside the page, seeks, draws that frame on a canvas and
 * gives a blob address of the JPEG.
 */
import type * as phone from './filmStill';

const WIDTH = 1080;

const event = (video: HTMLVideoElement, name: string) =>
  new Promise((resolve, reject) => {
    video.addEventListener(name, resolve, { once: true });
    video.addEventListener('error', reject, { once: true });
  });

export const takeStill: typeof phone.takeStill = async (address, seconds) => {
  const video = document.createElement('video');
  // Listening starts before the source is set, so the event cannot slip by.
  const loaded = event(video, 'loadeddata');
  Object.assign(video, { muted: true, playsInline: true, preload: 'auto', src: address });
  await loaded;
  const found = event(video, 'seeked');
  video.currentTime = seconds;
  await found;

  const { videoWidth, videoHeight } = video;
  // It only shrinks: a width of 2160 gives 0.5, one of 720 stays at 1.
  const scale = Math.min(WIDTH / videoWidth, 1);
  const canvas = Object.assign(document.createElement('canvas'), {
    width: Math.round(videoWidth * scale),
    height: Math.round(videoHeight * scale),
  });
  canvas.getContext('2d')?.drawImage(video, 0, 0, canvas.width, canvas.height);
  const picture = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', 0.8));
  if (!picture) throw new Error('The film shows no picture.');
  // The picture stays in memory until this address is revoked.
  return URL.createObjectURL(picture);
};
