import type { TabProps } from '@/core/routes';
import { ConversationList } from '@/pages/chat/ConversationList/ConversationList';
import { MessagePage } from '@/pages/message/MessagePage/MessagePage';

/** The message centre, a bottom tab and a screen of its own; its list of chats comes from the chat. */
export default function MessageTab({ navigation }: Partial<TabProps>) {
  return <MessagePage conversations={ConversationList} isTab={Boolean(navigation)} />;
}
