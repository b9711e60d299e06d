/*
 * Checks the permission once on mount and keeps two flags, one for the bar and one for the dialog,
 * which the screen renders from. A failed check is swallowed and leaves both false.
 */
import { useEffect, useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { AppStorage } from '@/core/AppStorage';
import { isPushAllowed } from '@/device/pushPermission';
import { openAppSettings } from '@/device/systemPermissions';

const ASKED = 'pushNoticeShown';

/** Reminds a user whose phone shows no notifications: once in a dialog, afterwards in a bar only. */
export function usePushNotice() {
  const [isShowTips, setShowTips] = useState(false);
  const [isAsking, setAsking] = useState(false);

  useEffect(() => {
    // Cleared on unmount, so a late answer neither sets state nor uses up the single dialog.
    let isOpen = true;
    const checkPushEnable = async () => {
      if ((await isPushAllowed()) || !isOpen) return;
      setShowTips(true);
      // Read before the save below; the other way round the dialog would never show.
      setAsking(!AppStorage.get(ASKED));
      AppStorage.save(ASKED, true);
    };
    checkPushEnable().catch(() => undefined);
    return () => {
      isOpen = false;
    };
  }, []);

  const pushToOpen = async () => {
    try {
      await openAppSettings();
      // Reached only when the settings opened; after a failure the bar stays for another try.
      setShowTips(false);
    } catch {
      Toast.show('打开设置失败，请自行前往打开');
    }
  };

  return {
    isShowTips,
    hideTips: () => setShowTips(false),
    isAsking,
    stopAsking: () => setAsking(false),
    pushToOpen,
  };
}
