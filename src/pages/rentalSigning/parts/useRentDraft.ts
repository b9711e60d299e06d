import { useRef, useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { useFormLeaving } from '@/component/shared/forms/useFormLeaving';
import { OUTDATED_TERMS } from '@/core/contractStatus';
import { useLoad } from '@/core/hooks/useLoad';
import { useScreen } from '@/core/hooks/useScreen';
import { useWholeScreen } from '@/core/hooks/useWholeScreen';
import type { ReplyEnvelope } from '@/core/http/RequestOptions';
import { surroundings } from '@/core/surroundings';
import type { SavedRentContract } from '@/services/onlineSignRecords';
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

interface Typed<Edit> {
  /** The record that it was typed on: saved over newer terms, it would undo what others have changed. */
  on: RentDraft;
  edit: Edit;
  /** Worth a save by itself. */
  counts: boolean;
}

const revisionOf = ({ contractBase }: RentDraft) => contractBase.baseInfo.revision;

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
  const [typed, setTyped] = useState<Typed<Edit>>();

  const newest = saved && saved.loadedBefore === load.data ? saved.draft : load.data;
  /** For choices that were opened before the contract was there, or was loaded again. */
  const base = useRef(newest);
  base.current = newest;
  /** Records renew themselves: what counts stays with its own, the rest gives way to newer terms. */
  const heldOf = (before?: Typed<Edit>) => {
    if (!before || before.counts) return before;
    const on = base.current;
    return on && revisionOf(on) === revisionOf(before.on) ? { ...before, on } : undefined;
  };
  const held = heldOf(typed);
  const draft = held ? withEdit(held.on, held.edit) : newest;
  const isReady = load.status === 'ready';
  const isUnsaved = Boolean(held?.counts);
  const { leave, question } = useFormLeaving({ isUnsaved });

  /** `counts` is off for what is not worth a save by itself. */
  const change = (editOf: (draft: RentDraft) => Edit, counts = true) =>
    setTyped((before) => {
      const present = heldOf(before);
      const on = present?.on ?? base.current;
      if (!on) return undefined;
      const edit = editOf(present ? withEdit(on, present.edit) : on);
      return { on, edit, counts: counts || Boolean(present?.counts) };
    });

  /** `goOn` is where the user wanted to go with it. */
  const submitContract = async (baseInfo: BaseInfo, goOn?: (names: ContractNames) => void) => {
    if (!draft || !isReady) return;
    const sent = withBaseInfo(options.complete?.(draft) ?? draft, { ...names, ...baseInfo });
    const endLoading = surroundings.showLoading('正在保存');
    let reply: SavedRentContract;
    try {
      reply = await rentOnlineSignApi.addRentContract(recordOf(sent));
    } catch (error) {
      endLoading();
      if ((error as ReplyEnvelope | undefined)?.code !== OUTDATED_TERMS) return;
      setTyped(undefined);
      return load.reload();
    }
    endLoading();
    const next: ContractNames = { contractNo: reply.contractNo, contractId: reply.id };
    setNames(next);
    setSaved({ draft: withBaseInfo(sent, { revision: reply.revision ?? null }), loadedBefore: load.data });
    setTyped(undefined);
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
