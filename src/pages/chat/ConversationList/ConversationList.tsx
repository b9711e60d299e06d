/*
 * Shows the conversations held in the store, or an empty state when there are none. The order is
 * taken as the store gives it; nothing is sorted or fetched here. One openRow is shared by all
 * rows and closed on scrolling.
 */
import { StyleSheet, View } from 'react-native';
import { VirtualList } from '@/component/PQComponent/PQBigList/VirtualList';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { useOpenRow } from '@/component/shared/lists/useOpenRow';
import type { ConversationRecord } from '@/im/imTables';
import { useAppSelector } from '@/store/appStore';
import { ImLoginStatusBar } from '../login/ImLoginStatusBar';
import { CONVERSATION_HEIGHT } from './ConversationCell';
import { ConversationRow } from './ConversationRow';

/**
 * These helpers sit outside the component so that they stay the same functions on every render.
 */
const keyOf = ({ conversationId }: ConversationRecord) => conversationId;
/**
 * Must equal the height that the cell gives itself, or rows would overlap or leave gaps.
 */
const heightOf = () => CONVERSATION_HEIGHT;
/**
 * The store's list is whole, so reaching its end loads nothing.
 */
const isComplete = () => undefined;

/** Every chat of the user, the pinned ones first. */
export function ConversationList() {
  const sessionIdList = useAppSelector(({ im }) => im.sessionIdList);
  const openRow = useOpenRow();
  const isEmpty = sessionIdList.length === 0;

  return (
    <View style={styles.page}>
      <ImLoginStatusBar isOverPage={isEmpty} />
      {isEmpty ? (
        <EmptyStates Type="noNews" StatesText="暂无聊天" _Flex />
      ) : (
        <VirtualList
          rows={sessionIdList}
          keyOf={keyOf}
          heightOf={heightOf}
          renderRow={(item) => <ConversationRow item={item} openRow={openRow} />}
          refreshing={false}
          onEndReached={isComplete}
          onScroll={openRow.close}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
