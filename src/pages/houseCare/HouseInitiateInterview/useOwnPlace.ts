/*
 * Gives the device's position, undefined until one has been found. A run checks the location
 * permission first: if it is granted, locate asks for the position, and if not, a dialog leads to
 * the settings or closes the screen. Once place is set, the condition given to useRunOnReturn
 * turns false.
 */
import { useEffect, useRef, useState } from 'react';
import { Dialog, Toast } from '@/component/PQComponent';
import { useRunOnReturn } from '@/component/shared/page/useRunOnReturn';
import { useScreen } from '@/core/hooks/useScreen';
import { latestOnly } from '@/core/latestOnly';
import { surroundings } from '@/core/surroundings';
import type { Coordinate } from '@/device/mapTypes';
import { checkMultiplePermission, permissions } from '@/device/permissions';
import { currentPlace } from '@/device/position';
import { openAppSettings } from '@/device/systemPermissions';

/** Where the agent is; asked again whenever he comes back to the app without having been found. */
export function useOwnPlace() {
  const { closeScreen } = useScreen();
  const [place, setPlace] = useState<Coordinate>();
  const latest = useRef(latestOnly()).current;
  // Cancelled on unmount, so that a position arriving late sets no state.
  useEffect(() => latest.cancel, [latest]);

  const askForSettings = () => {
    // A further run may end here while a dialog is still open; a second one is not stacked on it.
    if (Dialog.dialogSibling) return;
    Dialog.show({
      type: 'confirm',
      title: '提示',
      content: '请前往设置中打开定位权限',
      onConfirm: () => void setTimeout(openAppSettings, 300),
      onCancel: closeScreen,
    });
  };
  const locate = async () => {
    const isWanted = latest.begin();
    const endLoading = surroundings.showLoading();
    // A failure becomes undefined, so that one branch below handles both an error and an empty
    // answer.
    const found = await currentPlace().catch(() => undefined);
    if (!isWanted()) return;
    endLoading();
    if (found) setPlace(found);
    else Toast.fail('请打开手机定位功能');
  };

  useRunOnReturn(!place, async () => {
    // The callback only notes the grant; locating is awaited afterwards, so this run lasts until
    // the position is settled.
    let isAllowed = false;
    const allow = () => {
      isAllowed = true;
    };
    await checkMultiplePermission(permissions.locationInUse, '请开启定位权限', allow, askForSettings);
    if (isAllowed) await locate();
  });
  return place;
}
