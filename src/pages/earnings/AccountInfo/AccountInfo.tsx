/*
 * Shows the user's bound payment account with a button to unbind it, or a card that leads to
 * binding one. Unbinding asks first, then sends the request and emits refreshBindAccountList. This
 * page listens to that event itself, so its list is refreshed in the same way whether the change
 * happened here or elsewhere.
 */
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { Toast } from '@/component/PQComponent/Toast';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { events, useEvent } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { personalCenterApi } from '@/services/personalCenterService';
import { ACCOUNT_ROW_HEIGHT, AccountRow } from './AccountRow';

interface Params {
  /** As certified. */
  realName: string;
}

/** The account that the user's earnings go to, or the way to bind one. */
export default function AccountInfo({ params: { realName } }: ScreenProps<Params>) {
  const list = usePagedList((page) => personalCenterApi.getBindAccountList({ page, size: 10 }), []);
  useEvent('refreshBindAccountList', list.refresh);
  const [isAsking, setAsking] = useState(false);
  const [isSending, run] = useBusy();
  // Undefined while the list is empty. The unbind button is drawn only if there is a first row,
  // which is what lets unbind read first.id.
  const [first] = list.rows;

  // Unbinds the first row only. useBusy supplies isSending, which disables the button that opens
  // the question.
  const unbind = () =>
    run(async () => {
      // A failure here skips both the toast and the event, so the list stays as it was. The catch
      // at the end swallows the error so that the promise isn't left rejected.
      await personalCenterApi.unBindAccount({ status: 2, id: first.id });
      Toast.show('解绑成功');
      events.emit('refreshBindAccountList');
    }).catch(() => undefined);

  // Every row reports the same constant height to the list. The card for adding an account takes
  // the place of the rows when there are none.
  return (
    <Page title="账户信息" mainButton={first && { text: '解绑', onPress: () => setAsking(true), disabled: isSending }}>
      <PagedList
        list={list}
        rowHeight={() => ACCOUNT_ROW_HEIGHT}
        onEndReachedThreshold={0.1}
        renderItem={(account) => <AccountRow account={account} />}
        empty={<AddAccount onPress={() => NavigationService.goPage({ realName }, 'CollectionAccount')} />}
      />
      <ConfirmModal
        modalVisible={isAsking}
        type="confirm"
        content="确认解除账户绑定关系吗？"
        onClose={() => setAsking(false)}
        rightBtnClick={unbind}
      />
    </Page>
  );
}

const AddAccount = ({ onPress }: { onPress: () => void }) => (
  <PressableCard style={styles.add} onPress={onPress}>
    <CirclePlus size={scaleSize(44)} color={TEXT_COLOR.THEME} strokeWidth={1.75} />
    <Text style={styles.text}>增加收款账户</Text>
  </PressableCard>
);

const styles = StyleSheet.create({
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(16),
    height: scaleSize(160),
    margin: scaleSize(24),
    borderRadius: scaleSize(20),
    backgroundColor: '#FFFFFF',
  },
  text: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.THEME },
});
