import { useState } from 'react';
import { checkMultiplePermission, permissions } from '@/device/permissions';
import { openAppSettings } from '@/device/systemPermissions';
import type { ConfirmModalProps } from '../overlays/ConfirmModal';

/**
 * Runs what saves pictures once the phone's album may be used; where the system asks no more, it leads to the settings.
 * `const { withAlbum, question } = useAlbumAccess(); … <ConfirmModal {...question} />`
 */
export function useAlbumAccess() {
  const [isBlocked, setBlocked] = useState(false);
  const question: ConfirmModalProps = {
    modalVisible: isBlocked,
    type: 'confirm',
    content: '请前往设置中打开相册存储权限',
    onClose: () => setBlocked(false),
    rightBtnClick: openAppSettings,
  };
  return {
    withAlbum: (save: () => void) =>
      checkMultiplePermission(permissions.savePhotos, '请开启相册存储权限', save, () => setBlocked(true)),
    question,
  };
}
