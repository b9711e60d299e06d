import { EmptyStates } from '@/component/shared/EmptyStates';
import type { TabProps } from '@/core/routes';
import { MessagePage } from '@/pages/message/MessagePage/MessagePage';

const ConversationList = () => <EmptyStates Type="underDevelopment" _Flex />;

/** The message centre, a bottom tab and a screen of its own; its list of chats comes from the chat. */
export default function MessageTab({ navigation }: Partial<TabProps>) {
  return <MessagePage conversations={ConversationList} isTab={Boolean(navigation)} />;
}
