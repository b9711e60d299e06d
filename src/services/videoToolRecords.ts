import type { PagedListRequest } from '@/core/paging/pageLoader';

export interface ScriptType {
  scriptTypeId: string;
  scriptTypeName: string;
}

export interface ScriptQuery extends PagedListRequest {
  /** Empty for those of all types. */
  scriptTypeId: string;
}

export interface ScriptRow {
  scriptId: string;
  scriptTitle: string;
  viewNumber: number;
  tagList?: { scriptTag: string }[];
}

export interface ScriptDetail extends ScriptRow {
  /** What to bring, who acts and where; empty for nothing of the sort. */
  prop: string;
  actor: string;
  place: string;
  duration: string;
  /** What is said and shown. */
  barrage: string;
}

export interface TextCheck {
  /** Whether the text holds forbidden words. */
  flg: boolean;
  filterList?: string[];
}
