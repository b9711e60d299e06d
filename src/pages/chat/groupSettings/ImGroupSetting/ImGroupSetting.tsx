/*
 * Draws the settings of one group: picture, members, name, pinning, clearing the record, reporting
 * and leaving. The group comes from `useGroup`, and until it is loaded the screen works with empty
 * values and without the owner's controls. Changes go out as dispatched actions; a new picture or
 * name is then read back through `reload`, while the pin switch keeps a local copy. Leaving and
 * reporting are first confirmed in a modal, and clearing in an action sheet.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ActionSheet, Toast } from '@/component/PQComponent';
import type { ActionSheetHandle } from '@/component/PQComponent/ActionSheet';
import { dialOrShow, showNumber } from '@/component/shared/contact/dialOrShow';
import { MenuRow, SwitchRow } from '@/component/shared/menus/MenuRow';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { ReportQuestion } from '@/component/shared/overlays/ReportQuestion';
import { Page } from '@/component/shared/page/Page';
import { config } from '@/core/config';
import { useBusy } from '@/core/hooks/useBusy';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { imActions } from '@/im/imActions';
import { imGroupActions } from '@/im/imGroupActions';
import { FAILED } from '@/services/imService';
import { useAppDispatch } from '@/store/appStore';
import { GroupPicture } from '../../contacts/GroupPicture';
import { MemberGrid } from '../../contacts/MemberGrid';
import { ownMember } from '../../contacts/people';
import { membershipScreens, useGroup } from '../useGroup';

/**
 * Limits only the grid on this screen. Of 20 members the grid gets the first 13, while the line
 * below it still says 20 and hands all 20 to the full list.
 */
const SHOWN_MEMBERS = 13;

/**
 * Reporting is a phone call: nothing about the group is sent. `showNumber` is handed along as the
 * way to show the number instead of dialling it.
 */
const callReport = () => dialOrShow(config.servicePhone, showNumber);

