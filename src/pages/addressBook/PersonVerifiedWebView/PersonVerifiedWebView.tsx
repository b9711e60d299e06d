/*
 * Fetches the address of a web page for the user, shows it in a frame and takes care of the way
 * out. The back button in the header leaves at once, while the back key first tries to step back
 * inside the frame. Leaving may bring up a reminder, then closes the screen, and only then sends
 * the two refresh events and calls `callBack`.
 */
import { useRef } from 'react';
import { RealNameNotice } from '@/component/shared/overlays/RealNameNotice';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { WebFrame, type WebFrameHandle } from '@/component/shared/page/WebFrame';
import { AppStorage } from '@/core/AppStorage';
import { events } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { useLoad } from '@/core/hooks/useLoad';
import { useScreen } from '@/core/hooks/useScreen';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { useBackKey } from '@/device/useBackKey';
import { certificationApi } from '@/services/certificationService';
import { personalCenterApi } from '@/services/personalCenterService';

/** Whether somebody who must prove who he is has at least begun; without an answer nobody is held up. */
async function hasBegun(userId: string) {
  const { isShowForceRealNameModal, isOpeningRealNameAuthority } = AppStorage.get('Authenticate') ?? {};
  // Both flags have to be set before anything is asked of the server; if either is missing, the
  // user may go without a request.
  if (!isShowForceRealNameModal || !isOpeningRealNameAuthority) return true;
  try {
    // A missing person and a status of 0 both count as not begun.
    return Boolean((await personalCenterApi.getPersonDetail(userId))?.status);
  } catch {
    return true;
  }
}

/** The platform's page on which the user proves who he is. */
export default function PersonVerifiedWebView({ params: { callBack } }: ScreenProps<{ callBack?: () => unknown }>) {
  const frame = useRef<WebFrameHandle>(null);
  const { closeScreen } = useScreen();
  const [, run] = useBusy();
  const userId = AppStorage.get('Id') ?? '';
  const address = useLoad(
    () => certificationApi.getPersonVerified({ userId, userName: AppStorage.get('Name') ?? '', verifiedWay: 9 }),
    [userId],
    { isOnce: true },
  );

  const leave = () =>
    run(async () => {
      // `hasBegun` turns a failed request into true, so a failure there does not stop the closing
      // below.
      if (!(await hasBegun(userId))) RealNameNotice.show();
      closeScreen();
      events.emit('RefreshAuthenticationStatus');
      events.emit('refreshUserInfo');
      callBack?.();
    });
  useBackKey(() => {
    // Until the address has loaded there is no frame, so `goBack` gives undefined and the key
    // leaves the screen.
    if (!frame.current?.goBack()) leave();
    return true;
  });

  return (
    <Page
      title="实名认证"
      backClick={leave}
      rightTitle="其他方式"
      rightClick={() => NavigationService.goPage({}, 'CertificationMethod')}
    >
      <LoadedRecord load={address} skeleton="smallList">
        {(url) => <WebFrame ref={frame} url={url} />}
      </LoadedRecord>
    </Page>
  );
}
