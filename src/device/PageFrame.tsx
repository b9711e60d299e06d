import { useImperativeHandle, useRef } from 'react';
import { Linking, StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { mayOpenOutside, originOf } from '@/core/utils/webAddress';
import type { PageFrameProps } from './pageFrameTypes';

/** A web page that can tell the app texts, and no more. */
export function PageFrame({
  url,
  isOwn,
  onEnd,
  onCanGoBack,
  onMessage,
  agent,
  script,
  bounces = false,
  ref,
}: PageFrameProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({ goBack: () => view.current?.goBack() }));

  return (
    <WebView
      ref={view}
      source={{ uri: url }}
      style={styles.frame}
      applicationNameForUserAgent={agent}
      // What a script gives back must be something the phone can hand over.
      injectedJavaScript={script && `${script}\ntrue;`}
      allowsInlineMediaPlayback
      bounces={bounces}
      cacheEnabled={false}
      // Every address is asked about below; one that is not listed here would open outside unasked.
      originWhitelist={['*']}
      allowFileAccess={false}
      setSupportMultipleWindows={false}
      onShouldStartLoadWithRequest={({ url: address, isTopFrame }) => {
        if (isOwn(address) || (!isTopFrame && address.startsWith('about:'))) return true;
        if (mayOpenOutside(address)) Linking.openURL(address).catch(() => undefined);
        return false;
      }}
      onLoad={() => onEnd(true)}
      onError={() => onEnd(false)}
      onLoadProgress={({ nativeEvent }) => onCanGoBack(nativeEvent.canGoBack)}
      onNavigationStateChange={({ canGoBack }) => onCanGoBack(canGoBack)}
      onMessage={({ nativeEvent: { data, title, url: speaker } }) =>
        onMessage({ data, title, isFromOwnHost: originOf(speaker) === originOf(url) })
      }
    />
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 } });
