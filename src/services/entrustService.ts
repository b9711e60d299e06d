import { DEFAULT_API } from '@/core/api';
import { request } from '@/core/http/request';

/** The papers and films that owners and projects entrust to the network. */
export const entrustApi = {
  deleteHouseVideo: (params: { houseVideoId: string }) =>
    request<void>({ url: DEFAULT_API.DELETE_HOUSE_VIDEO, method: 'POST', params }),
};
