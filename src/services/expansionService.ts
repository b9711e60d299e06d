import { DEFAULT_API, path } from '@/core/api';
import { request } from '@/core/http/request';

type Text = string | null;

/** Pictures by the number of their kind. */
export type PictureMap = Record<string, { attachmentId: string }[]>;

/** Where a company is paid. */
export interface CompanyAccount {
  /** An index of `accountEnum`. */
  accountType?: number | string | null;
  /** The company's own choice. */
  isDefault?: boolean | number | null;
  /** 1 for rentals, 2 for new homes. */
  houseType?: number | string | null;
  openBank?: Text;
  bankSubName?: Text;
  /** Who holds it. */
  name?: Text;
  account?: Text;
}

export interface CompanyRecord {
  name?: Text;
  uccCode?: Text;
  legalPerson?: Text;
  legalPersonPhone?: Text;
  certificateType?: number | Text;
  certificateCode?: Text;
  brandName?: Text;
  /** The district. */
  countryName?: Text;
  tradeName?: Text;
  address?: Text;
  accountVOList?: CompanyAccount[] | null;
  pictureMap?: PictureMap | null;
}

export interface StoreRecord {
  companyName?: Text;
  legalPerson?: Text;
  companyProvinceName?: Text;
  companyCityName?: Text;
  companyAddress?: Text;
  name?: Text;
  /** In m². */
  area?: number | Text;
  /** The days between which it may stand there. */
  signDateStart?: Text;
  signDateEnd?: Text;
  /** In 万 a year. */
  annualRent?: number | Text;
  /** The district. */
  countryName?: Text;
  tradeName?: Text;
  cityName?: Text;
  address?: Text;
  gcjLongitude?: number | Text;
  gcjLatitude?: number | Text;
  pictureMap?: PictureMap | null;
}

/** Companies that join the network, and the stores that they open. */
export const expansionApi = {
  getCompanyDetails: (companyId: string, isShowLoading = false) =>
    request<CompanyRecord>({ url: path(DEFAULT_API.TZ_GET_COMPANY_DETAILS, companyId), isShowLoading }),
  getStoreDetails: (storeId: string, isShowLoading = false) =>
    request<StoreRecord>({ url: path(DEFAULT_API.TZ_GET_STORE_DETAILS, storeId), isShowLoading }),
};
