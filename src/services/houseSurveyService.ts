import { DEFAULT_API, path } from '@/core/api';
import { request } from '@/core/http/request';
import { houseKindCodes } from './houseKindCodes';
import type { HouseSurveyImages, SurveyCell } from './houseRecords';

/** A room of the survey, with what can be said of it. */
export interface SurveyDescription {
  name: string;
  index: number;
  describeVOList?: SurveyDescription[];
}

export interface SurveyUpload {
  houseId: string;
  cells: SurveyCell[];
  businessType: 0 | 1;
  houseTypeImgUrl?: string;
}

const send = (url: string, params: object, isForSale: boolean) =>
  request<void>({ url: path(url, houseKindCodes(isForSale).searchKind), method: 'POST', params });

/** The pictures that were taken of a house. */
export const houseSurveyRequests = {
  getHouseSurveyImg: (houseId: string, isForSale: boolean) =>
    request<HouseSurveyImages>({
      url: path(DEFAULT_API.HOUSE_SURVEY, houseKindCodes(isForSale).searchKind, houseId),
    }),
  /** Those that were saved last, also while nobody has judged them yet. */
  getHouseSurveyPicList: (houseId: string, isForSale: boolean, isShowLoading = false) =>
    request<HouseSurveyImages>({
      url: path(DEFAULT_API.HOUSE_SURVEY_PICTURES, houseKindCodes(isForSale).searchKind, houseId),
      isShowLoading,
    }),

  /** "1" offers to change the pictures, "2" to upload some, "3" both. */
  getSurveyButtonState: (houseId: string, isForSale: boolean) =>
    request<{ button?: string | number }>({
      url: path(DEFAULT_API.HOUSE_SURVEY_BUTTON, houseKindCodes(isForSale).searchKind, houseId),
    }),
  /** How many pictures a house for sale has. */
  getSurveyTrandButtonState: () =>
    request<{ minPicNum?: number; maxPicNum?: number }>({ url: DEFAULT_API.HOUSE_SURVEY_LIMITS }),
  getSurveyMinSurveyNum: () => request<{ rentSurveyMinNum?: number }>({ url: DEFAULT_API.HOUSE_SURVEY_RENT_MINIMUM }),
  getSurveyDescribe: () => request<SurveyDescription[]>({ url: DEFAULT_API.HOUSE_SURVEY_ROOMS }),

  uploadSurveyInfo: (params: SurveyUpload, isForSale: boolean) =>
    send(DEFAULT_API.HOUSE_SURVEY_UPLOAD, params, isForSale),
  updateSurveyInfo: (params: SurveyUpload, isForSale: boolean) =>
    send(DEFAULT_API.HOUSE_SURVEY_UPDATE, params, isForSale),
  /** Nobody waits for it. */
  updateSurveyInfoMarkLog: (params: {
    applyUserId: string;
    applyUserName: string;
    businessType: 0 | 1;
    fromType: 1;
    houseId: string;
  }) =>
    request<void>({
      url: DEFAULT_API.HOUSE_SURVEY_UPDATE_MARK_LOG,
      method: 'POST',
      params,
      isSilent: true,
      isNotCheckRequest: true,
    }).catch(() => undefined),
};
