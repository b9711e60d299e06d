/*
 * Lets the user walk through the organisation or search it, gather approvers, and hand the current
 * step over to them. Each level opens as another instance of this screen with a longer trail,
 * while the chosen people live in the store, so all levels show and change the same choice. Saving
 * sends the ids of that choice, then tells the approval list to renew and returns to the
 * approvals.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { backToApprovals } from '@/component/shared/approval/backToApprovals';
import { SearchInput } from '@/component/shared/lists/SearchInput';
import { Breadcrumb, type Level } from '@/component/shared/organization/Breadcrumb';
import { PickerControls } from '@/component/shared/organization/PickerControls';
import { Page } from '@/component/shared/page/Page';
import { events } from '@/core/events';
import { useScreen } from '@/core/hooks/useScreen';
import { useSettled } from '@/core/hooks/useSettled';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';
import { type ApprovalDepartment, approvalApi } from '@/services/approvalService';
import { messageCategoryActions } from '@/store/actions/messageCategoryActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import { ChosenPeople } from './ChosenPeople';
import { OrganizationList } from './OrganizationList';

interface Params {
  /** The top of the organisation; every level below is a screen of its own. */
  isFirst?: boolean;
  /** Where the cross returns to; the list of approvals when absent. */
  fromPage?: string;
  /** From the top to this level. */
  trail?: (Level & { id: string })[];
}

const TOP = { id: '', route: '组织架构' };

/** Picks those who take over the waiting step of the approval that the store names. */
export default function ChangePersonList({ params: { fromPage, trail = [TOP] } }: ScreenProps<Params>) {
  const { isOnTop } = useScreen();
  const { chosen, approvers, taskId, choose } = useApproverChoice();
  const [text, setText] = useState('');
  // The request follows the settled and trimmed text, not each keystroke in the field.
  const [keyword] = useSettled(text.trim());

  // Pushes, so that the level above stays underneath. From the top, opening a department "Sales"
  // gives a trail of two entries, and the new screen lists the children of the last one.
  // `fromPage` goes along, or the cross on deeper levels would lose its target.
  const openLevel = ({ id, name }: ApprovalDepartment) =>
    NavigationService.pushPage({ fromPage, trail: [...trail, { id, route: name }] }, 'ChangePersonList');

  // Leaves the whole picker at once, from whatever level the user has reached.
  const leave = () => (fromPage ? NavigationService.goPage({}, fromPage) : backToApprovals());

  // The button is disabled without a choice, so the list of ids is not empty here.
  const save = async () => {
    try {
      await approvalApi.postTransferCurrentUser({ taskId, userIdList: chosen.map(({ id }) => id) }, true);
    } catch {
      // After a failed request the screen stays open with the choice intact, and neither the event
      // nor the success toast goes out.
      return;
    }
    events.emit('refreshApprovalCenter');
    Toast.success('操作成功');
    // The user may have moved on while the request ran; only a screen still on top may navigate,
    // or it would pull them away from another one.
    if (isOnTop()) backToApprovals();
  };

  return (
    <Page
      title="修改审批人"
      leftView={<PickerControls onLeave={leave} />}
      footer={<ChosenPeople people={chosen} onDelete={choose} />}
      mainButton={{ text: '保存', disabled: !chosen.length, onPress: save }}
      style={styles.page}
    >
      <View style={styles.search}>
        <SearchInput value={text} onChangeText={setText} placeholder="搜索姓名或系统号" />
      </View>
      <Breadcrumb trail={trail} />
      <Text style={styles.approvers} numberOfLines={2}>
        {`当前审批人：${approvers.map(({ userName }) => userName).join('、') || '-'}`}
      </Text>
      <OrganizationList
        parentId={trail[trail.length - 1].id}
        keyword={keyword}
        chosen={chosen}
        onOpen={openLevel}
        onChoose={choose}
      />
    </Page>
  );
}

/** One choice for all levels of the picker: the store keeps it. */
function useApproverChoice() {
  const dispatch = useAppDispatch();
  const slice = useAppSelector(({ messageCategory }) => messageCategory);
  const chosen = slice.approvalCenterSelectedPersonList;

  // Toggles a person. With A and B chosen, B leaves [A], which is shorter, so B is taken out; C
  // leaves both, so the result is [A, B, C]. This is why the list and the delete button of the
  // footer can share it.
  const choose = (person: (typeof chosen)[number]) => {
    const others = chosen.filter(({ id }) => !isSameId(id, person.id));
    const next = others.length < chosen.length ? others : [...chosen, person];
    // The store gets a new array each time; the current one is read but not altered.
    return dispatch(messageCategoryActions.updateApprovalCenterSelectedPersonList(next));
  };
  return {
    chosen,
    choose,
    approvers: slice.approvalCenterSelectedOldList,
    taskId: slice.approvalCenterCurrentInfo.taskId ?? '',
  };
}

const styles = StyleSheet.create({
  page: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  search: { flexDirection: 'row', alignItems: 'center', height: scaleSize(100), paddingHorizontal: scaleSize(32) },
  approvers: {
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(16),
    fontSize: TEXT_FONTSIZE.TEXT_13_SIZE,
    color: TEXT_COLOR.T_999,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
});
