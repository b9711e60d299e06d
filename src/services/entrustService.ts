import { DEFAULT_API, path } from '@/core/api';
import { post, request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';
import type {
  CertificateAndIdentity,
  DeedTax,
  EntrustHouse,
  Filed,
  HouseCertificateData,
  HouseContract,
  Identification,
  KeyEntrust,
  KeyStore,
  OnlineEntrustment,
  PaperEntrustment,
  PropertyCertificate,
  Signatory,
  SurveyInfo,
  SurveyInfoDetail,
  SurveyInfoState,
  VIPEntrust,
  WrittenEntrust,
} from './entrustRecords';
import { log, pathOf } from './houseDetailService';
import { paperStatesOf, surveyStateOf } from './paperStates';

/** A read that goes out as a POST: two equal ones may run at once. */
const list = <T>(url: string, params: object) =>
  request<PagedListReply<T>>({ url, method: 'POST', params, isNotCheckRequest: true });

type Of<Record> = Record & { houseId: string };
/** 1 sale, 2 rent. */
type HouseQuery = { houseId: string; houseType: number };

export interface HouseVideo {
  houseId: string;
  /** 0 sale, 1 rent, 2 a new-home project. */
  houseType: 0 | 1 | 2;
  videoId: string;
  houseModelId?: string;
}

/** The papers and films that owners and projects entrust to the network. */
export const entrustApi = {
  /** Which papers a house has, and who holds each. */
  getHouseCertificates: (houseId: string, isSale: boolean) =>
    request<HouseCertificateData>({ url: pathOf(DEFAULT_API.HOUSE_PAPERS, isSale, houseId) }).then(paperStatesOf),
  getSurveyInfoState: (houseId: string, isSale: boolean) =>
    request<SurveyInfoState>({ url: pathOf(DEFAULT_API.HOUSE_PAPERS_SURVEY_INFO, isSale, houseId) }).then(
      surveyStateOf,
    ),

  getWrittenEntrustHouseDetails: (query: HouseQuery) =>
    request<EntrustHouse>({ url: path(DEFAULT_API.WRITTEN_ENTRUST_HOUSE, { ...query }) }),
  addDelegate: (params: Of<PaperEntrustment>, isSale: boolean) =>
    post(pathOf(DEFAULT_API.WRITTEN_ENTRUST, isSale), params),
  getWrittenEntrust: (houseId: string, isSale: boolean) =>
    request<Filed<WrittenEntrust>>({ url: pathOf(DEFAULT_API.WRITTEN_ENTRUST, isSale, houseId) }),
  getWrittenEntrustSignatory: (query: HouseQuery) =>
    request<Signatory[]>({ url: path(DEFAULT_API.WRITTEN_ENTRUST_SIGNATORIES, { ...query }) }),
  sendOnLineWrittenEntrust: (params: OnlineEntrustment) => post(DEFAULT_API.WRITTEN_ENTRUST_ONLINE, params),
  getOnLineWrittenEntrust: (query: HouseQuery, isShowLoading = false) =>
    request<OnlineEntrustment>({ url: path(DEFAULT_API.WRITTEN_ENTRUST_ONLINE, { ...query }), isShowLoading }),
  againSendOnLineWrittenEntrust: (
    params: HouseQuery & { delegateUserName?: string; phone?: string; houseCode?: string },
    isShowLoading = false,
  ) => post(DEFAULT_API.WRITTEN_ENTRUST_ONLINE_AGAIN, params, { isShowLoading }),

  getKeyUploadShopSpace: (userId: string, isShowLoading = false) =>
    request<{ ogzStoreName?: string }>({ url: path(DEFAULT_API.KEY_ENTRUST_UPLOADER, userId), isShowLoading }),
  /** 0 sale, 1 rent */
  addKeyEntrust: (params: Of<KeyEntrust> & { delegateType: 0 | 1 }) => post(DEFAULT_API.KEY_ENTRUST, params),
  getKeyEntrust: (houseId: string, isShowLoading = false) =>
    request<Filed<KeyEntrust>>({ url: path(DEFAULT_API.KEY_ENTRUST, houseId), isShowLoading }),
  getKeyEntrustMarkLog: (houseId: string) => log(path(DEFAULT_API.KEY_ENTRUST_MARK_LOG, houseId)),
  /** Those that may keep the keys of a community. */
  getConfigAddKeyStoreList: (params: PagedListRequest & { estateId: string; storeName: string }) =>
    list<KeyStore>(DEFAULT_API.KEY_ENTRUST_ESTATE_STORES, params),
  getAddKeyStoreList: (params: PagedListRequest & { isClosed: false; name: string }) =>
    list<KeyStore>(DEFAULT_API.KEY_ENTRUST_STORES, params),

  getVIPEntrust: (houseId: string, isShowLoading = false) =>
    request<Filed<VIPEntrust>>({ url: path(DEFAULT_API.VIP_ENTRUST, houseId), isShowLoading }),
  getVIPEntrustMarkLog: (houseId: string) => log(path(DEFAULT_API.VIP_ENTRUST_MARK_LOG, houseId)),
  /** The price goes out under a name of its own. */
  addVIPEntrust: (params: Of<Omit<VIPEntrust, 'exchangeMoney'>> & { exChangeMoney?: string }) =>
    post(DEFAULT_API.VIP_ENTRUST, params),

  addDeedTax: (params: Of<DeedTax>, isSale: boolean) => post(pathOf(DEFAULT_API.DEED_TAX, isSale), params),
  getDeedTax: (houseId: string, isSale: boolean, isShowLoading = false) =>
    request<Filed<DeedTax>>({ url: pathOf(DEFAULT_API.DEED_TAX, isSale, houseId), isShowLoading }),
  getDeedTaxMarkLog: (houseId: string, isSale: boolean) => log(pathOf(DEFAULT_API.DEED_TAX_MARK_LOG, isSale, houseId)),

  addIdentification: (params: Of<Identification>, isSale: boolean) =>
    post(pathOf(DEFAULT_API.IDENTIFICATION, isSale), params),
  getIdentification: (houseId: string, isSale: boolean, isShowLoading = false) =>
    request<Identification>({ url: pathOf(DEFAULT_API.IDENTIFICATION, isSale, houseId), isShowLoading }),
  getIdentificationMarkLog: (houseId: string, isSale: boolean) =>
    log(pathOf(DEFAULT_API.IDENTIFICATION_MARK_LOG, isSale, houseId)),

  addHouseContract: (params: Of<HouseContract>, isSale: boolean) =>
    post(pathOf(DEFAULT_API.HOUSE_CONTRACT, isSale), params),
  getHouseContract: (houseId: string, isSale: boolean, isShowLoading = false) =>
    request<Filed<HouseContract>>({ url: pathOf(DEFAULT_API.HOUSE_CONTRACT, isSale, houseId), isShowLoading }),
  getHouseContractMarkLog: (houseId: string, isSale: boolean) =>
    log(pathOf(DEFAULT_API.HOUSE_CONTRACT_MARK_LOG, isSale, houseId)),

  addPropertyCertificate: (params: Of<PropertyCertificate>, isSale: boolean, isShowLoading = false) =>
    post(pathOf(DEFAULT_API.PROPERTY_CERTIFICATE, isSale), params, { isShowLoading }),
  getPropertyCertificate: (houseId: string, isSale: boolean, isShowLoading = false) =>
    request<PropertyCertificate>({ url: pathOf(DEFAULT_API.PROPERTY_CERTIFICATE, isSale, houseId), isShowLoading }),
  getPropertyCertificateMarkLog: (houseId: string, isSale: boolean) =>
    log(pathOf(DEFAULT_API.PROPERTY_CERTIFICATE_MARK_LOG, isSale, houseId)),

  /** 0 sale, 1 rent; the user may edit them when `noShow` is 0. */
  getHouseCertificateAndIdentity: (houseKind: 0 | 1, { houseId }: { houseId: string }) =>
    request<Partial<CertificateAndIdentity> & { noShow: number }>({
      url: pathOf(DEFAULT_API.CERTIFICATE_AND_IDENTITY, houseKind === 0, houseId),
    }),
  uploadHouseCertificateAndIdentity: (houseKind: 0 | 1, params: CertificateAndIdentity) =>
    post(pathOf(DEFAULT_API.CERTIFICATE_AND_IDENTITY, houseKind === 0), params),

  uploadSurveyInfo: (params: SurveyInfo, isSale: boolean) => post(pathOf(DEFAULT_API.SURVEY_INFO, isSale), params),
  getSurveyInfoDetail: (houseId: string, isSale: boolean) =>
    request<SurveyInfoDetail>({ url: pathOf(DEFAULT_API.SURVEY_INFO, isSale, houseId) }),

  /** From the album. */
  uploadHouseVideo: (params: HouseVideo) => post(DEFAULT_API.UPLOAD_HOUSE_VIDEO, params),
  /** From the user's own account of short videos. */
  uploadDyHouseVideo: (params: HouseVideo) => post(DEFAULT_API.UPLOAD_DY_HOUSE_VIDEO, params),
  deleteHouseVideo: (params: { houseVideoId: string }) => post(DEFAULT_API.DELETE_HOUSE_VIDEO, params),
};
