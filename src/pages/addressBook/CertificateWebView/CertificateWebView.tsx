/*
 * Opens a web page for a company and closes the screen when that page reports that the user is
 * done. `addressOf` picks the request that yields the address, and the injected script gives the
 * page a function that posts a message back. That message, the title bar and the back key all end
 * in `leave`.
 */
import { useRef } from 'react';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { WebFrame, type WebFrameHandle } from '@/component/shared/page/WebFrame';
import { events } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { useScreen } from '@/core/hooks/useScreen';
import type { ScreenProps } from '@/core/routes';
import { useBackKey } from '@/device/useBackKey';
import { certificationApi } from '@/services/certificationService';

interface Params {
  companyId?: string;
  companyName?: string;
  certStatus?: number;
  authStatus?: number;
  title?: string;
}

/**
 * Written into the script and compared in `onMessage`, so both sides of the exchange share one
 * value.
 */
const LEAVES = 'Certificate';

/** Fits the page to the phone, and gives it the function by which it says that the user is done. */
const script = `
  const viewport = document.createElement('meta');
  viewport.name = 'viewport';
  viewport.content = 'initial-scale=1, maximum-scale=1, user-scalable=no, width=device-width';
  document.head.appendChild(viewport);
  window.detailLink = () => window.ReactNativeWebView.postMessage('${LEAVES}');`;

/**
 * The order of the checks decides: `certStatus` 1 wins whatever `authStatus` is. 100 with 0 asks
 * for the authorisation, while 100 with 1, or no status at all, falls through to the real-name
 * request.
 */
function addressOf({ companyId = '', companyName = '', certStatus, authStatus }: Params) {
  if (certStatus === 1) return certificationApi.getCompanyCert(companyId);
  if (certStatus === 100 && authStatus === 0) return certificationApi.getCompanyAuth(companyId);
  return certificationApi.postCompanyRealName({ companyId, companyName });
}

/** The platform's page for the next step of a company: its certification, how that goes on, or its authorisation. */
export default function CertificateWebView({ params }: ScreenProps<Params>) {
  const frame = useRef<WebFrameHandle>(null);
  const { closeScreen } = useScreen();
  const address = useLoad(() => addressOf(params), [params.companyId], { isOnce: true });

  // Tells the listeners to refresh on every way out, because the state may have changed even if
  // the page never reported back.
  const leave = () => {
    closeScreen();
    events.emit('refreshCompanysCertificateList', {});
    events.emit('refreshCompanysCertificateStatus', {});
  };
  // Steps back inside the web page first and leaves once there is nothing to go back to. While the
  // address is still loading there is no frame, so the key leaves at once. `true` marks the key
  // press as handled.
  useBackKey(() => {
    if (!frame.current?.goBack()) leave();
    return true;
  });

  return (
    <Page title={params.title} backClick={leave}>
      <LoadedRecord load={address} skeleton="smallList">
        {(url) => (
          <WebFrame
            ref={frame}
            url={url}
            script={script}
            onMessage={({ data, isFromOwnHost }) => {
              // Both conditions must hold: the same text from a page on another host doesn't close
              // the screen.
              if (isFromOwnHost && data === LEAVES) leave();
            }}
          />
        )}
      </LoadedRecord>
    </Page>
  );
}
