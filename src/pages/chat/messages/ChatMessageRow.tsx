/*
 * Draws one chat row: a time where the talk has paused, then the message itself. Message sorts
 * items by msgType: group and customer service notices come out as bare text, the others go to
 * Said, which adds avatar, side, sender name and read mark. Said finds out once whether the
 * signed-in user is the sender and hands that to Body, which picks house card, approval card or
 * chat bubble.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AppStorage } from '@/core/AppStorage';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ChatItem, GroupNoticeItem } from '@/im/chatItem';
import { CUSTOMER_SERVICE_NOTICE_TYPE, GROUP_FUN_TYPE, HOUSE_CARD_TYPE, OA_CARD_TYPE } from '@/im/messageTypes';
import { ChatBubble } from './ChatBubble';
import { chatCardStyles } from './chatCardStyles';
import { isReadByPartner, noticeParts, timeStampOf } from './chatMessageHelper';
import { HouseCard } from './HouseCard';
import { OaCardView } from './OaCardView';

interface Props {
  item: ChatItem;
  /** The message before it. */
  older?: ChatItem;
  isGroup: boolean;
  renderAvatar: (item: ChatItem) => ReactNode;
  onPhone: (number: string) => void;
}

/** One message of a chat. Drawn again only when it changes: hand in functions that stay the same. */
export const ChatMessageRow = memo(function ChatMessageRow({ older, ...rest }: Props) {
  // Needs the neighbour as well as the item. A message four minutes after the older one on the
  // same day gets no time, one exactly five minutes after does, and so does one without an older
  // message.
  const timeStamp = timeStampOf(rest.item, older);
  return (
    <View>
      {timeStamp && <Text style={chatCardStyles.time}>{timeStamp}</Text>}
      <Message {...rest} />
    </View>
  );
});

/**
 * Both notice types have to leave here, before Said, which would give them an avatar and a side.
 * The checks also narrow item to the type that GroupNotice expects.
 */
function Message(props: Omit<Props, 'older'>) {
  const { item } = props;
  if (item.msgType === GROUP_FUN_TYPE) return <GroupNotice notice={item} />;
  if (item.msgType === CUSTOMER_SERVICE_NOTICE_TYPE) {
    return <Text style={chatCardStyles.serviceNotice}>{item.content}</Text>;
  }
  return <Said {...props} />;
}

/**
 * The parts come from noticeParts in reading order and are joined without spaces. They hold no
 * state, so the index will do as key.
 */
const GroupNotice = ({ notice }: { notice: GroupNoticeItem }) => (
  <Text style={chatCardStyles.notice}>
    {noticeParts(notice).map(({ text, isName }, index) => (
      <Text key={index} style={isName && chatCardStyles.noticeName}>
        {text}
      </Text>
    ))}
  </Text>
);

/** Something that a person has sent: own messages stand on the right. */
function Said({ item, isGroup, renderAvatar, onPhone }: Omit<Props, 'older'>) {
  // The fallback keeps currentId a string, as BodyProps asks, when nothing is stored under
  // publicId.
  const currentId = AppStorage.get('publicId') ?? '';
  // Decides the side of the row, whether a name or a read mark may appear, and, through Body, the
  // look of the house card and the flow an approval opens in.
  const isOwn = item.user._id === currentId;
  return (
    <View style={[styles.row, isOwn && styles.ownRow]}>
      {renderAvatar(item)}
      <View style={[styles.message, isOwn && styles.ownMessage]}>
        {isGroup && !isOwn && (
          <Text style={styles.sender} numberOfLines={1}>
            {item.user.name}
          </Text>
        )}
        <Body item={item} currentId={currentId} isOwn={isOwn} onPhone={onPhone} />
        {isOwn && !isGroup && <ReadMark isRead={isReadByPartner(item)} />}
      </View>
    </View>
  );
}

/**
 * Said works out currentId and isOwn and passes them down, so that the row and its content cannot
 * disagree about the sender.
 */
interface BodyProps extends Pick<Props, 'item' | 'onPhone'> {
  currentId: string;
  isOwn: boolean;
}

function Body({ item, currentId, isOwn, onPhone }: BodyProps) {
  // Plain chat messages carry no msgType, hence the undefined case. A new card type needs a case
  // of its own here, since there is no default.
  switch (item.msgType) {
    case HOUSE_CARD_TYPE:
      return <HouseCard house={item} isOwn={isOwn} />;
    case OA_CARD_TYPE:
      return <OaCardView currentMessage={item} isCurrent={isOwn} />;
    case undefined:
      return <ChatBubble currentMessage={item} currentId={currentId} onPhone={onPhone} />;
  }
}

const ReadMark = ({ isRead }: { isRead: boolean }) => (
  <Text style={[styles.mark, !isRead && styles.unread]}>{isRead ? '已读' : '未读'}</Text>
);

/**
 * ownRow reverses the row, so the avatar moves to the right though it is still rendered first.
 * flexShrink lets a long message give way to the avatar instead of pushing past the edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: scaleSize(16), paddingHorizontal: scaleSize(24), paddingVertical: scaleSize(24) },
  ownRow: { flexDirection: 'row-reverse' },
  message: { flexShrink: 1, alignItems: 'flex-start' },
  ownMessage: { alignItems: 'flex-end' },
  sender: { marginBottom: scaleSize(8), fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  mark: { marginTop: scaleSize(8), fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: TEXT_COLOR.T_999 },
  unread: { color: TEXT_COLOR.THEME },
});
