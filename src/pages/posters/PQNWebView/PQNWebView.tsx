/*
 * Fills the screen with a web page, in the native view where the platform has one and otherwise in
 * WebFrame. Title and share requests reach the state through app events, and WebFrame messages are
 * turned into those same events, so one pair of listeners handles them. A share request sets
 * shared, which opens the sheet, and closing the sheet clears it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FloatingHeader } from '@/component/shared/page/FloatingHeader';
import { WebFrame } from '@/component/shared/page/WebFrame';
import { events, useEvent } from '@/core/events';
import { useWholeScreen } from '@/core/hooks/useWholeScreen';
import { mayKnowUser } from '@/core/ownAddress';
import type { ScreenProps } from '@/core/routes';
import { NativePage } from '@/device/nativePage';
import type { PageMessage } from '@/device/pageFrameTypes';
import { PageShareSheet } from './PageShareSheet';
import { readPageWords } from './readPageWords';
import { type SharedPage, sharedPage } from './sharedPage';

/** A web page over the whole screen, which can ask to be shared. */
export default function PQNWebView({ params: { url = '' } }: ScreenProps<{ url?: string }>) {
  const [title, setTitle] = useState('');
  const [shared, setShared] = useState<SharedPage>();
  useWholeScreen();
  useEvent('nativeTitle', setTitle);
  // Receives the latest title and address along with what the page asked for.
  useEvent('jsOpenShareMod', (asked) => setShared(sharedPage(asked, { title, url })));

  const passOn = ({ data, isFromOwnHost }: PageMessage) => {
    // Both conditions must hold, the sender's host and the address this screen was opened with;
    // otherwise the message is dropped unread.
    if (!isFromOwnHost || !mayKnowUser(url)) return;
    const { nativeTitle, jsOpenShareMod } = readPageWords(data);
    // Compared with undefined so that an empty title is passed on too.
    if (nativeTitle !== undefined) events.emit('nativeTitle', nativeTitle);
    if (jsOpenShareMod) events.emit('jsOpenShareMod', jsOpenShareMod);
  };

  return (
    <View style={styles.screen}>
      {NativePage ? (
        <NativePage URLString={url} style={styles.page} />
      ) : (
        url !== '' && <WebFrame url={url} onMessage={passOn} />
      )}
      <FloatingHeader />
      <PageShareSheet shared={shared} onClosed={() => setShared(undefined)} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#FFFFFF' },
  page: { flex: 1 },
});
