/*
 * Turns a stored rental contract, whose `value` is JSON text, into a draft with that text parsed,
 * and back into text for saving. Changes to the base fields give a new draft and leave the old one
 * as it was.
 */
import type { RentContractRecord } from '@/services/onlineSignRecords';

export type ContractMode = 1 | 2;

/** What the template is filled with, by its keys. */
export type ContractValue = Record<string, unknown>;

/** A rental contract while it is drafted. */
export interface RentDraft extends Omit<RentContractRecord, 'value'> {
  value: ContractValue;
}

/**
 * A missing or empty `value` is parsed as 'null' and ends as {}; text that is not JSON throws.
 */
export const draftOf = (record: RentContractRecord): RentDraft => ({
  ...record,
  value: JSON.parse(record.value || 'null') ?? {},
});

export const recordOf = (draft: RentDraft): RentContractRecord => ({ ...draft, value: JSON.stringify(draft.value) });

export type BaseInfo = RentDraft['contractBase']['baseInfo'];

/**
 * Fields in `changed` win; the rest of baseInfo stays.
 */
export const withBaseInfo = ({ contractBase, ...draft }: RentDraft, changed: BaseInfo): RentDraft => ({
  ...draft,
  contractBase: { ...contractBase, baseInfo: { ...contractBase.baseInfo, ...changed } },
});

export const DRAFTING_STEPS = ['客户信息', '租约详情'];
