import { DEFAULT_API } from '@/core/api';
import { request } from '@/core/http/request';
import type { ContractPhotoRecord } from './contractRecords';

/** What follows a signed contract, up to the transfer of the house. */
export const warrantApi = {
  /** The photos of a contract and its papers. */
  loadSubjectContract: (id: string) =>
    request<ContractPhotoRecord[]>({ url: DEFAULT_API.GET_CONTRACT_PHOTO, params: { id }, isShowLoading: true }),
};
