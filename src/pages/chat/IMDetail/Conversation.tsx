/*
 * Puts one open chat together: title, message list, sign-in line, an optional house offer,
 * composer and report dialog. Messages and the current session come from the store, while the
 * panel and the report dialog are local state. The composer and the house offer both reach the
 * list through one scroll function, and a tap on the messages closes the panel. What the list
 * reports as seen is passed on for read receipts, except in groups.
 */
import { useCallback, useMemo, useRef, useState } from 'react';
import { Keyboard, Pressable, StyleSheet } from 'react-native';
import { dialOrShow } from '@/component/shared/contact/dialOrShow';
import { ReportQuestion } from '@/component/shared/overlays/ReportQuestion';
import { Page } from '@/component/shared/page/Page';
import { useEvent } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import type { HouseShareInfo } from '@/im/actions/opening';
import type { ChatItem, PictureItem } from '@/im/chatItem';
import type { SessionInfo } from '@/im/imReducer';
import { CONVERSATION_TYPE } from '@/im/messageTypes';
import { ownUser } from '@/im/ownUser';
import { ReadStatusInstance } from '@/im/ReadStatusInstance';
import { appStore, useAppSelector } from '@/store/appStore';
import { ChatMessageRow } from '../messages/ChatMessageRow';
import { Composer, type ComposerPanel } from './Composer';
import { ChatActionButton, ChatTitle } from './header';
import { MessageList, type MessageListHandle } from './MessageList';
import { PendingHouse } from './PendingHouse';
import { SenderAvatar } from './SenderAvatar';
import { SignInLine } from './SignInLine';
import { useBusyMark } from './useBusyMark';
import { useEarlierMessages } from './useEarlierMessages';
import { useGroupMembers } from './useGroupMembers';
import { useOpenChat } from './useOpenChat';

interface Props {
  opened: SessionInfo & { isCreate?: boolean };
  house?: HouseShareInfo;
}

export function Conversation({ opened, house }: Props) {
  const { conversationId, conversationType } = opened;
  const isGroup = conversationType === CONVERSATION_TYPE.group;
  const messages = useAppSelector(({ im }) => im.imMsgArr);
  const { name, extras, avatar, account } = useCurrentSession(opened);
  const [isReporting, setIsReporting] = useState(false);
  // ownUser is passed as an initialiser, so it runs on the first render and its result stays for
  // as long as the chat is mounted.
  const [own] = useState(ownUser);
  // Kept here and not in the composer, because a tap on the messages has to close the panel too.
  const [panel, setPanel] = useState<ComposerPanel>();
  const list = useRef<MessageListHandle>(null);
  // Looks the list up when called, so it keeps one identity and does nothing while no list is
  // mounted.
  const scrollToNewest = useCallback(() => list.current?.scrollToNewest(), []);

  useOpenChat(opened);
  useBusyMark();
  const members = useGroupMembers(conversationId, isGroup);
  const earlier = useEarlierMessages(opened);
  useEvent('imPreViewPhoto', showPicture);

  // A group passes no partner avatar, since its messages come from several senders.
  const renderAvatar = useCallback(
    (item: ChatItem) => (
      <SenderAvatar sender={item.user} own={own} partnerAvatar={isGroup ? undefined : avatar} members={members} />
    ),
    [isGroup, own, avatar, members],
  );
  // Depends on renderAvatar, so a change of members or of the partner's avatar gives the list a
  // new render function and reaches rows already drawn.
  const renderMessage = useCallback(
    (item: ChatItem, older?: ChatItem) => (
      <ChatMessageRow item={item} older={older} isGroup={isGroup} renderAvatar={renderAvatar} onPhone={dialOrShow} />
    ),
    [isGroup, renderAvatar],
  );
  // Wraps the messages in the shape of a list's viewable items, which is what the receipt call is
  // given. A rejected call is dropped, so a failed receipt does not disturb the reader.
  const tellThatRead = useCallback(
    (seen: ChatItem[]) => {
      if (isGroup) return;
      const rows = seen.map((item) => ({ isViewable: true, item }));
      // The first messages may be in sight before anything else of the chat has begun.
      ReadStatusInstance(conversationId)
        ?.stashNeedSendReadAckMsgIds(rows, account)
        .catch(() => undefined);
    },
    [isGroup, conversationId, account],
  );
  // A group leads to its settings page; a chat with one person opens the report dialog.
  const openAction = isGroup
    ? () => NavigationService.pushPage({ conversationId }, 'ImGroupSetting')
    : () => setIsReporting(true);

  return (
    <Page
      midView={<ChatTitle name={name} extras={extras} />}
      rightView={<ChatActionButton isGroup={isGroup} onPress={openAction} />}
      style={styles.body}
    >
      <Pressable
        onPress={() => setPanel(undefined)}
        onStartShouldSetResponderCapture={hideKeyboard}
        accessible={false}
        tabIndex={-1}
        style={styles.messages}
      >
        <MessageList
          ref={list}
          messages={messages}
          renderMessage={renderMessage}
          earlier={earlier}
          onSeen={tellThatRead}
        />
      </Pressable>
      <SignInLine />
      {house && <PendingHouse key={house.houseId} house={house} onSent={scrollToNewest} />}
      <Composer panel={panel} onPanel={setPanel} scrollToNewest={scrollToNewest} />
      <ReportQuestion modalVisible={isReporting} onClose={() => setIsReporting(false)} />
    </Page>
  );
}

/** What the chat was opened with, and what has changed since, such as a group's name. */
function useCurrentSession(opened: SessionInfo) {
  // The store holds one current session, which may belong to another chat. Its fields are laid
  // over the opened ones only if `opening` matches: opened as "A" and since renamed "B", the title
  // shows "B".
  const current = useAppSelector(({ im }) => im.sessionInfo);
  return useMemo(() => (current.opening === opened.opening ? { ...opened, ...current } : opened), [opened, current]);
}

/** Hides the keyboard and leaves the touch to whatever it meets. */
function hideKeyboard() {
  Keyboard.dismiss();
  // The capture phase asks the parent first; true would make it the responder and keep the touch
  // from the messages inside.
  return false;
}

/**
 * The `image` key only has to be present; its value may still be empty.
 */
const isPicture = (item: ChatItem): item is PictureItem => !item.msgType && 'image' in item;

/** Opens a picture among all of this chat. */
function showPicture({ _id }: { _id: string }) {
  // The store keeps the newest first, and the preview gets the oldest first. `filter` has made a
  // new array, so reversing it leaves the store's own untouched.
  const pictures = appStore.getState().im.imMsgArr.filter(isPicture).reverse();
  const data = pictures.map(({ url, image }) => url || image);
  // Pages count from 1. Of the pictures a, b, c in order of time, b gives 1 + 1 = 2; an unknown id
  // gives -1 + 1 = 0, and nothing opens.
  const currentPage = pictures.findIndex((picture) => picture._id === _id) + 1;
  if (currentPage) NavigationService.pushPage({ data, currentPage }, 'ImPhotoPreview');
}

const styles = StyleSheet.create({
  body: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  messages: { flex: 1, cursor: 'auto', backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
});
