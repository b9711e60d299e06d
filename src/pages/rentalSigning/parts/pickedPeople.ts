/*
 * Translates the records of customers and agents from the signing service into the field names of
 * a contract draft. Both functions copy values unchanged and leave out the other fields.
 */
import type { SigningAgent, TenantCandidate } from '@/services/onlineSignRecords';

/** The tenant of a new contract. */
export interface TenantInfo {
  customerId: string;
  customerName: string;
  customerNo: string;
  customerSex: string;
}

/**
 * `cusId` becomes `customerId`, by which the customer list finds the chosen row again.
 */
export const tenantOf = ({ cusId, cusName, cusNo, sex }: TenantCandidate): TenantInfo => ({
  customerId: cusId,
  customerName: cusName,
  customerNo: cusNo,
  customerSex: sex,
});

/** Who signs a new contract for the network. */
export type SigningAgentInfo = {
  traderBrandId: string;
  traderCompanyId: string;
  traderGroupId: string;
  traderId: string;
  traderName: string;
  traderStoreCode: string;
  traderStoreId: string;
};

/**
 * Adds the store's name and the phone to the signing fields.
 */
export interface PickedAgent extends SigningAgentInfo {
  agentStoreName: string;
  agentPhone: string;
}

/**
 * The agent's own `id` becomes `traderId`, not to be confused with `traderStoreId`.
 */
export const pickedAgentOf = (agent: SigningAgent): PickedAgent => ({
  traderBrandId: agent.brandId,
  traderCompanyId: agent.companyId,
  traderGroupId: agent.groupId,
  traderId: agent.id,
  traderName: agent.name,
  traderStoreCode: agent.storeCode,
  traderStoreId: agent.storeId,
  agentStoreName: agent.storeName,
  agentPhone: agent.phone,
});
