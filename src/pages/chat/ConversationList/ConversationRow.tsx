/*
 * Draws one conversation of the list as a swipeable row: a tap opens the session, the swipe
 * buttons pin or unpin it and delete it. Pinning and deleting go through the same `run` of
 * useBusy, while opening dispatches directly. The delete button only opens the confirm dialog, and
 * the deletion is dispatched from its confirmation.
 */
import { memo, useRef } from 'react';
import { Dialog, type DialogHandle } from '@/component/PQComponent/Dialog';
import { DELETE_COLOR, SwipeRow } from '@/component/shared/lists/SwipeRow';
import type { OpenRow } from '@/component/shared/lists/useOpenRow';
import { useBusy } from '@/core/hooks/useBusy';
import { imActions } from '@/im/imActions';
import { imGroupActions } from '@/im/imGroupActions';
import type { ConversationRecord } from '@/im/imTables';
import { appStore, useAppDispatch } from '@/store/appStore';
import { ConversationCell } from './ConversationCell';

interface Props {
  item: ConversationRecord;
  openRow: OpenRow;
}

/** A chat that opens with a tap; a swipe to the left shows what else can be done with it. */
export const ConversationRow = memo(function ConversationRow({ item, openRow }: Props) {
  const dispatch = useAppDispatch();
  const [, run] = useBusy();
  // Picks the label and both widths: pinned gives 176 and 120, unpinned 148 and 148, so the two
  // buttons add up to 296 either way.
  const isPinned = Boolean(item.top);

  const open = () => {
    // Read from the store at the time of the tap, so the row needs no subscription to the flag.
    if (!appStore.getState().im.listEnable) return;
    const { account: userId, name, avatar } = item;
    dispatch(imActions.createImSession({ userId, name, avatar }, item));
    dispatch(imGroupActions.announceNewGroup(item));
  };
  const changeTopStatus = () => run(() => dispatch(imActions.updateImConversationTopStatus(item)));
  const question = useRef<DialogHandle>(null);
  const deleteConversation = () => run(() => dispatch(imActions.deleteImConversation(item)));

  return (
    <SwipeRow
      openRow={openRow}
      actions={[
        { text: isPinned ? '取消置顶' : '置顶', width: isPinned ? 176 : 148, onPress: changeTopStatus },
        { text: '删除', color: DELETE_COLOR, width: isPinned ? 120 : 148, onPress: () => question.current?.open() },
      ]}
      onPress={open}
    >
      <ConversationCell item={item} />
      <Dialog
        ref={question}
        type="confirm"
        title="删除聊天"
        content={`确定删除与“${item.name}”的聊天吗？`}
        rightText="删除"
        onConfirm={deleteConversation}
      />
    </SwipeRow>
  );
});
