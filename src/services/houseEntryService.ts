import { DEFAULT_API } from '@/core/api';
import { request } from '@/core/http/request';
import { codeOf } from '@/core/utils/labels';
import { pathOf } from './houseDetailService';
import type { KeyMaintenanceRecord, NewHouseInput, RentMaintainInput, SaleMaintainInput } from './houseEntryRecords';

const save = (constant: string, isForSale: boolean, params: object, isShowLoading = true) =>
  request<void>({ url: pathOf(constant, isForSale), method: 'POST', params, isShowLoading });

const codes = [
  ...(['inspectType', 'houseState', 'payType', 'registerState', 'pledageRepayment', 'coreHousePropertyLimit'] as const),
  ...(['hasSchoolPlaces', 'decorationState', 'houseUsage', 'houseUsageCategory', 'rentPeriod', 'payment'] as const),
];
const answers = ['isUnique', 'hasPledge', 'checkOutRightNow'] as const;

const answerOf = (answer?: boolean) => (answer === undefined ? undefined : !['0', 'false'].includes(String(answer)));

/** Forms and rules compare codes with numbers and answers with true and false; either may come in another form. */
function withCodes(reply: KeyMaintenanceRecord | null) {
  const record: KeyMaintenanceRecord = { ...reply };
  for (const field of codes) record[field] = codeOf(record[field]);
  for (const field of answers) record[field] = answerOf(record[field]);
  return record;
}

/** Entering houses, and what an agent must know of them. */
export const houseEntryRequests = {
  addHouse: (params: NewHouseInput, isForSale: boolean, isShowLoading = false) =>
    save(DEFAULT_API.HOUSE_ADD, isForSale, params, isShowLoading),

  /** Of a house for which nobody has entered anything, it is there to be filled. */
  getStressMaintainInfo: (houseId: string, isForSale: boolean, isShowLoading = false) =>
    request<KeyMaintenanceRecord>({
      url: pathOf(DEFAULT_API.HOUSE_MAINTAIN_INFO, isForSale, houseId),
      isShowLoading,
    }).then(withCodes),
  saveHouseMaintainInfo: (params: SaleMaintainInput) => save(DEFAULT_API.HOUSE_MAINTAIN_SAVE, true, params),
  saveRentHouseMaintainInfo: (params: RentMaintainInput) => save(DEFAULT_API.HOUSE_MAINTAIN_SAVE, false, params),
};
