import { useEffect, useRef } from 'react';
import type { PictureItem } from '@/im/chatItem';
import type { DoorAddress } from '@/services/estateService';

/** `'added'`: the user has entered something new, which stands on top. Else a list keeps the user's place. */
type ListChange = 'added' | undefined;

/** What travels over the event bus: event name to payload. Every area adds its own events here. */
interface AppEvents {
  /** The session has ended on this phone: whatever runs for it stops now. */
  SignedOut: undefined;
  ConsentAgreement: undefined;
  /** The server can be reached again after a while without network: what failed to load meanwhile loads again. */
  NetworkReturned: undefined;
  /** The server would not do what the user asked for: what he sees may be out of date. */
  WriteRefused: undefined;
  /** A search was submitted or a filter confirmed, be it the same as before: the lists that the user sees load anew. */
  FilterSubmitted: undefined;
  /** The user scrolls, or draws something across the screen. */
  ScreenDragged: undefined;
  /** The screen of this name stands on top now. */
  ScreenChanged: string;
  clearLoginPassword: undefined;
  notificationPermission: undefined;
  /** The phone maker's push service has handed out a token. */
  PushToken: string;
  /** The phone asks for a screen: query text, or a record of `page` and `param`; perhaps as JSON text. */
  gotoRNPage: unknown;
  registerAndriodPush: { userId: string };
  registerDevicePush: undefined;
  startKwcCustomerPushListener: undefined;
  stopKwcCustomerPushListener: undefined;
  /** These three move the bottom tabs to a tab of the main page. */
  switchToMessagePage: undefined;
  moreButtonSwitchToHousePage: undefined;
  moreButtonSwitchToCustomerPage: undefined;
  /** Moves the bottom tabs to the tab named `page`. */
  moreButtonSwitch: { page?: string; params?: object };
  /** The house tab shows the list of this key. */
  switchHouseTab: { tabIndex: number };
  /** The user's own profile, portrait or certification has changed: the pages about him load again. */
  refreshUserInfo: undefined;
  /** The same for his licence to practise, and for the companies that he certifies. */
  refreshQualificationStatus: undefined;
  refreshCompanysCertificateStatus: object;
  /** Somebody has handed in, or left, what proves who he is: its state loads again. */
  RefreshAuthenticationStatus: undefined;
  /** The account that the user's earnings go to was bound or taken away. */
  refreshBindAccountList: undefined;
  /** A company may have come a step closer to its certification: the list of them loads again, and the open one. */
  refreshCompanysCertificateList: object;
  /** A member of the roster was sealed, unsealed or let go: the roster loads again. */
  refreshMemberListListen: undefined;
  /** His papers have changed, or he was let go: his open page loads again. */
  refreshMemberDetailListen: undefined;
  /** The practice-qualification screen has closed. */
  qualificationUnmount: undefined;
  /** An anchor has appealed against an agent's feedback: the lists of them load again, and the open one. */
  refreshComplaintList: undefined;
  refreshComplaintDetail: undefined;
  /** The user has bound an account at Douyin or Kuaishou. */
  refreshShortVideoCreationBindUserList: undefined;
  /** A draft of a short video was saved or deleted. */
  refreshShortVideoDraftList: undefined;
  /** A short video was published or deleted. */
  refreshShortVideoOpusList: undefined;
  /** A film of the news is passed on: it stops playing. */
  pauseVideoPlayStatus: object;
  /** A page in the app's own web view has this title, or asks for the share panel. */
  nativeTitle: string;
  jsOpenShareMod: unknown;
  refreshAnnouncementUnreadCount: undefined;
  /** The announcements of this category have changed: their list loads again. */
  refreshAnnouncementListListen: number | string;
  /** The open announcement has a new comment. */
  refreshAnnouncementDetailListen: undefined;
  refreshSystemNotificationUnreadNum: undefined;
  ChangeUnreadNum: 0 | undefined;
  /** The categories of system messages load again. */
  refreshMessageNotification: undefined;
  /** An approval was decided: the lists of approvals load again. */
  refreshApprovalCenter: undefined;
  ChangeApprovalCenterNum: undefined;
  /** The message centre shows another page, or its search: the panels over the list of approvals close. */
  messageCenterHideModal: undefined;
  /** The private letter of this id was opened. */
  PrivateLetterRead: string;
  /** The ids of system messages that were read just now. */
  SystemMessagesRead: string[];
  scrollPreOwnedListToTop: undefined;
  scrollRentListToTop: undefined;
  scrollNewListToTop: undefined;
  /** A house has changed: its lists load again. */
  refreshHouseListListen: ListChange;
  /** The paper of a house was audited: the lists of those audits load again. */
  NotificationList: object;
  /** The same for an accusation against a paper. */
  refreshHouseCertificateAccusationAuditList: undefined;
  /** A report of a wrong listing was judged: that tab of their list loads again, the others when they are shown. */
  refreshHouseTipOffExamineList: number;
  /** The open report was judged. */
  refreshHouseTipOffExamineDetail: number;
  /** An application to look after a house was rejected: the list that shows the one of this id loads again. */
  refreshMaintainAudit: string;
  refreshTurntableAuditList: string;
  /** New photos of a house were judged: the lists of them load again, and the open one. */
  refreshSurveyExamineList: undefined;
  refreshSurveyExamineDetail: undefined;
  /** A house's price, maintainer, pictures or notes have changed: its open page loads again. */
  refreshWeihuDetail: undefined;
  /** The same for a house of the data bank. */
  refreshDiskDataDetail: undefined;
  /** What must be known to sell or let this house was saved. */
  refreshWeihuDetailEdit: { id: string };
  /** The door that was chosen for a new house, for one recorded in advance, or for one that an approval is about. */
  detailInformation: DoorAddress;
  prerecordDetailInformation: DoorAddress;
  ApprovalNoDictionaryDetailInformation: DoorAddress;
  /** Houses recorded in advance have changed: their lists load again. */
  refreshPrerecordHouseList: ListChange;
  /** A house's code, listing or faults have changed: its open page loads again. */
  refreshHouseDetail: undefined;
  /** A house's pictures or floor plan were saved. */
  refreshSurveyImgDetail: undefined;
  /** A paper or film of a house was filed or reported: its papers load again. */
  refreshCertificateDetail: object;
  /** The same for the survey information. */
  refreshCertificateSurveyInfo: undefined;
  /** A house was proven: the tasks of that kind load again. */
  refreshverificationList: object;
  /** A recorded call was judged: the list of those that wait loads again. */
  refreshHouseVoiceList: object;
  /** A house is new on the market or has left it, or its joint selling has changed. */
  refreshAddHouseList: { selectIndex: 0 | 1 };
  refreshNewHouseList: undefined;
  /** Customers reported to projects, their take-looks or subscriptions have changed: that list loads again. */
  refreshReportList: ListChange;
  refreshNewTakeList: undefined;
  refreshSubscribeList: undefined;
  /** A commission statement was confirmed: their list loads again. */
  refreshShopSettlement: undefined;
  /** A reported customer has a new follow-up. */
  refreshReportFollowUpListListener: undefined;
  /** Companies or stores that join the network have changed: their lists load again, or the open one. */
  refreshOrgCompanyList: undefined;
  refreshOrgStoreList: undefined;
  refreshOrgCompanyDetails: undefined;
  refreshOrgStoreDetails: undefined;
  /** An owner has confirmed what was entered about a company of his: their list loads again. */
  refreshCompanyList: undefined;
  /**
   * A promotional video has come or gone, or the user's web shop holds another choice: the page of the house or project
   * loads again.
   */
  changeHouseBelongShop: undefined;
  /** The user's web shop holds another house; its list of this kind loads again, 2 for projects. */
  refreshShopHouseList: number;
  /** The user's web shop was opened or closed. */
  refreshOnlineShopStatus: undefined;
  /** So many people have come through the agent's lucky charm. */
  refreshLuckyCharmInviteUserNums: number;
  /** Keys may have changed hands: the list of keys on show loads again. */
  refreshKeyManagement: undefined;
  /** A photographer's order has changed: the lists of orders and the house load again. */
  refreshSurveyList: undefined;
  /** The open order, or the feedback on its house, has changed. */
  refreshSurveyDetail: undefined;
  /** A house of the data bank has been asked back: its lists load again. */
  DiskDataList: undefined;
  /** The user follows a community from now on, or no longer. */
  refreshHasFollowEstate: { estateId: string; isFollowed: boolean };
  /** Claims of communities have changed: the list of all communities loads again, or that of the user's own. */
  refreshExpertVillageList: undefined;
  refreshMyCommunityList: undefined;
  /** A contract has changed: its lists load again. */
  RefreshContractList: object | undefined;
  /** The open contract has changed: its page loads again. */
  RefreshContractDetail: undefined;
  /** A payment code was shown: the amounts of the fee load again. */
  refreshContractEdit: undefined;
  /** The same for a sale. */
  RefreshPreOwnedContractDetail: undefined;
  /** An order has another officer or is closed: the lists of orders load again, and its own page. */
  refreshWarrantList: undefined;
  refreshTransactionDetail: undefined;
  /** What the parties must bring for a step was written down: the progress of its order loads again. */
  refreshWarrantOrderFlow: undefined;
  /** The split of a commission was judged: the list of splits loads again. */
  onloadExamineList: undefined;
  /** A rental was drafted or sent: the list of those that nobody has signed loads again. */
  refreshRentNotSignedContractList: undefined;
  /** The terms of a rental were saved: the step with its parties loads the contract again. */
  refreshRentOnlineSignContractCustomerInfo: undefined;
  /** The targets of a store have been saved, or those of another month are shown: the list of stores loads again. */
  refreshTargetManageListData: undefined;
  /** Customers or leads have changed: their lists load again. */
  refreshCustomerList: ListChange;
  /** The open customer has changed: his page loads again. */
  refreshCustomerDetail: undefined;
  /** The open customer has a new follow-up: the list of them loads again. */
  refreshFollowUpDataListener: undefined;
  /** A visitor of the user's web shop was marked as of no use: the list of visitors loads again. */
  _refreshVisitorListData: undefined;
  /** A visitor of the user's web shop has become a customer. */
  refreshVisitorList: { id: string };
  /** The customer of this id has a new follow-up. */
  refreshSingleCustomerfollowUp: string;
  /** Invitations to work for a customer together have been read. */
  refreshInviteCustomerNotReadNumListener: undefined;
  /** A customer from a live stream has a new follow-up: the list of them and his own page load again. */
  refreshCustomerSourceFollowUpList: undefined;
  refreshCustomerSourceFollowUpInfo: undefined;
  /** The user has marked a course as a favourite, has enrolled in one, or has taken that back: his learning loads again. */
  refreshCollegeFavoritesList: undefined;
  /** The same for the list of courses. */
  refreshCourseList: undefined;
  /** For how long the user has watched a film of a course is stored now. */
  LearningStored: undefined;
  /** A chat group was made, with its conversation id, or has lost its owner. */
  createImGroupSuccess: string | undefined;
  /** These four carry the id of a call centre's clue that is to become a house or a customer. */
  getHouseClueToFormalHouseInfosListener: string;
  getHouseClueToFormalCustomerInfosListener: string;
  getCustomerClueToFormalHouseInfosListener: string;
  getCustomerClueToFormalCustomerInfosListener: string;
  /** The open clue was edited. */
  CallCenterDetails: undefined;
  /** The open clue has a new follow-up. */
  refreshCallCenterFollowUp: undefined;
  /** The owner of a clue was called: its states and its log have changed. */
  OwnerCalled: undefined;
  /** Somebody of the store may call owners now, or no more. */
  refreshStoreQuotaConfigure: undefined;
  /** The store has paid in for its calls, or bought quotas. */
  refreshCallCenterStoreDetail: undefined;
  /** A picture of the open chat was tapped. */
  imPreViewPhoto: PictureItem;
  /** A chat group has changed: its settings load again. */
  ReloadGroupSessionInfo: undefined;
}

export type EventName = keyof AppEvents;
type Listener<N extends EventName> = (payload: AppEvents[N]) => void;
type Payload<N extends EventName> = undefined extends AppEvents[N] ? [payload?: AppEvents[N]] : [payload: AppEvents[N]];

const listeners = new Map<EventName, Set<Listener<never>>>();

export const events = {
  on<N extends EventName>(name: N, listener: Listener<N>): () => void {
    const set = listeners.get(name) ?? new Set();
    listeners.set(name, set.add(listener));
    return () => set.delete(listener);
  },

  emit<N extends EventName>(name: N, ...[payload]: Payload<N>) {
    for (const listener of [...(listeners.get(name) ?? [])]) (listener as Listener<N>)(payload as AppEvents[N]);
  },
};

/** Listens while the calling screen is open. */
export function useEvent<N extends EventName>(name: N, listener: Listener<N>) {
  const latest = useRef(listener);
  latest.current = listener;
  useEffect(() => events.on(name, (payload) => latest.current(payload)), [name]);
}
