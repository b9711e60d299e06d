/*
 * Shows a web page in a frame, with a back button that steps back inside the page first and closes
 * the screen when goBack gives nothing truthy.
 */
import { useRef, useState } from 'react';
import { Page } from '@/component/shared/page/Page';
import { WebFrame, type WebFrameHandle } from '@/component/shared/page/WebFrame';
import { useScreen } from '@/core/hooks/useScreen';
import type { ScreenProps } from '@/core/routes';
import { billAddress } from './billAddress';

/** What the agent has done this year, on a web page. */
export default function AnnualBillWebView({ params }: ScreenProps<{ title?: string; url?: string }>) {
  // Worked out once on mount, so a later render cannot change the address under the open page.
  const [url] = useState(() => billAddress(params.url ?? ''));
  const frame = useRef<WebFrameHandle>(null);
  const { closeScreen } = useScreen();
  return (
    <Page title={params.title} backClick={() => frame.current?.goBack() || closeScreen()}>
      <WebFrame ref={frame} url={url} />
    </Page>
  );
}
