import { memo, useEffect, useRef } from 'react';
import { Pressable } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { Dialog } from '@/component/PQComponent/Dialog';
import { useBusy } from '@/core/hooks/useBusy';
import { imActions } from '@/im/imActions';
import type { ConversationRecord } from '@/im/imDatabase';
import { appStore, useAppDispatch } from '@/store/appStore';
import { ConversationCell } from './ConversationCell';
import { ConversationSwipeActions } from './ConversationSwipeActions';
import type { OpenRow } from './useOpenRow';

interface Props {
  item: ConversationRecord;
  openRow: OpenRow;
}

/** A chat that opens with a tap; a swipe to the left shows what else can be done with it. */
export const ConversationRow = memo(function ConversationRow({ item, openRow }: Props) {
  const dispatch = useAppDispatch();
  const swipeable = useRef<SwipeableMethods>(null);
  const [, run] = useBusy();

  useEffect(() => {
    const row = swipeable.current;
    return () => openRow.closes(row);
  }, [openRow]);

  const open = () => {
    if (openRow.takesTap() || !appStore.getState().im.listEnable) return;
    const { account: userId, name, avatar } = item;
    dispatch(imActions.createImSession({ userId, name, avatar }, item));
  };
  const changeTopStatus = () => {
    if (openRow.isMoveEnding()) return;
    openRow.close();
    run(() => dispatch(imActions.updateImConversationTopStatus(item)));
  };
  const deleteConversation = () => {
    if (openRow.isMoveEnding()) return;
    openRow.close();
    Dialog.show({
      type: 'confirm',
      title: '删除聊天',
      content: `确定删除与“${item.name}”的聊天吗？`,
      rightText: '删除',
      confirmAfterClose: true,
      onConfirm: () => run(() => dispatch(imActions.deleteImConversation(item))),
    });
  };

  return (
    <Swipeable
      ref={swipeable}
      overshootRight={false}
      onSwipeableWillOpen={() => openRow.opens(swipeable.current)}
      onSwipeableWillClose={() => openRow.closes(swipeable.current)}
      renderRightActions={() => (
        <ConversationSwipeActions
          isPinned={Boolean(item.top)}
          changeTopStatus={changeTopStatus}
          deleteConversation={deleteConversation}
        />
      )}
    >
      <Pressable onPress={open} role="button">
        <ConversationCell item={item} />
      </Pressable>
    </Swipeable>
  );
});
