/*
 * Shows a support page in a web frame and opens the chats it asks for. A message from the page is
 * turned into a request by readChatRequest, the request into an action for a single or a group
 * chat, and that action is dispatched. Addresses with the same origin as the page count as its
 * own.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Header } from '@/component/PQComponent/Header';
import { StatusBarHeight } from '@/component/PQComponent/StatusBar';
import { WebFrame, type WebFrameHandle } from '@/component/shared/page/WebFrame';
import { config } from '@/core/config';
import { useScreen } from '@/core/hooks/useScreen';
import { windowSize } from '@/core/metrics';
import { originOf } from '@/core/utils/webAddress';
import type { PageMessage } from '@/device/pageFrameTypes';
import { imActions } from '@/im/imActions';
import { imGroupActions } from '@/im/imGroupActions';
import { useAppDispatch } from '@/store/appStore';
import { readChatRequest } from './readChatRequest';

const DESIGN_WIDTH = 375;

/** A page of the network that lets its reader start chats. */
export default function ImBridgeWebPage() {
  const dispatch = useAppDispatch();
  const frame = useRef<WebFrameHandle>(null);
  const { closeScreen } = useScreen();
  // The padding shrinks as the window widens. With a status bar of 24 it is 24 at a width of 375,
  // 12 at 562.5 and 0 from 750 on, where Math.max stops it from turning negative.
  const offset = Math.max(0, StatusBarHeight * (2 - windowSize().width / DESIGN_WIDTH));
  const url = `${config.getDomain()?.H5_C}/support`;

  const onMessage = ({ data, isFromOwnHost }: PageMessage) => {
    // Messages from other hosts are dropped before they are parsed.
    const request = isFromOwnHost && readChatRequest(data);
    if (!request) return;
    const opening =
      request.kind === 'chat'
        ? imActions.createImSession(request.peer, undefined, request.house)
        : imGroupActions.createImGroupSession(request.group);
    // A chat that fails to open leaves the reader on the page without a notice.
    dispatch(opening)?.catch(() => undefined);
  };

  // Back goes to the frame first; the screen closes when goBack returns a falsy value or the frame
  // is not there yet.
  return (
    <View style={[styles.screen, { paddingTop: offset }]}>
      <Header title="找人帮忙" showStatusBar={false} backClick={() => frame.current?.goBack() || closeScreen()} />
      <WebFrame ref={frame} url={url} isOwn={(address) => originOf(address) === originOf(url)} onMessage={onMessage} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: '#FFFFFF' } });
