import type { MiniAppPackage } from '@/services/baseService';
import type { Authenticate } from './api/Authenticate';

/** What the phone keeps under each key; most of it comes with the sign-in. */
export interface StoredValues {
  Token: string;
  UserToken: string;
  /** The rights of the signed-in user. */
  Authenticate: Authenticate;
  /** What he works as, in letters: "A" an agent. */
  Role: string;
  /** The same in digits. */
  RoleNum: string;
  /** The same as people read it. */
  RoleName: string;
  /** 0 has not proved who he is, 1 under review, 2 certified, 3 refused. */
  userAuthState: number;
  /** What he has proved, each key being true. */
  userAuthenticate: Record<string, boolean>;
  /** His account at Douyin. */
  UserDyAccount: string;

  Id: string;
  publicId: string;
  userCode: string;
  Name: string;
  CellPhone: string;
  PhotoId: string;
  loginName: string;

  /** His city: its name in letters, its area code, and its name. */
  region: string;
  regionCode: string;
  regionString: string;

  brandId: string;
  brandWatermark: string;
  CompanyId: string;
  StoreId: string;
  StoreName: string;
  GroupId: string;
  GroupName: string;

  /** Of the chat broker. */
  imAccount: string;
  imToken: string;

  /** "N" once somebody has signed in on this phone. */
  isFirst: string;
  /** The terms of use. */
  Agree: boolean;
  userRandomSign: string;
  IOSDeviceToken: string;
  MiniAppPackage: MiniAppPackage;
  QualificationAlertNeverShow: boolean;
  ModalShow7Days: { weeks: string; show: boolean };

  /** By user, then by key: what outlives his sign-out. */
  vaveUserCache: Record<string, Record<string, unknown>>;
  /** By kind of house. */
  SearchKeyWordsCache: Record<number, SearchedText[] | undefined>;
  /** What was searched for among the short videos, by city and user, the newest first. */
  ShortVideoSearchKeywordsCache: Record<string, string[] | undefined>;
}

/** The text itself, or a record that an earlier version stored. */
export type SearchedText = string | { keyWord: string };
