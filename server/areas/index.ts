import type { Area } from '../area';
import type { Sessions } from '../sessions';
import { agencyFeeArea } from './agencyFee';
import { announcementsArea } from './announcements';
import { approvalArea } from './approval';
import { approvalCompaniesArea } from './approvalCompanies';
import { approvalContractsArea } from './approvalContracts';
import { approvalHousesArea } from './approvalHouses';
import { approvalPapersArea } from './approvalPapers';
import { approvalPlacesArea } from './approvalPlaces';
import { boardsArea } from './boards';
import { communityArea } from './community';
import { contractArea } from './contract';
import { cooperationArea } from './cooperation';
import { customerArea } from './customer';
import { customerFormsArea } from './customerForms';
import { customerPageArea } from './customerPage';
import { dataBankArea } from './dataBank';
import { dictionariesArea } from './dictionaries';
import { estateArea } from './estate';
import { homeArea } from './home';
import { houseArea } from './house';
import { houseAuditArea } from './houseAudit';
import { houseCareArea } from './houseCare';
import { houseDetailArea } from './houseDetail';
import { houseEntryArea } from './houseEntry';
import { housePapersArea } from './housePapers';
import { houseVerificationArea } from './houseVerification';
import { imArea } from './im';
import { keysArea } from './keys';
import { mapArea } from './map';
import { messagesArea } from './messages';
import { newHomeArea } from './newHome';
import { newHomeMoneyArea } from './newHomeMoney';
import { newHomeReportArea } from './newHomeReport';
import { newHomeSubscriptionArea } from './newHomeSubscription';
import { newHomeTakeLookArea } from './newHomeTakeLook';
import { operationsArea } from './operations';
import { paperAuditArea } from './paperAudit';
import { performanceArea } from './performance';
import { performanceReviewArea } from './performanceReview';
import { personalCenterArea } from './personalCenter';
import { registerArea } from './register';
import { rentalDraftingArea } from './rentalDrafting';
import { rentalSigningArea } from './rentalSigning';
import { sessionArea } from './session';
import { shellArea } from './shell';
import { surveyArea } from './survey';
import { systemArea } from './system';
import { systemMessagesArea } from './systemMessages';
import { takeLookArea } from './takeLooks';
import { transactionArea } from './transaction';
import { webShopArea } from './webShop';

export const areas = (sessions: Sessions, chatSessions: Sessions): Area[] => [
  systemArea,
  shellArea,
  sessionArea(sessions),
  dictionariesArea,
  homeArea,
  systemMessagesArea,
  messagesArea,
  announcementsArea,
  houseArea,
  dataBankArea,
  mapArea,
  estateArea,
  registerArea,
  personalCenterArea,
  imArea(chatSessions),
  houseDetailArea,
  customerArea,
  customerPageArea,
  approvalArea,
  approvalCompaniesArea,
  approvalContractsArea,
  approvalHousesArea,
  approvalPapersArea,
  approvalPlacesArea,
  newHomeArea,
  keysArea,
  surveyArea,
  customerFormsArea,
  takeLookArea,
  housePapersArea,
  contractArea,
  agencyFeeArea,
  newHomeReportArea,
  newHomeTakeLookArea,
  newHomeSubscriptionArea,
  houseCareArea,
  houseEntryArea,
  performanceReviewArea,
  houseAuditArea,
  houseVerificationArea,
  paperAuditArea,
  transactionArea,
  rentalDraftingArea,
  rentalSigningArea,
  cooperationArea,
  communityArea,
  operationsArea,
  newHomeMoneyArea,
  performanceArea,
  boardsArea,
  webShopArea,
];
