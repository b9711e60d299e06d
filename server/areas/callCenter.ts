import type { Area } from '../area';
import { clueArea } from './callCentreClues';
import { quotaArea } from './callCentreQuotas';
import { callWalletArea } from './callCentreWallet';
import { ownerCallArea } from './ownerCalls';

/** Calls to owners through the platform: clues, quotas and the store's wallet, and the calls about houses. */
export const callCentreArea: Area = (tools) => {
  for (const area of [clueArea, quotaArea, callWalletArea, ownerCallArea]) area(tools);
};
