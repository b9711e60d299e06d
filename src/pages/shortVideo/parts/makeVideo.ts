import { NavigationService } from '@/core/NavigationService';
import { surroundings } from '@/core/surroundings';
import { askForSettings, checkMultiplePermission, permissions } from '@/device/permissions';
import { pickFilm } from '@/device/photos';

/** A film as the release sheet takes it over. */
export interface PickedVideo {
  /** Its path on this device. */
  videoObsPath: string;
  localIdentifier: string;
  /** Of a picture out of it; empty when none could be taken. */
  videoCover: string;
  videoName: string;
  /** In seconds. */
  duration: number;
}

async function pickAndRelease() {
  const film = await pickFilm({ isMp4: true });
  if (!film) return;
  const { url, localIdentifier, still, name, duration } = film;
  const videoObsPath = url.replace(/^file:\/\//, '');
  if (!videoObsPath) return surroundings.showMessage('文件不可用');
  const video: PickedVideo = { videoObsPath, localIdentifier, videoCover: still, videoName: name, duration };
  NavigationService.goPage({ video }, 'ReleaseSheet');
}

let openedAt = 0;

/** Lets the user pick a film of the phone, and opens the sheet that publishes it. */
export async function makeVideo() {
  // A second tap would open a second picker.
  if (Date.now() - openedAt < 1000) return;
  openedAt = Date.now();
  await checkMultiplePermission(permissions.useCamera, '请您开启相机和相册权限', pickAndRelease, () =>
    askForSettings('请前往设置中打开相机和相册权限'),
  );
}
