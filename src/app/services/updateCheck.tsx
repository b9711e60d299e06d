import { Toast } from '@/component/PQComponent';
import { overlaySlot } from '@/component/PQComponent/overlay/overlays';
import { DeviceInfo } from '@/core/DeviceInfo';
import { Device } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { isTrustedSource } from '@/core/trustedSource';
import { versionTagOf } from '@/core/versionTag';
import { onForeground } from '@/device/foreground';
import { hideSplashScreen } from '@/device/splashScreen';
import { installUpdate } from '@/device/updateInstaller';
import { systemApi, type UpdateCheckReply } from '@/services/systemService';
import { UpdateModal } from './UpdateModal';

const dialog = overlaySlot({ layer: 'update' });
/** Declined, or on its way: no more offers until the app starts again. */
let isCancelUpdate = false;

/** Offers a newer version, now and on every return to the app. */
export function offerUpdates() {
  checkUpdate();
  onForeground(() => {
    if (!isCancelUpdate) checkUpdate();
  });
}

async function checkUpdate() {
  const { version } = DeviceInfo;
  try {
    const reply = await systemApi.checkUpdate({
      appVersion: version,
      versionTag: versionTagOf(version),
      platform: Device.isiOS ? 'iOS' : 'Android',
    });
    if (!reply.update) return dialog.clear();
    // An answer that comes late must not bring a declined offer back.
    if (!isCancelUpdate) updateApp(reply);
    if (reply.mandatoryLogin) setTimeout(NavigationService.resetToLoginPage, 500);
  } catch {
    hideSplashScreen();
  }
}

function updateApp({ currentVersion, memo, url, force }: UpdateCheckReply) {
  const closeUpdateModal = () => {
    isCancelUpdate = true;
    dialog.clear();
  };
  const androidUpdateApp = async () => {
    // The offer stays, and comes again.
    if (!isTrustedSource(url)) return Toast.fail('下载失败');
    try {
      await installUpdate(url);
    } catch {
      return Toast.fail('下载失败');
    }
    if (!force) closeUpdateModal();
  };
  const offer = (
    <UpdateModal
      title={`发现新版本V${currentVersion}`}
      content={memo}
      isForce={force}
      updateBtnClick={Device.isiOS ? () => openAppStore(url) : androidUpdateApp}
      cancelBtnClick={closeUpdateModal}
    />
  );
  if (dialog.live) dialog.update(offer);
  else dialog.show(offer);
}

/** The offer stays: whoever comes back without the new version gets it again. */
const openAppStore = (address: string) =>
  installUpdate(address).catch(() => Toast.show('打开AppStore失败，请自行打开AppStore更新'));
