/*
 * Collects a picture, a name and members, and dispatches them as a new group. The members passed
 * in only start the list; from then on it lives in this screen's state, and the adding and
 * removing screens change it through callbacks. The name is checked only when the main button is
 * pressed. Once the success event has left an id in the ref, the same button sends that id instead
 * of the entered data.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { Page } from '@/component/shared/page/Page';
import { useEvent } from '@/core/events';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { imGroupActions } from '@/im/imGroupActions';
import type { ContactUser } from '@/services/imService';
import { useAppDispatch } from '@/store/appStore';
import { checkedGroupName, GroupNameInput } from '../GroupNameInput';
import { GroupPicture } from '../GroupPicture';
import { MemberGrid } from '../MemberGrid';
import { memberOf, ownMember } from '../people';

interface Params {
  /**
   * Handed on unchanged with both forms of the session action.
   */
  editGroupType?: string;
  /**
   * Read for the first render only; later changes come through setUsers.
   */
  members: ContactUser[];
}

export default function ImCreateGroup({ params }: ScreenProps<Params>) {
  const { editGroupType = 'create' } = params;
  const dispatch = useAppDispatch();
  // Kept as ContactUser because the contact picker takes and returns that form; the group form is
  // derived from it on each render.
  const [users, setUsers] = useState(params.members);
  const [name, setName] = useState('');
  const [avatar, setAvatar] = useState('');
  const members = users.map(memberOf);
  /** There already, when only opening it has failed: another tap must not make a second one. */
  const created = useRef<string>(undefined);
  // A ref is enough, since the id is read at the next press and nothing on the screen shows it.
  useEvent('createImGroupSuccess', (conversationId) => {
    created.current = conversationId;
  });

  /** A picker of its own: the one that led here would close this screen and lose what was entered. */
  const add = () => NavigationService.pushPage({ memberList: users, callBack: setUsers }, 'ImSelectContactList');

  // Each member gets its account as id as well. That account is the user's publicId, copied by
  // memberOf, so the ids that come back can be matched with publicId.
  const remove = () =>
    NavigationService.goPage(
      {
        memberList: members.map((member) => ({ ...member, id: member.account })),
        // Filters the list as it is when the answer arrives: a, b and c with the ids [b] leave a
        // and c.
        callBack: (ids: (string | undefined)[]) =>
          setUsers((all) => all.filter(({ publicId }) => !ids.includes(publicId))),
      },
      'ImRemoveMember',
    );

  const create = async () => {
    // This test comes first, so the fields are neither checked nor sent once the group exists.
    if (created.current) {
      return dispatch(imGroupActions.createImGroupSession({ conversationId: created.current, editGroupType }));
    }
    const checkedName = checkedGroupName(name);
    if (!checkedName) return;
    // Removing members can empty the list after the picker has asked for at least one.
    if (!users.length) return Toast.show('请选择群成员');
    const memberAccounts = members.map(({ account }) => account);
    await dispatch(imGroupActions.createImGroupSession({ name: checkedName, avatar, memberAccounts, editGroupType }));
  };

  // The user's own entry is put first in the grid and counted in the title, but is not among the
  // accounts sent: with three users the title says 4. Without other members the removal tile is
  // left out.
  return (
    <Page title="创建群聊" scroll mainButton={{ text: '创建群聊', onPress: create }} style={styles.body}>
      <View style={[styles.row, styles.picture]}>
        <Text style={styles.label}>群头像</Text>
        <GroupPicture avatar={avatar} size={80} hasMark onPicked={setAvatar} />
      </View>
      <View style={[styles.row, styles.name]}>
        <Text style={styles.label}>群名</Text>
        <GroupNameInput value={name} onChangeText={setName} style={styles.input} />
      </View>
      <View style={styles.members}>
        <Text style={styles.count}>{`群成员(${members.length + 1})`}</Text>
        <MemberGrid members={[ownMember(), ...members]} onAdd={add} onRemove={members.length ? remove : undefined} />
      </View>
    </Page>
  );
}

/**
 * The thick bottom border of a row, in the background colour, serves as the gap before the next
 * section.
 */
const styles = StyleSheet.create({
  body: { flexGrow: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: scaleSize(32),
    borderBottomWidth: scaleSize(24),
    borderColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  picture: { height: scaleSize(136), justifyContent: 'space-between' },
  name: { height: scaleSize(120) },
  label: {
    width: scaleSize(92),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  input: { flex: 1, height: '100%' },
  members: { paddingBottom: scaleSize(48) },
  count: {
    height: scaleSize(106),
    lineHeight: scaleSize(106),
    paddingHorizontal: scaleSize(32),
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    color: TEXT_COLOR.T_999,
  },
});
