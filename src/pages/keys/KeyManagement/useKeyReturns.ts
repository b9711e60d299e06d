import { Dialog, Toast } from '@/component/PQComponent';
import { usePageDialog } from '@/component/shared/overlays/usePageDialog';
import { useBusy } from '@/core/hooks/useBusy';
import { type KeyRecord, keyService } from '@/services/keyService';

interface Options {
  reload: () => unknown;
  onAudited: () => void;
}

const idsOf = (keys: KeyRecord[]) => keys.map(({ id }) => id);

/** Hands keys back and judges returns, each after a question. The client tells of failures. */
export function useKeyReturns({ reload, onAudited }: Options) {
  const [, run] = useBusy();
  const showDialog = usePageDialog();

  const ask = (content: string, send: () => Promise<unknown>, done: () => void) =>
    showDialog(() =>
      Dialog.show({
        type: 'confirm',
        title: '提示',
        content,
        rightText: '确认',
        confirmAfterClose: true,
        canCloseOutside: true,
        onConfirm: () => run(() => send().then(done, () => undefined)),
      }),
    );

  return {
    askReturn: (keys: KeyRecord[]) =>
      ask(
        `是否归还${keys[0].estateName}的钥匙?`,
        () => keyService.sureReturnKey({ keyIdList: idsOf(keys) }),
        () => {
          Toast.show('已提交等待对应人员审核');
          reload();
        },
      ),

    askAudit: (keys: KeyRecord[], audit: boolean) =>
      ask(
        `是否${audit ? '通过' : '驳回'}${keys.length}把钥匙的归还?`,
        () => keyService.sureAuditKey({ keyIdList: idsOf(keys), audit }),
        () => {
          onAudited();
          Toast.show(audit ? '钥匙归还审核成功' : '钥匙归还审核驳回');
          reload();
        },
      ),
  };
}
