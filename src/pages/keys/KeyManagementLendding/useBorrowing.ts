import { Dialog, Toast } from '@/component/PQComponent';
import { usePageQuestion } from '@/component/shared/overlays/usePageQuestion';
import { useBusy } from '@/core/hooks/useBusy';
import { type KeyOwner, type KeyRecord, keyService } from '@/services/keyService';

interface Options {
  /** "领用" from a store, "转借" from a colleague. */
  verb: string;
  /** Of the colleague. */
  transferId?: KeyOwner['userId'];
  setSelectArray: (keys: KeyRecord[]) => void;
  reload: () => unknown;
  close: () => void;
}

const TITLE = '是否领用';

/** Takes keys after a question, then leaves; when some are gone by now, tells so and stays. */
export function useBorrowing({ verb, transferId, setSelectArray, reload, close }: Options) {
  const [, run] = useBusy();
  const askOnPage = usePageQuestion();

  async function borrow(keys: KeyRecord[]) {
    const keyIdList = keys.map(({ id }) => id);
    try {
      const reply = await keyService.sureBorrowKey(transferId ? { keyIdList, transferId } : { keyIdList });
      if (!reply?.errorMsg) {
        Toast.show(`${verb}成功`);
        return close();
      }
      Dialog.show({ title: TITLE, content: reply.errorMsg, rightText: '确认' });
      reload();
    } catch {
      // the client has told why
    }
    setSelectArray([]);
  }

  const ask = (keys: KeyRecord[], question: string) =>
    askOnPage({
      title: TITLE,
      content: `${question}${verb}成功之后,请严格遵守钥匙管理规定`,
      canCloseOutside: true,
      onConfirm: () => run(() => borrow(keys)),
    });

  return {
    /** It becomes the whole choice. */
    askOne(key: KeyRecord) {
      setSelectArray([key]);
      ask([key], `是否${verb}该钥匙?`);
    },
    saveSelected(keys: KeyRecord[]) {
      if (!keys.length) return Toast.show('请选择房源钥匙');
      ask(keys, `是否批量${verb}钥匙?`);
    },
  };
}
