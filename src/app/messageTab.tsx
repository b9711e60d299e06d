import type { TabProps } from '@/core/routes';
import { ApprovalCenterList } from '@/pages/approval/ApprovalCenterList/ApprovalCenterList';
import { ConversationList } from '@/pages/chat/ConversationList/ConversationList';
import { MessagePage } from '@/pages/message/MessagePage/MessagePage';

/** The message centre, a bottom tab and a screen of its own; its lists of chats and approvals come from their areas. */
export default function MessageTab({ navigation }: Partial<TabProps>) {
  return <MessagePage conversations={ConversationList} approvals={ApprovalCenterList} isTab={Boolean(navigation)} />;
}
