/*
 * Gathers the server's areas into one array for whoever sets the server up. An area is a function
 * that is handed tools such as route registration and the world, and adds its own routes when it
 * is run, so building the array does not yet run the areas it returns. Nearly all entries are
 * ready-made values that go in as they stand. The session and chat areas are built here instead,
 * because each has to be given a session store first. The two stores come in from the caller,
 * which keeps hold of them and can share them with other parts of the server.
 */
import type { Area } from '../area';
import type { Sessions } from '../sessions';
import { accountClosingArea } from './accountClosing';
import { accountUnsealingArea } from './accountUnsealing';
import { addressBookArea } from './addressBook';
import { agencyFeeArea } from './agencyFee';
import { agentDataArea } from './agentData';
import { agentVideosArea } from './agentVideos';
import { anchorArea } from './anchor';
import { announcementsArea } from './announcements';
import { approvalArea } from './approval';
import { approvalCompaniesArea } from './approvalCompanies';
import { approvalContractsArea } from './approvalContracts';
import { approvalHousesArea } from './approvalHouses';
import { approvalPapersArea } from './approvalPapers';
import { approvalPlacesArea } from './approvalPlaces';
import { brandFinanceArea } from './brandFinance';
import { callCenterArea } from './callCenter';
import { certificationArea } from './certification';
import { colleaguesArea } from './colleagues';
import { collegeArea } from './college';
import { communityArea } from './community';
import { companyConfirmationArea } from './companyConfirmation';
import { companyRegistrationArea } from './companyRegistration';
import { contractArea } from './contract';
import { cooperationArea } from './cooperation';
import { customerArea } from './customer';
import { customerFormsArea } from './customerForms';
import { customerPageArea } from './customerPage';
import { dataBankArea } from './dataBank';
import { dataBoardArea } from './dataBoard';
import { dataScreenArea } from './dataScreen';
import { devicesArea } from './devices';
import { dictionariesArea } from './dictionaries';
import { directoryArea } from './directory';
import { earningsArea } from './earnings';
import { estateArea } from './estate';
import { expansionArea } from './expansion';
import { headlinesArea } from './headlines';
import { homeArea } from './home';
import { houseArea } from './house';
import { houseAuditArea } from './houseAudit';
import { houseCareArea } from './houseCare';
import { houseDetailArea } from './houseDetail';
import { houseEntryArea } from './houseEntry';
import { houseEstateArea } from './houseEstate';
import { houseFollowUpsArea } from './houseFollowUps';
import { houseInformationArea } from './houseInformation';
import { housePapersArea } from './housePapers';
import { housePeopleArea } from './housePeople';
import { houseSurveyArea } from './houseSurvey';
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
import { partnersArea } from './partners';
import { performanceArea } from './performance';
import { performanceBoardArea } from './performanceBoard';
import { performanceReviewArea } from './performanceReview';
import { personalCenterArea } from './personalCenter';
import { postersArea } from './posters';
import { problemFeedbackArea } from './problemFeedback';
import { profitBoardArea } from './profitBoard';
import { recordedHousesArea } from './recordedHouses';
import { registerArea } from './register';
import { rentalDraftingArea } from './rentalDrafting';
import { rentalSigningArea } from './rentalSigning';
import { rosterArea } from './roster';
import { scanLoginArea } from './scanLogin';
import { sessionArea } from './session';
import { shellArea } from './shell';
import { shortVideoArea } from './shortVideo';
import { storeTargetsArea } from './storeTargets';
import { surveyArea } from './survey';
import { surveyAuditArea } from './surveyAudit';
import { systemArea } from './system';
import { systemMessagesArea } from './systemMessages';
import { takeLooksArea } from './takeLooks';
import { tipOffsArea } from './tipOffs';
import { transactionArea } from './transaction';
import { videoAccountDataArea } from './videoAccountData';
import { videoToolsArea } from './videoTools';
import { viewingOrdersArea } from './viewingOrders';
import { watchedVideosArea } from './watchedVideos';
import { webShopArea } from './webShop';
import { writtenEntrustArea } from './writtenEntrust';

/**
 * Both parameters have the same type, so the compiler would not notice if they changed places: the
 * first goes to sessionArea, the second to imArea. Each call makes a new array and builds those
 * two areas anew around the stores it was given, while the other entries are the same functions
 * every time. Importing an area is not enough to bring it into the result; it has to stand in this
 * array too. The array keeps the order written here, which is not the alphabetical order of the
 * imports, so a new entry's position is passed on to the caller as well.
 */
export const areas = (sessions: Sessions, chatSessions: Sessions): Area[] => [
  systemArea,
  shellArea,
  sessionArea(sessions),
  accountClosingArea,
  scanLoginArea,
  devicesArea,
  problemFeedbackArea,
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
  certificationArea,
  accountUnsealingArea,
  imArea(chatSessions),
  houseDetailArea,
  houseEstateArea,
  housePeopleArea,
  houseFollowUpsArea,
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
  takeLooksArea,
  housePapersArea,
  writtenEntrustArea,
  contractArea,
  agencyFeeArea,
  newHomeReportArea,
  newHomeTakeLookArea,
  newHomeSubscriptionArea,
  houseCareArea,
  houseSurveyArea,
  houseEntryArea,
  recordedHousesArea,
  houseInformationArea,
  performanceReviewArea,
  houseAuditArea,
  surveyAuditArea,
  tipOffsArea,
  houseVerificationArea,
  paperAuditArea,
  transactionArea,
  rentalDraftingArea,
  rentalSigningArea,
  cooperationArea,
  viewingOrdersArea,
  communityArea,
  operationsArea,
  newHomeMoneyArea,
  performanceArea,
  dataBoardArea,
  profitBoardArea,
  storeTargetsArea,
  performanceBoardArea,
  dataScreenArea,
  agentDataArea,
  webShopArea,
  expansionArea,
  companyRegistrationArea,
  companyConfirmationArea,
  shortVideoArea,
  watchedVideosArea,
  videoAccountDataArea,
  agentVideosArea,
  videoToolsArea,
  addressBookArea,
  postersArea,
  earningsArea,
  partnersArea,
  anchorArea,
  directoryArea,
  colleaguesArea,
  rosterArea,
  brandFinanceArea,
  callCenterArea,
  collegeArea,
  headlinesArea,
];
