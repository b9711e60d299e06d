/*
 * Shows the HTML in a web view that does not scroll and grows with its content. The page measures
 * itself: the injected script posts the body's height at each change, `onMessage` stores it, and
 * the style follows.
 */
import { memo, useState } from 'react';
import { Linking } from 'react-native';
import { WebView } from 'react-native-webview';
import { type HtmlFrameProps, htmlPage } from './htmlPage';

const tellHeight = `new ResizeObserver(() => ReactNativeWebView.postMessage(String(document.body.offsetHeight))).observe(document.body); true;`;

/** HTML that came from a server, as high as its content. Links open outside the app. */
export const HtmlFrame = memo(function HtmlFrame({ html, look }: HtmlFrameProps) {
  // One pixel until the first report, and again for a report of 0 or no number.
  const [height, setHeight] = useState(1);
  return (
    <WebView
      source={{ html: htmlPage(html, look) }}
      style={{ height, flex: 0, backgroundColor: 'transparent' }}
      originWhitelist={['*']}
      scrollEnabled={false}
      setSupportMultipleWindows={false}
      injectedJavaScript={tellHeight}
      onMessage={({ nativeEvent }) => setHeight(Number(nativeEvent.data) || 1)}
      onShouldStartLoadWithRequest={({ url }) => {
        // Other schemes, such as `tel:`, are refused without being opened.
        if (!/^https?:/.test(url)) return url.startsWith('about:') || url.startsWith('data:');
        Linking.openURL(url).catch(() => undefined);
        return false;
      }}
    />
  );
});
