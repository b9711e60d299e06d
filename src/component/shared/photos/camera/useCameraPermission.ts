import { useCallback, useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { surroundings } from '@/core/surroundings';
import { onForeground } from '@/device/foreground';
import { askForSettings, checkMultiplePermission, hasPermissions, permissions } from '@/device/permissions';

const REFUSED = '请您开启相机和相册权限';

export const permissionsTips = () => askForSettings('请前往设置中打开相机和相册权限');

/**
 * Whether camera and album may be used, and the way to ask for them; undefined until it is known. Whoever only
 * reads codes needs no album.
 */
export function useCameraPermission(needed: 'useCamera' | 'scanCodes' = 'useCamera') {
  const [isPermissions, setPermissions] = useState<boolean>();

  const checkPermissions = useCallback(
    (granted?: () => void) =>
      checkMultiplePermission(
        permissions[needed],
        () => {
          setPermissions(false);
          surroundings.showMessage(REFUSED);
        },
        () => {
          setPermissions(true);
          granted?.();
        },
        () => {
          setPermissions(false);
          permissionsTips();
        },
      ),
    [needed],
  );

  useEffect(() => {
    checkPermissions();
    // Closing the system's question is a return to the foreground too: asking here would never end.
    return onForeground(async () => setPermissions(await hasPermissions(permissions[needed])));
  }, [checkPermissions, needed]);

  // A browser needs no permission to pick a file; a phone asks for camera and album at once.
  const isAlbumFree = Platform.OS === 'web';
  return {
    isPermissions,
    isAlbumPermitted: isAlbumFree || isPermissions,
    checkAlbum: isAlbumFree ? (open: () => void) => open() : checkPermissions,
  };
}
