import { useRef, useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { useFormLeaving } from '@/component/shared/forms/useFormLeaving';
import { usePageQuestion } from '@/component/shared/overlays/usePageQuestion';
import { isOutdated } from '@/core/contractStatus';
import { useLoad } from '@/core/hooks/useLoad';
import { useScreen } from '@/core/hooks/useScreen';
import { useWholeScreen } from '@/core/hooks/useWholeScreen';
import type { ReplyEnvelope } from '@/core/http/RequestOptions';
import { isRefusal } from '@/core/http/request';
import { surroundings } from '@/core/surroundings';
import { uuid } from '@/core/utils/uuid';
import type { SavedRentContract } from '@/services/onlineSignRecords';
import { rentOnlineSignApi } from '@/services/onlineSignService';
import { type BaseInfo, draftOf, type RentDraft, recordOf, withBaseInfo } from './rentDraft';

/** What the platform calls a contract; empty before its first save. */
export interface ContractNames {
  contractNo: string;
  contractId: string;
}

interface Options extends Partial<ContractNames> {
  /** What a contract begins as that is not stored yet. */
  blank?: () => RentDraft;
  /** Adds what follows from the rest, at each save. */
  complete?: (draft: RentDraft) => RentDraft;
  /** After each save, also one that has failed: somebody was faster then, or only the answer got lost. */
  onSent: () => void;
}

const namesOf = ({ contractNo, id }: SavedRentContract): ContractNames => ({ contractNo, contractId: id });

interface Edited {
  /** The record that it was loaded as: one that is loaded anew takes the place of what was typed. */
  loaded: RentDraft;
  draft: RentDraft;
  isUnsaved: boolean;
}

/** One step of drafting a rental contract: each changes its own part of the one record, and saves the whole. */
export function useRentDraft({ contractNo = '', contractId = '', blank, ...options }: Options) {
  const { isOnTop } = useScreen();
  const ask = usePageQuestion();
  useWholeScreen();
  /** By which the platform knows the form again after an answer was lost. */
  const [formId] = useState(uuid);
  const names = useRef<ContractNames>({ contractNo, contractId });
  const load = useLoad(
    async () => {
      if (!names.current.contractNo && blank) return blank();
      // The step above has just said that it saved; a failure below is told on the way back.
      const isSilent = !isOnTop();
      return draftOf(
        await rentOnlineSignApi.getRentOnlineSignContractDetail(names.current.contractNo, false, isSilent),
      );
    },
    [],
    { isOnce: true },
  );
  const [edited, setEdited] = useState<Edited>();

  /** For choices that were opened before the contract was there, or was loaded again. */
  const newest = useRef(load.data);
  newest.current = load.data;
  const held = edited?.loaded === load.data ? edited : undefined;
  /** Nothing while it loads, or when that has failed: nobody may type on an older record. */
  const draft = load.status === 'ready' ? (held?.draft ?? load.data) : undefined;
  const isUnsaved = Boolean(draft && held?.isUnsaved);
  const { leave, question } = useFormLeaving({ isUnsaved });
  /** Saved without an answer: the signatures that its user has agreed to lose may be lost. */
  const unanswered = useRef<RentDraft>(undefined);

  /** `counts` is off for what is not worth a save by itself. */
  const change = (editOf: (draft: RentDraft) => RentDraft, counts = true) =>
    setEdited((before) => {
      const loaded = newest.current;
      if (!loaded) return undefined;
      const present = before?.loaded === loaded ? before : { draft: loaded, isUnsaved: false };
      return { loaded, draft: editOf(present.draft), isUnsaved: present.isUnsaved || counts };
    });

  const save = async (baseInfo: BaseInfo, goOn?: (names: ContractNames) => void) => {
    const loaded = load.data;
    if (!draft || !loaded) return;
    const sent = withBaseInfo(options.complete?.(draft) ?? draft, { ...names.current, ...baseInfo, formId });
    const endLoading = surroundings.showLoading('正在保存');
    let reply: SavedRentContract;
    try {
      reply = await rentOnlineSignApi.addRentContract(recordOf(sent));
    } catch (error) {
      endLoading();
      options.onSent();
      if (!isRefusal(error)) unanswered.current = loaded;
      if (!isOutdated(error)) return;
      // A form whose first answer got lost learns here what it has begun.
      const { data: begun } = error as ReplyEnvelope<SavedRentContract>;
      if (begun) names.current = namesOf(begun);
      return load.reload();
    }
    endLoading();
    names.current = namesOf(reply);
    setEdited((before) => {
      const isTypedSince = before?.loaded === loaded && before.draft !== draft;
      const stored = isTypedSince ? before.draft : sent;
      const standing: BaseInfo = { revision: reply.revision ?? null, isSent: null };
      return { loaded, draft: withBaseInfo(stored, standing), isUnsaved: isTypedSince };
    });
    if (!goOn) Toast.success('操作成功');
    else if (isOnTop()) goOn(names.current);
    options.onSent();
  };

  /** `goOn` is where the user wanted to go with it. */
  const submitContract: typeof save = async (baseInfo, goOn) => {
    const hasAgreed = unanswered.current === load.data;
    if (hasAgreed || !draft?.contractBase.baseInfo.isSent) return save(baseInfo, goOn);
    ask({
      content: '合同已发送给各方签署。保存后已有签名全部失效，所有人须重新签署。',
      rightText: '继续保存',
      onConfirm: () => save(baseInfo, goOn),
    });
  };

  return {
    load: { ...load, data: draft },
    names: names.current,
    change,
    submitContract,
    /** Nothing waits to be saved, or not yet. */
    saveDisabled: !isUnsaved,
    leave,
    question,
  };
}
