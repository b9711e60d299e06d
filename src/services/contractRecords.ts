import type { ContractStatus } from '@/core/contractStatus';
import type { PagedListRequest } from '@/core/paging/pageLoader';

/** Who drafted a contract. */
interface Drafter {
  /** The first is preferred. */
  onePhotoId?: string;
  photoId?: string;
  createName?: string;
  createBy?: string;
  phone?: string;
}

interface ContractRow extends Drafter {
  contractId: string;
  contractNo: string;
  contractStatus: ContractStatus;
  houseId: string;
  houseName: string;
  estateName: string;
  /** 1 is a rental. */
  businessType: number;
  /** Of the review step. */
  approvalTime: string;
  createTime?: string;
  /** Address of the PDF. */
  contractUrl: string;
  /** 1 when every agency fee has come. */
  isAllPay?: number;
}

/** A contract that waits for its review or has had it. */
export interface ContractReviewRow extends ContractRow {
  businessTypeDesc: string;
  /** 0 waits, 1 passed, 2 refused. */
  approvalStatus: number;
  /** "驳回" when it was refused. */
  approvalStatusDesc: string;
}

export interface ContractListRow extends ContractRow {
  /** By which the collection screens know it; need not be `contractId`. */
  orderContractId: string;
  contractSignMode: 1 | 2;
  /** 1 for the user's own. */
  isSelf: 0 | 1;
  /** Of the agency fee; who only shares in the deal may not. */
  mayCollectFee?: boolean;
  /** In 元, what is still due. */
  surplusCommission: number;
  /** Where the customer comes from. */
  refId: number;
  houseCode: string;
  houseAddress: string;
  propertyAddress: string;
}

export interface ContractListRequest extends PagedListRequest {
  /** 1 sales, 2 rentals. */
  queryType: 1 | 2;
  anyWhere: string;
  /** "1900-01-01 00:00:00" when no day is chosen. */
  startTime?: string;
  endTime?: string;
  contractStatus?: number | null;
  /** 1 all, 2 those that were changed. */
  appContractType?: number | null;
  /** Several states, joined by ",". */
  contractStatusStr?: string;
}

export interface ContractReviewRequest {
  pageIndex: number;
  pageSize: number;
  anyWhere: string;
  /** Days; null when none is chosen. */
  approvalStartTime: string | null;
  approvalEndTime: string | null;
  /** 1 what waits, 2 what was decided. */
  examineType: 1 | 2;
}

export interface ContractDetailRecord {
  contractId: string;
  contractNo: string;
  contractStatus: ContractStatus;
  contractUrl: string;
  /** Grows with each change of its terms. */
  revision?: number;
  contractMode?: 1 | 2;
  contractSignMode: 1 | 2;
  /** 1 on paper, 2 on the phones of the parties. */
  signType: 1 | 2;
  /** A sale can be sent to the phones now. */
  openOnlineSign?: boolean;
  signTime?: string;
  isSelf: 0 | 1;
  /** Of the agency fee; who only shares in the deal may not. */
  mayCollectFee?: boolean;
  /** "租赁" or "二手买卖". */
  business: string;
  /** The agency fee, and the price of the house or its monthly rent, in 元. */
  revenue?: number;
  salePrice: number;
  refId: number;
  houseId: string;
  houseNo: string;
  houseAddress: string;
  propertyAddress: string;
  estateName: string;
  storeName: string;
  saler: string;
  buyer: string;
  /** 1 when there is a record of a change, or of a termination. */
  showChange: 0 | 1;
  showCancel: 0 | 1;
  pdfPageNum?: number;
  /** The area code of the city. */
  cityType: string;
  imgId?: string;
  createId: string;
  createBy: string;
  createTime: string;
  customerNo: string;
  customerId?: string;
  /** Of a rental drafted on the phone. */
  contractTemplateCode?: string;
  /** The main body may be handed in now. */
  canUploadContract: boolean;
  /** The papers of a rental are there. */
  isUploadPhoto: boolean;
}

/** A step that was reached, in the order of the steps. */
export interface StatusFlowEntry {
  index: number;
  time: string;
  isOk: boolean;
}

/** How a contract was changed or terminated. */
export interface ContractChangeRecord {
  uploads: { imgUrl: string }[];
  changePdfUrl?: string;
  cancelStatusDesc?: string;
}

export interface MainBodyPhoto {
  imgType: number;
  imgUrl: string;
  pageIndex: number;
  userId: string;
  uid: string;
}

export interface MainBodyUpload {
  contractId: string;
  photos: (Omit<MainBodyPhoto, 'pageIndex'> & { index: number })[];
}

/** A photo of a contract or its papers. */
export interface ContractPhotoRecord {
  uid: string;
  imgUrl: string;
  /** A code of `CONTRACT_PHOTO`, perhaps as text. */
  imgType: number | string;
  userName: string;
  uploadTime: string;
}

/** What was paid of the agency fee at one time. */
export interface CollectionRecord {
  id: string;
  payTime: string;
  /** In 元. */
  payPrice: number;
  /** 1 the customer, 2 the owner. */
  payRole: number;
  /** A key of `contractCollectionPaymentType`. */
  payType: number;
  remark: string;
}

export interface ContractReviewDecision {
  contractId: string;
  /** 1 passes, 2 refuses. */
  isPass: 1 | 2;
  message: string | null;
  /** Pictures that explain the reason. */
  photos?: { uid: string }[];
}