export default function ImGroupSetting({ params }: ScreenProps<{ conversationId: string }>) {
  const { conversationId } = params;
  const dispatch = useAppDispatch();
  const { group, reload } = useGroup(conversationId);
  // While the group is unknown the user counts as no owner, so the name row and the add and remove
  // handlers appear only after loading.
  const { groupInfo, members = [], isGroupOwner = false } = group ?? {};
  const { name = '', avatar = '' } = groupInfo ?? {};
  const { pressAddMember, pressReduceMember } = membershipScreens(conversationId, members);

  // A local copy of the pinned state, so that the switch can move after a successful request
  // without loading the group again.
  const [isTop, setTop] = useState(false);
  // Whenever another `groupInfo` arrives, its `top` replaces the local copy; a missing value or 0
  // means off. Without this the switch would stay at its initial off after loading.
  useEffect(() => setTop(Boolean(groupInfo?.top)), [groupInfo]);
  // One state serves both modals, so they can never be open together; undefined means that neither
  // is.
  const [question, setQuestion] = useState<'leave' | 'report'>();
  // The sheet is opened by calling `show()` on its handle, unlike the modals, which follow
  // `question`.
  const clearSheet = useRef<ActionSheetHandle>(null);
  const [, run] = useBusy();
  const closeQuestion = () => setQuestion(undefined);

  // Stops on an exact `false` without a word of success. Otherwise the group is loaded again,
  // because the picture on screen is drawn from `groupInfo` and `picked` is not kept here.
  const editGroupAvatar = async (picked: string) => {
    if ((await dispatch(imGroupActions.imGroupEditAvatar({ avatar: picked, conversationId }))) === false) return;
    Toast.show('修改成功');
    await reload();
  };

  const operateSetTop = async () => {
    // The request is built from the whole record, so before loading there is nothing to send and a
    // press does nothing.
    if (!groupInfo) return;
    const reply = await dispatch(imActions.updateImConversationTopStatus({ ...groupInfo, top: Number(isTop) }));
    // The switch moves only after the reply, so a failed request leaves it where it was and needs
    // no turning back. This action reports failure as `FAILED`, not as `false` like the group
    // actions above.
    if (reply !== FAILED) setTop(!isTop);
  };

  // Leaving is a removal with oneself as the only member, sent through the same action that
  // `ImRemoveMember` uses. The last argument says whether the owner is among those removed; as
  // only the user goes, that is simply `isGroupOwner`.
  const outOfGroup = () => {
    const own = ownMember();
    const request = { removeMemberAccounts: [own.account], conversationId };
    return dispatch(imGroupActions.imGroupRemoveMember(request, [own], isGroupOwner));
  };

  // Failure is noticed here by a rejected dispatch and not by a returned value: if the action
  // stopped throwing, the user would be told of success in any case. Both outcomes follow the
  // loading toast with one of their own.
  const clearRecord = async () => {
    Toast.loading('清空中...');
    try {
      await dispatch(imGroupActions.imGroupDeleteChatRecord(conversationId));
      Toast.success('已清空');
    } catch {
      Toast.fail('清空失败');
    }
  };

  return (
    <Page title="群设置" scroll style={styles.body}>
      <View style={styles.picture}>
        <GroupPicture
          avatar={avatar}
          hasMark={isGroupOwner}
          onPicked={(picked) => run(() => editGroupAvatar(picked))}
        />
        <Text style={styles.name} numberOfLines={2}>
          {name}
        </Text>
      </View>
      <View style={styles.members}>
        <MemberGrid
          members={members.slice(0, SHOWN_MEMBERS)}
          onAdd={isGroupOwner ? pressAddMember : undefined}
          onRemove={isGroupOwner ? pressReduceMember : undefined}
        />
        <Pressable
          style={styles.more}
          onPress={() => NavigationService.pushPage({ conversationId, members, isGroupOwner }, 'ImGroupAllMember')}
          accessibilityRole="button"
        >
          <Text style={styles.moreText}>{`查看更多群成员(${members.length})`}</Text>
          <ChevronRight size={scaleSize(28)} color={TEXT_COLOR.T_999} />
        </Pressable>
      </View>

      {isGroupOwner && (
        <MenuRow
          title="设置群名"
          value={name}
          onPress={() => NavigationService.pushPage({ name, conversationId, callBack: reload }, 'ImGroupSetName')}
          style={styles.row}
          isLast
        />
      )}
      <SwitchRow title="置顶聊天" isOn={isTop} onPress={() => run(operateSetTop)} style={styles.row} isLast />
      <MenuRow
        title="清空聊天记录"
        onPress={() => clearSheet.current?.show()}
        hasArrow={false}
        style={styles.row}
        isLast
      />
      <MenuRow title="举报该群" onPress={() => setQuestion('report')} hasArrow={false} style={styles.row} isLast />
      <Pressable
        style={({ pressed }) => [styles.leave, pressed && styles.pressed]}
        onPress={() => setQuestion('leave')}
        accessibilityRole="button"
      >
        <Text style={styles.leaveText}>退出群聊</Text>
      </Pressable>

      <ConfirmModal
        modalVisible={question === 'leave'}
        type="confirm"
        showTitle={false}
        content="确认退出该群聊吗？"
        onClose={closeQuestion}
        rightBtnClick={() => run(outOfGroup)}
      />
      <ReportQuestion
        modalVisible={question === 'report'}
        showTitle={false}
        content={`拨打客服电话举报 ${config.servicePhone}`}
        rightBtnText="确认"
        onClose={closeQuestion}
        rightBtnClick={callReport}
      />
      <ActionSheet
        ref={clearSheet}
        data={['清空聊天记录']}
        selectItemTextStyle={styles.clear}
        cancelTextStyle={styles.cancel}
        onSelect={clearRecord}
      />
    </Page>
  );
}

/**
 * Has to stand above `styles`, which reads it as soon as the module is loaded.
 */
const WHITE = BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR;

const styles = StyleSheet.create({
  body: { paddingBottom: scaleSize(48) },
  picture: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(32),
    padding: scaleSize(32),
    backgroundColor: WHITE,
  },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.T_333 },
  members: { paddingTop: scaleSize(32), marginTop: scaleSize(24), backgroundColor: WHITE },
  more: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: scaleSize(104) },
  moreText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
  row: { marginTop: scaleSize(24) },
  pressed: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_IV_COLOR },
  leave: {
    height: scaleSize(100),
    marginTop: scaleSize(24),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: WHITE,
  },
  leaveText: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.T_FF3B30 },
  clear: { color: TEXT_COLOR.T_FF3B30 },
  cancel: { color: TEXT_COLOR.T_333 },
});
