/*
 * Loads the open work of one member and lets the user confirm that he leaves. The loaded checks
 * serve twice: as the blocks on the page and, through isHeldBack, as the condition for the confirm
 * button. Confirming sends the request, and two events tell the roster list and the member page to
 * load again.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { useSend } from '@/component/shared/forms/useSend';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { events } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { useScreen } from '@/core/hooks/useScreen';
import type { ScreenProps } from '@/core/routes';
import { rosterApi } from '@/services/rosterService';
import { CheckBlock } from './CheckBlock';
import { isHeldBack } from './quitChecks';

/** What somebody has to hand over before he leaves; with nothing left he can be let go. */
export default function DimissionConfirm({ params: { userId } }: ScreenProps<{ userId: string }>) {
  const { closeScreen } = useScreen();
  const [, send] = useSend();
  const checks = useLoad(() => rosterApi.getRosterQuitInfo(userId), [userId]);
  // False while the checks load or if loading failed, so nobody can be let go on unknown work. An
  // empty list holds nobody back and enables the button.
  const mayLeave = checks.status === 'ready' && !isHeldBack(checks.data ?? []);

  const letGo = () =>
    send(() => rosterApi.getRosterQuitAction(userId), {
      // The list and the detail page listen to different events, so both are emitted.
      tell() {
        events.emit('refreshMemberListListen');
        events.emit('refreshMemberDetailListen');
      },
    });

  return (
    <Page
      title="离职确认"
      scroll
      footer={<Button line text="取消" onPress={closeScreen} style={styles.cancel} />}
      mainButton={{ text: '确认离职', type: 'danger', disabled: !mayLeave, onPress: letGo }}
    >
      <LoadedRecord load={checks} skeleton="singleLine">
        {(items) =>
          items.length ? (
            items.map((item) => <CheckBlock key={item.id} item={item} />)
          ) : (
            <EmptyStates Type="emptyData" TabBar _Flex />
          )
        }
      </LoadedRecord>
    </Page>
  );
}

const styles = StyleSheet.create({ cancel: { flex: 1 } });
