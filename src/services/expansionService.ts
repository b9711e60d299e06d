import { DEFAULT_API, path } from '@/core/api';
import { post, read, request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';

type Text = string;

/** 0 waits, 1 has passed, 2 was sent back. */
type AuditStatus = number;

export interface Picture {
  attachmentId: string;
  attachmentType: number;
}

/** Pictures by the number of their kind, which means one thing for a company and another for a store. */
export type PictureMap = Record<string, Picture[]>;

/** Where a company is paid. */
export interface CompanyAccount {
  id: string;
  /** An index of `accountEnum`. */
  accountType: number;
  /** 1 for rentals and second-hand houses, 2 for new homes. */
  houseType: number;
  openBank: string;
  bankSubName: string;
  /** Who holds it. */
  name: string;
  account: string;
  /** 1 for the company's own choice. */
  isDefault: number;
  isNew: number;
}

/** Somebody who stands for a company beside its legal person. */
export interface CompanyUser {
  name: string;
  phone: string;
  cardNo: string;
  /** The address of the picture of his identity card. */
  cardImg: string;
}

export interface Rejection {
  createTime?: Text;
  reason?: Text;
}

export interface CompanyRecord {
  id: string;
  name: string;
  uccCode: string;
  legalPerson: string;
  legalPersonPhone: string;
  certificateType?: number;
  certificateCode: string;
  brandId: string;
  brandName: string;
  /** The district. */
  countryId: string;
  countryName: string;
  tradeId: string;
  tradeName: string;
  address: string;
  isCloud: boolean;
  auditStatus?: AuditStatus;
  /** The newest first. */
  logList?: Rejection[];
  /** The user decides whether it may join. */
  canExamine?: boolean;
  /** Who has handed it in. */
  expandPhone?: Text;
  orgnzCompanyUserList?: CompanyUser[];
  accountVOList?: CompanyAccount[];
  pictureMap?: PictureMap;
}

export interface CompanyRow {
  id: string;
  name: string;
  legalPerson?: Text;
  provinceName?: Text;
  cityName?: Text;
  countryName?: Text;
  address?: Text;
  auditStatus?: AuditStatus;
  reason?: Text;
  storeNum: number;
  /** Of its only store. */
  storeId?: Text;
}

export interface StoreRecord {
  id: string;
  companyId: string;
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
  cityName?: Text;
  /** The district. */
  countryId?: Text;
  countryName?: Text;
  tradeId?: Text;
  tradeName?: Text;
  address?: Text;
  gcjLongitude?: number | Text;
  gcjLatitude?: number | Text;
  auditStatus?: AuditStatus;
  /** 1 for a store that is open. */
  openingStatus?: number;
  /** Who has handed it in. */
  expandName?: Text;
  expandPhone?: Text;
  /** The newest first. */
  logList?: Rejection[];
  pictureMap?: PictureMap;
}

export interface StoreRow {
  id: string;
  name: string;
  companyName?: Text;
  legalPerson?: Text;
  cityName?: Text;
  countryName?: Text;
  address?: Text;
  auditStatus?: AuditStatus;
  openingStatus?: number;
  /** The user decides whether it may open. */
  canExamine?: boolean;
}

/** What the store form sends: a new store of a company, or with `storeId` a corrected one. */
export interface StoreSubmission
  extends Pick<
    StoreRecord,
    | 'name'
    | 'area'
    | 'signDateStart'
    | 'signDateEnd'
    | 'annualRent'
    | 'countryId'
    | 'countryName'
    | 'tradeId'
    | 'tradeName'
    | 'address'
    | 'gcjLongitude'
    | 'gcjLatitude'
    | 'pictureMap'
  > {
  ogzCompanyId: string;
  storeId?: string;
  /** Every picture of `pictureMap`. */
  attachmentList: Picture[];
}

/** A step before a store opens, as the office has confirmed it. */
export interface OpeningStep {
  /** 1 for one that is confirmed. */
  status?: number;
  operateName?: Text;
  updateTime?: number | Text;
  photoId?: Text;
  /** In 元; of the first step alone. */
  securityDeposit?: number;
  franchiseFee?: number;
}

export interface StoreOpeningSteps {
  financeVO?: OpeningStep;
  decorationVO?: OpeningStep;
  sysAccountVO?: OpeningStep;
  trainingVO?: OpeningStep;
  softwareVO?: OpeningStep;
  /** Whether the owner has confirmed what was entered about his company. */
  eleAccountVO?: Pick<OpeningStep, 'status'>;
}

export interface CompanyListRequest extends PagedListRequest {
  name: string;
  auditStatus: number | null;
}

interface StoreListRequest extends PagedListRequest {
  name: string;
  auditStatus?: number | null;
  openingStatus?: number | null;
  companyId?: string;
  /** Only stores that have passed. */
  tag?: true;
}

interface Verdict {
  id: string;
  auditStatus: 1 | 2;
  reason?: string;
}

interface Stated {
  auditStatus?: AuditStatus;
  openingStatus?: number;
}

/** Codes may come as texts; a record without a state is at the first one. */
const withStates = <Row extends Stated>(record: Row): Row =>
  record && {
    ...record,
    auditStatus: Number(record.auditStatus ?? 0),
    openingStatus: Number(record.openingStatus ?? 0),
  };

const rowsWithStates = <Row extends Stated>(reply: PagedListReply<Row>): PagedListReply<Row> =>
  reply && { ...reply, data: reply.data?.map(withStates) };

export const accountsWithCodes = (accounts?: CompanyAccount[]) =>
  accounts?.map((account) => ({
    ...account,
    accountType: Number(account.accountType ?? -1),
    houseType: Number(account.houseType ?? 0),
    isDefault: Number(account.isDefault ?? 0),
  }));

/** Companies that join the network, and the stores that they open. */
export const expansionApi = {
  getCompanyList: (params: CompanyListRequest, isShowLoading = false) =>
    read<PagedListReply<CompanyRow>>(DEFAULT_API.TZ_GET_COMPANY_LIST, params, { isShowLoading }).then(rowsWithStates),
  getCompanyDetails: (companyId: string, isShowLoading = false) =>
    request<CompanyRecord>({ url: path(DEFAULT_API.TZ_GET_COMPANY_DETAILS, companyId), isShowLoading }).then(
      (company) => company && { ...withStates(company), accountVOList: accountsWithCodes(company.accountVOList) },
    ),
  auditCompanyInfo: (params: Verdict, isShowLoading = false) =>
    post(DEFAULT_API.TZ_COMPANY_AUDIT, params, { isShowLoading }),

  getStoreList: (params: StoreListRequest, isShowLoading = false) =>
    read<PagedListReply<StoreRow>>(DEFAULT_API.TZ_GET_STORE_LIST, params, { isShowLoading }).then(rowsWithStates),
  getStoreDetails: (storeId: string, isShowLoading = false) =>
    request<StoreRecord>({ url: path(DEFAULT_API.TZ_GET_STORE_DETAILS, storeId), isShowLoading }).then(withStates),
  auditStoreInfo: (params: Verdict, isShowLoading = false) =>
    post(DEFAULT_API.TZ_STORE_AUDIT, params, { isShowLoading }),
  isCreateStore: (params: { companyId: string }, isShowLoading = false) =>
    request<void>({ url: DEFAULT_API.TZ_IS_CREATE_STORE, params, isShowLoading }),
  createStore: (store: StoreSubmission, isShowLoading = false) =>
    post(DEFAULT_API.TZ_CREATE_STORE, store, { isShowLoading }),
  updateStore: (store: StoreSubmission, isShowLoading = false) =>
    post(DEFAULT_API.TZ_UPDATE_STORE, store, { isShowLoading }),

  /** The steps before an opening that the user may see, by their names. */
  getStoreOpenList: (isShowLoading = false) => request<string[]>({ url: DEFAULT_API.TZ_STORE_OPENLIST, isShowLoading }),
  getStoreOpeningStepsDetails: (storeId: string, isShowLoading = false) =>
    request<StoreOpeningSteps>({ url: path(DEFAULT_API.TZ_STORE_OPENING_STEPS_DETAILS, storeId), isShowLoading }),
};
