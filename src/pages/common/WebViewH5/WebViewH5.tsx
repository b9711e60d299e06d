/*
 * Shows a web page in a frame and listens to the messages it posts. Each message goes through
 * `readPageMessage`; it may change the header's title and then open a screen of the app. The back
 * button asks the frame to go back first, and closes the screen only if that yields nothing
 * truthy.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Header } from '@/component/PQComponent/Header';
import { WebFrame, type WebFrameHandle } from '@/component/shared/page/WebFrame';
import { useScreen } from '@/core/hooks/useScreen';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import type { PageMessage } from '@/device/pageFrameTypes';
import { readPageMessage } from './readPageMessage';

/** A web page under a title. It may ask for a screen of the app. */
export default function WebViewH5({ params }: ScreenProps<{ url?: string; title?: string }>) {
  // Has no setter, so later params do not change the address.
  const [url] = useState(params.url ?? '');
  const [title, setTitle] = useState(params.title ?? '');
  const frame = useRef<WebFrameHandle>(null);
  const { closeScreen } = useScreen();

  const onMessage = (message: PageMessage) => {
    const asked = readPageMessage(message);
    if (!asked) return;
    if (asked.title) setTitle(asked.title);
    const { navigation } = NavigationService;
    // An unknown name opens nothing, though the title above has already been taken over.
    if (navigation?.knows(asked.routeName)) navigation.navigate(asked.routeName, asked.params);
  };

  return (
    <View style={styles.screen}>
      <Header title={title} backClick={() => frame.current?.goBack() || closeScreen()} />
      <WebFrame ref={frame} url={url} onMessage={onMessage} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: '#FFFFFF' } });
