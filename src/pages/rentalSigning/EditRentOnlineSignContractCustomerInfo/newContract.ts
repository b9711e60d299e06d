/*
 * Builds the draft that drafting starts from, out of what the caller knows of house, tenant and
 * agent. Both sides begin with one blank main party. The seller's side holds the shared
 * customerInfoField itself, so people in a draft have to be replaced by copies, never written to.
 */
import { AppStorage } from '@/core/AppStorage';
import type { SigningAgentInfo } from '../parts/pickedPeople';
import type { RentDraft } from '../parts/rentDraft';
import { customerInfoField } from './parties';

export interface NewContract {
  houseId: string;
  houseCode?: string;
  /** The tenant, as he is known to his agent. */
  customerId?: string;
  customerName?: string;
  customerSex?: string;
  contractTemplateCode?: string;
  contractSignMode?: 1 | 2;
  /** Signs it, in sign mode 2. */
  agentInfo?: Partial<SigningAgentInfo>;
  /** The area code of the city. */
  code?: string;
}

const RENTAL = { businessType: 1, contractType: 2, operateType: 1 };

/** A rental contract of which only house and tenant are known. */
export function newContract({ contractTemplateCode, agentInfo, ...params }: NewContract, isSimple: boolean): RentDraft {
  // Only a missing code falls back to the stored region; an empty one is kept.
  const cityCode = params.code ?? AppStorage.get('regionCode') ?? '';
  // Outside the simple form the tenant's name and sex stay blank, even if they were passed.
  const tenant = isSimple ? { name: params.customerName ?? '', sex: params.customerSex ?? '' } : {};
  // The order in baseInfo counts: agentInfo replaces the nulls above it, but cannot change
  // contractSignMode, which comes after it and is 1 by default.
  return {
    type: cityCode,
    value: {},
    contractBase: {
      contractTemplateCode,
      baseInfo: {
        ...RENTAL,
        cityType: cityCode,
        houseId: params.houseId,
        houseCode: params.houseCode ?? '',
        customerId: params.customerId ?? '',
        operator: null,
        companion: null,
        area: '',
        areaId: null,
        operationId: null,
        storeId: null,
        roleCode: null,
        ...agentInfo,
        contractSignMode: params.contractSignMode ?? 1,
      },
      expandInfo: { contractPrice: '', ownerPrice: '', customerPrice: '', contractAddress: '' },
      customersSealer: [customerInfoField],
      customersBuyer: [{ ...customerInfoField, ...tenant }],
    },
  };
}
