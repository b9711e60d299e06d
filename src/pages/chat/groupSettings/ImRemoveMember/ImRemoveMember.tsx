/*
 * Lets the user pick people from a given list and remove them after a confirmation. With a
 * conversation the removal goes to the server first; without one the choice is only reported back.
 * Either way the end is the same: the reload event, then the opener's callback, then closing.
 */
import { useState } from 'react';
import { Toast } from '@/component/PQComponent';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { events } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { useScreen } from '@/core/hooks/useScreen';
import type { ScreenProps } from '@/core/routes';
import { imGroupActions } from '@/im/imGroupActions';
import type { ImGroupMember } from '@/im/messageTypes';
import { useAppDispatch } from '@/store/appStore';
import { MemberSelectRow } from '../../contacts/MemberSelectRow';
import { LARGEST_GROUP } from '../../contacts/people';

/**
 * `id` is optional, so the list handed to `callBack` may hold undefined for some people.
 */
type Member = ImGroupMember & { id?: string };

interface Params {
  /** Without a group the choice only goes back to the opener. */
  conversationId?: string;
  memberList: Member[];
  /** Gets the `id` of everybody removed. */
  callBack?: (ids: (string | undefined)[]) => void;
}

export default function ImRemoveMember({ params }: ScreenProps<Params>) {
  const { conversationId, memberList, callBack } = params;
  const { closeScreen } = useScreen();
  const dispatch = useAppDispatch();
  // Holds the very objects of `memberList`. Selection is tested by identity, so equal copies would
  // not show as selected.
  const [selectedList, setSelectedList] = useState<Member[]>([]);
  const [showDialog, setShowDialog] = useState(false);
  const [, run] = useBusy();

  const toggle = (member: Member) => {
    // Deselecting is tested before the limit, so a full selection can still be made smaller.
    if (selectedList.includes(member)) setSelectedList(selectedList.filter((other) => other !== member));
    else if (selectedList.length >= LARGEST_GROUP) Toast.show('群聊人数不超过50人');
    else setSelectedList([...selectedList, member]);
  };

  const removeMember = async () => {
    if (conversationId) {
      const request = { removeMemberAccounts: selectedList.map(({ account }) => account), conversationId };
      // `membershipScreens` leaves the owner out of the list, but another opener may not, so the
      // selection itself is asked.
      const hasOwner = selectedList.some(({ groupOwner }) => groupOwner);
      const reply = await dispatch(imGroupActions.imGroupRemoveMember(request, selectedList, hasOwner));
      // On failure the screen stays open with the selection kept, and neither the event nor the
      // callback goes out.
      if (reply === false) return;
      Toast.show('移除成功');
    }
    // Comes after the awaited removal, so that screens using `useGroup` load the members as they
    // are without the removed ones.
    events.emit('ReloadGroupSessionInfo');
    callBack?.(selectedList.map(({ id }) => id));
    closeScreen();
  };

  return (
    <Page
      title="移除人员"
      rightTitle="移除"
      rightClick={() => (selectedList.length ? setShowDialog(true) : Toast.show('请选择要移除的人员'))}
      scroll
    >
      {!memberList.length && <EmptyStates Type="emptyData" />}
      {memberList.map((member) => (
        <MemberSelectRow
          key={member.account}
          item={member}
          isSelected={selectedList.includes(member)}
          reloadSelectStatus={() => toggle(member)}
        />
      ))}
      <ConfirmModal
        modalVisible={showDialog}
        type="confirm"
        showTitle={false}
        content="确认移除选中的人员吗？"
        onClose={() => setShowDialog(false)}
        rightBtnClick={() => run(removeMember)}
      />
    </Page>
  );
}
