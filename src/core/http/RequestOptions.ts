import type { CancelTokenSource } from 'axios';

export interface RequestOptions {
  /** A constant of the API tables, ids and query appended with `path`; an absolute address is used as it is. */
  url: string;
  /** "get", "post" or "put" in any letter case; absent means GET. */
  method?: string;
  /** The query of a GET, the body of a POST or PUT. */
  params?: object;
  baseUrl?: string;
  /** `config.URL_TYPE_COMMON` sends the call to the host that all regions share. */
  urlType?: string;
  headers?: Record<string, string>;
  noToken?: boolean;
  /** Exempts a write from the duplicate guard. */
  isNotCheckRequest?: boolean;
  isShowLoading?: boolean;
  /** A GET that changes something: numbered like any other write, and what the user comes back to is brought up to date. */
  isWrite?: boolean;
  /** An upload: a reply that carries `Id` comes back whole. */
  isUploadFile?: boolean;
  /** A failure code resolves with -1 instead of rejecting. */
  needResponse?: boolean;
  timeout?: number;
  /** The caller's handle to cancel the call; such a call is outside the duplicate guard. */
  source?: CancelTokenSource;
  /** The user did not ask for this call: its failure shows no toast. */
  isSilent?: boolean;
}

/** The body of every reply; older services use the capitalised names. */
export interface ReplyEnvelope<T = unknown> {
  code?: number;
  data?: T;
  errorMsg?: string;
  Success?: boolean;
  Data?: T;
  Msg?: string;
  Id?: string;
}
