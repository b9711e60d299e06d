import { DEFAULT_API } from '@/core/api';
import { post, read, request } from '@/core/http/request';

/** What the network has paid the user so far, in 元. */
export interface WalletStatistics {
  total: string;
  bonus: string;
  commission: string;
}

export interface BillQuery {
  /** "YYYYMM" */
  billDateStr: string;
  /** 106 new media, 999 take-look bonuses, 101 the linkage programme; empty for all of them. */
  operateCode: number | '';
}

export interface BillRow {
  id: string;
  operateCode: number;
  /** Address of a picture of what was paid for. */
  operateIcon?: string;
  operateName: string;
  billTime: string;
  /** In 元. */
  ledgerAmount: string;
}

export interface BillList {
  details?: BillRow[];
  /** The sum of all rows. */
  totalLedgerAmount?: string;
}

/** What the user is paid, and the Alipay account that it goes to. */
export const walletApi = {
  getAgentWalletRecordsList: (query: BillQuery, isShowLoading = false) =>
    read<BillList>(DEFAULT_API.GET_AGENT_WALLET_RECORDS_LIST, query, { isShowLoading }),
  getAgentWalletStatistics: (agentId: string) =>
    request<WalletStatistics>({ url: DEFAULT_API.GET_AGENT_WALLET_STATISICS, params: { agentId } }),

  /** What Alipay has to be asked with for a code that binds the account. */
  getAliAuthInfo: () => request<string>({ url: DEFAULT_API.GET_AGENT_ALI_AUTH_INFO }),
  bindAgentAliId: (authCode: string) => post(DEFAULT_API.BIND_AGENT_ALI_ID, { authCode }),
};
