/*
 * Shows the privacy policy from the static host inside the app's page frame. The frame also gets a
 * script that adds a viewport tag, sets the body's font size, line height and padding in scaled
 * sizes, and stretches the pictures to the full width.
 */
import { Page } from '@/component/shared/page/Page';
import { WebFrame } from '@/component/shared/page/WebFrame';
import { path } from '@/core/api/path';
import { config } from '@/core/config';
import { DeviceInfo } from '@/core/DeviceInfo';
import { scaleSize, setSpText } from '@/core/metrics';

/** The page is made for computers as well: on a phone it gets the sizes of the app's own texts. */
const fitToPhone = () => `
  const viewport = document.createElement('meta');
  viewport.name = 'viewport';
  viewport.content = 'width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no';
  document.head.appendChild(viewport);
  document.body.style.fontSize = '${setSpText(28)}px';
  document.body.style.lineHeight = '${setSpText(50)}px';
  document.body.style.padding = '${scaleSize(32)}px ${scaleSize(24)}px';
  for (const picture of document.images) picture.style.width = '100%';`;

export default function Privacy() {
  // The app's version travels with the address, so the policy page can tell which version asks.
  const address = config.staticHost + path('/feresource/policy.html', { version: DeviceInfo.version });
  return (
    <Page title="管家隐私政策">
      <WebFrame url={address} script={fitToPhone()} />
    </Page>
  );
}
