import type { Area } from '../area';
import { clueArea } from './callCenterClues';
import { quotaArea } from './callCenterQuotas';
import { callWalletArea } from './callCenterWallet';
import { ownerCallArea } from './ownerCalls';

/** Calls to owners through the platform: clues, quotas and the store's wallet, and the calls about houses. */
export const callCenterArea: Area = (tools) => {
  for (const area of [clueArea, quotaArea, callWalletArea, ownerCallArea]) area(tools);
};
