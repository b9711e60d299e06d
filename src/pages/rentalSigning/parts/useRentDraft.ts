import { useRef, useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { useFormLeaving } from '@/component/shared/forms/useFormLeaving';
import { useLoad } from '@/core/hooks/useLoad';
import { useScreen } from '@/core/hooks/useScreen';
import { useWholeScreen } from '@/core/hooks/useWholeScreen';
import { surroundings } from '@/core/surroundings';
import { rentOnlineSignApi } from '@/services/onlineSignService';
import { type BaseInfo, draftOf, type RentDraft, recordOf, withBaseInfo } from './rentDraft';

/** What the platform calls a contract; empty before its first save. */
export interface ContractNames {
  contractNo: string;
  contractId: string;
}

interface Options<Edit> extends Partial<ContractNames> {
  /** What a contract begins as that is not stored yet. */
  blank?: () => RentDraft;
  /** The contract with what was entered in this step. */
  withEdit: (draft: RentDraft, edit: Edit) => RentDraft;
  /** Adds what follows from the rest, at each save. */
  complete?: (draft: RentDraft) => RentDraft;
  onSaved: () => void;
}

/** One step of drafting a rental contract: each changes its own part of the one record, and saves the whole. */
export function useRentDraft<Edit>({ contractNo = '', contractId = '', blank, withEdit, ...options }: Options<Edit>) {
  const { isOnTop } = useScreen();
  useWholeScreen();
  const [names, setNames] = useState<ContractNames>({ contractNo, contractId });
  const load = useLoad(async () => {
    if (!names.contractNo && blank) return blank();
    // The step above has just said that it saved; a failure below is told on the way back.
    const isSilent = !isOnTop();
    return draftOf(await rentOnlineSignApi.getRentOnlineSignContractDetail(names.contractNo, false, isSilent));
  }, []);
  const [saved, setSaved] = useState<{ draft: RentDraft; loadedBefore?: RentDraft }>();
  const [edit, setEdit] = useState<Edit>();
  const [isUnsaved, setUnsaved] = useState(false);
  const { leave, question } = useFormLeaving({ isUnsaved });

  const newest = saved && saved.loadedBefore === load.data ? saved.draft : load.data;
  /** For choices that were opened before the contract was there, or was loaded again. */
  const base = useRef(newest);
  base.current = newest;
  const withHeld = (held?: Edit) => base.current && (held === undefined ? base.current : withEdit(base.current, held));
  const draft = withHeld(edit);
  const isReady = load.status === 'ready';

  /** `counts` is off for what is not worth a save by itself. */
  const change = (editOf: (draft: RentDraft) => Edit, counts = true) => {
    setEdit((held) => {
      const present = withHeld(held);
      return present ? editOf(present) : held;
    });
    if (counts) setUnsaved(true);
  };

  /** `goOn` is where the user wanted to go with it. */
  const submitContract = async (baseInfo: BaseInfo, goOn?: (names: ContractNames) => void) => {
    if (!draft || !isReady) return;
    const sent = withBaseInfo(options.complete?.(draft) ?? draft, { ...names, ...baseInfo });
    const endLoading = surroundings.showLoading('正在保存');
    let next: ContractNames;
    try {
      const reply = await rentOnlineSignApi.addRentContract(recordOf(sent));
      next = { contractNo: reply.contractNo, contractId: reply.id };
    } catch {
      return endLoading();
    }
    endLoading();
    setNames(next);
    setSaved({ draft: sent, loadedBefore: load.data });
    setEdit(undefined);
    setUnsaved(false);
    if (!goOn) Toast.success('操作成功');
    else if (isOnTop()) goOn(next);
    options.onSaved();
  };

  return {
    /** Without a record when the newest did not come: nothing older may be saved over it. */
    load: { ...load, data: load.status === 'failed' ? undefined : draft },
    names,
    change,
    submitContract,
    isReady,
    /** Nothing waits to be saved, or not yet. */
    saveDisabled: !isUnsaved || !isReady,
    leave,
    question,
  };
}
