import { DEFAULT_API } from '@/core/api';
import { request } from '@/core/http/request';
import { pathOf } from './houseDetailService';
import type { KeyMaintenanceRecord, NewHouseInput, RentMaintainInput, SaleMaintainInput } from './houseEntryRecords';

const save = (constant: string, isForSale: boolean, params: object, isShowLoading = true) =>
  request<void>({ url: pathOf(constant, isForSale), method: 'POST', params, isShowLoading });

/** Entering houses, and what an agent must know of them. */
export const houseEntryRequests = {
  addHouse: (params: NewHouseInput, isForSale: boolean, isShowLoading = false) =>
    save(DEFAULT_API.HOUSE_ADD, isForSale, params, isShowLoading),

  /** Of a house for which nobody has entered anything, it is there to be filled. */
  getStressMaintainInfo: async (houseId: string, isForSale: boolean, isShowLoading = false) =>
    (await request<KeyMaintenanceRecord>({
      url: pathOf(DEFAULT_API.HOUSE_MAINTAIN_INFO, isForSale, houseId),
      isShowLoading,
    })) ?? {},
  saveHouseMaintainInfo: (params: SaleMaintainInput) => save(DEFAULT_API.HOUSE_MAINTAIN_SAVE, true, params),
  saveRentHouseMaintainInfo: (params: RentMaintainInput) => save(DEFAULT_API.HOUSE_MAINTAIN_SAVE, false, params),
};
