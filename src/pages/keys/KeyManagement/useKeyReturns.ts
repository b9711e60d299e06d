/*
 * Sends returns and audits along one path: question, confirmation, request, follow-up. The
 * follow-up shows a toast and reloads, and runs only when the request succeeds.
 */
import { Toast } from '@/component/PQComponent';
import { usePageQuestion } from '@/component/shared/overlays/usePageQuestion';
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
  const askOnPage = usePageQuestion();

  // The second handler of `then` turns a failed request into a normal end, so `run` sees no
  // rejection; an error thrown by `done` itself would still pass through.
  const ask = (content: string, send: () => Promise<unknown>, done: () => void) =>
    askOnPage({ content, canCloseOutside: true, onConfirm: () => run(() => send().then(done, () => undefined)) });

  // The question of askReturn names the first key, so it needs a non-empty array; KeyManagement
  // passes one key.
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
