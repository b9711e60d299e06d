/*
 * Lets the user edit a group's name and sends it to the server. The draft starts as the old name
 * and lives in this screen until the save button runs `saveGroupName`. That checks the draft,
 * dispatches the change, and on success tells the opener before it closes the screen.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { Page } from '@/component/shared/page/Page';
import { useBusy } from '@/core/hooks/useBusy';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { LONGEST_GROUP_NAME } from '@/im/groupName';
import { imGroupActions } from '@/im/imGroupActions';
import { useAppDispatch } from '@/store/appStore';
import { checkedGroupName, GroupNameInput } from '../../contacts/GroupNameInput';

interface Params {
  name?: string;
  conversationId: string;
  /** Called after the group has got its new name. */
  callBack?: () => void;
}

export default function ImGroupSetName({ params }: ScreenProps<Params>) {
  // A missing name becomes '', so the input and the counter have a string from the start.
  const { name: oldName = '', conversationId, callBack } = params;
  const { closeScreen } = useScreen();
  const dispatch = useAppDispatch();
  const [groupName, setGroupName] = useState(oldName);
  const [, run] = useBusy();

  const saveGroupName = async () => {
    // The checked name, not the raw draft, is compared and sent. An empty result ends the save
    // before any request.
    const name = checkedGroupName(groupName);
    if (!name) return;
    if (name === oldName) return Toast.show('群名无改变');
    // Only an exact `false` counts as failure here; the screen then stays open with the draft kept
    // for another try.
    if ((await dispatch(imGroupActions.imGroupEditName({ conversationId, name }))) === false) return;
    Toast.show('修改成功');
    callBack?.();
    closeScreen();
  };

  return (
    <Page title="设置群名" rightTitle="保存" rightClick={() => run(saveGroupName)}>
      <GroupNameInput value={groupName} onChangeText={setGroupName} autoFocus style={styles.input} />
      <Text style={styles.count}>{`${groupName.length}/${LONGEST_GROUP_NAME}`}</Text>
    </Page>
  );
}

const styles = StyleSheet.create({
  input: {
    height: scaleSize(104),
    marginTop: scaleSize(24),
    paddingHorizontal: scaleSize(32),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  count: {
    paddingTop: scaleSize(16),
    paddingHorizontal: scaleSize(32),
    textAlign: 'right',
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.T_999,
  },
});
