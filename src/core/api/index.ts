import { accountPaths } from './accountPaths';
import { addressBookBffPaths, addressBookPaths } from './addressBookPaths';
import { anchorBffPaths, anchorPaths } from './anchorPaths';
import { approvalBffPaths, approvalPaths } from './approvalPaths';
import { baseBffPaths, basePaths } from './basePaths';
import { boardsBffPaths, boardsPaths } from './boardsPaths';
import { callCenterBffPaths, callCenterPaths } from './callCenterPaths';
import { colleaguesBffPaths, colleaguesPaths } from './colleaguesPaths';
import { collegeBffPaths, collegePaths } from './collegePaths';
import { communityBffPaths, communityPaths } from './communityPaths';
import { contractBffPaths, contractPaths } from './contractPaths';
import { cooperationBffPaths, cooperationPaths } from './cooperationPaths';
import { customerFormsBffPaths, customerFormsPaths } from './customerFormsPaths';
import { customerBffPaths, customerPaths } from './customerPaths';
import { dataDiskPaths } from './dataDiskPaths';
import { directoryBffPaths, directoryPaths } from './directoryPaths';
import { earningsBffPaths, earningsPaths } from './earningsPaths';
import { expansionBffPaths, expansionPaths } from './expansionPaths';
import { headlinesBffPaths, headlinesPaths } from './headlinesPaths';
import { homeBffPaths, homeConsumerPaths, homeMidPaths, homePaths, rankingPaths } from './homePaths';
import { houseAuditBffPaths, houseAuditPaths } from './houseAuditPaths';
import { houseCareBffPaths, houseCarePaths } from './houseCarePaths';
import { houseDetailBffPaths, houseDetailPaths } from './houseDetailPaths';
import { houseEntryBffPaths, houseEntryPaths } from './houseEntryPaths';
import { housePapersBffPaths, housePapersPaths } from './housePapersPaths';
import { houseBffPaths, housePaths } from './housePaths';
import { houseVerificationBffPaths, houseVerificationPaths } from './houseVerificationPaths';
import { imContactPaths, imPaths } from './imPaths';
import { keysBffPaths, keysPaths } from './keysPaths';
import { mapPaths } from './mapPaths';
import { messagePaths } from './messagePaths';
import { newHomeMoneyBffPaths, newHomeMoneyPaths } from './newHomeMoneyPaths';
import { newHomeBffPaths, newHomePaths } from './newHomePaths';
import { newHomeReportBffPaths, newHomeReportPaths } from './newHomeReportPaths';
import { operationsBffPaths, operationsPaths } from './operationsPaths';
import { paperAuditBffPaths, paperAuditPaths } from './paperAuditPaths';
import { performanceReviewBffPaths, performanceReviewPaths } from './performanceReviewPaths';
import { personalCenterBffPaths, personalCenterPaths } from './personalCenterPaths';
import { postersBffPaths, postersPaths } from './postersPaths';
import { registerNoTokenPaths, registerPaths } from './registerPaths';
import { rentalSigningBffPaths, rentalSigningPaths } from './rentalSigningPaths';
import { sessionMidPaths, sessionPaths } from './sessionPaths';
import { shortVideoBffPaths, shortVideoConsumerPaths, shortVideoPaths } from './shortVideoPaths';
import { surveyBffPaths, surveyPaths } from './surveyPaths';
import { systemBffPaths, systemConsumerPaths, systemMidPaths, systemPaths } from './systemPaths';
import { transactionBffPaths, transactionPaths } from './transactionPaths';
import { webShopBffPaths, webShopPaths } from './webShopPaths';

export { path } from './path';

/** The common host. */
export const MID_API = { ...systemMidPaths, ...sessionMidPaths, ...homeMidPaths };

/** The aggregation host, but for the paths of the contract service, which answer on the default host. */
export const BFF_API = {
  ...systemBffPaths,
  ...baseBffPaths,
  ...houseBffPaths,
  ...homeBffPaths,
  ...houseDetailBffPaths,
  ...customerBffPaths,
  ...approvalBffPaths,
  ...newHomeBffPaths,
  ...keysBffPaths,
  ...surveyBffPaths,
  ...customerFormsBffPaths,
  ...housePapersBffPaths,
  ...contractBffPaths,
  ...newHomeReportBffPaths,
  ...houseCareBffPaths,
  ...houseEntryBffPaths,
  ...performanceReviewBffPaths,
  ...houseAuditBffPaths,
  ...houseVerificationBffPaths,
  ...paperAuditBffPaths,
  ...transactionBffPaths,
  ...rentalSigningBffPaths,
  ...cooperationBffPaths,
  ...communityBffPaths,
  ...operationsBffPaths,
  ...newHomeMoneyBffPaths,
  ...boardsBffPaths,
  ...personalCenterBffPaths,
  ...expansionBffPaths,
  ...shortVideoBffPaths,
  ...addressBookBffPaths,
  ...postersBffPaths,
  ...earningsBffPaths,
  ...anchorBffPaths,
  ...directoryBffPaths,
  ...colleaguesBffPaths,
  ...webShopBffPaths,
  ...callCenterBffPaths,
  ...collegeBffPaths,
  ...headlinesBffPaths,
};

/** The consumer host. */
export const C_BFF_API = { ...systemConsumerPaths, ...homeConsumerPaths, ...shortVideoConsumerPaths };

/** The message server. */
export const IM_API = { ...imPaths };

/** Asked before anybody is signed in. */
export const NO_TOKEN_API = { ...registerNoTokenPaths };

/** The default host of the region, unless a service names another. */
export const DEFAULT_API = {
  ...systemPaths,
  ...basePaths,
  ...sessionPaths,
  ...accountPaths,
  ...registerPaths,
  ...housePaths,
  ...dataDiskPaths,
  ...mapPaths,
  ...homePaths,
  ...rankingPaths,
  ...messagePaths,
  ...imContactPaths,
  ...personalCenterPaths,
  ...houseDetailPaths,
  ...customerPaths,
  ...approvalPaths,
  ...newHomePaths,
  ...keysPaths,
  ...surveyPaths,
  ...customerFormsPaths,
  ...housePapersPaths,
  ...contractPaths,
  ...expansionPaths,
  ...newHomeReportPaths,
  ...houseCarePaths,
  ...houseEntryPaths,
  ...performanceReviewPaths,
  ...houseAuditPaths,
  ...houseVerificationPaths,
  ...paperAuditPaths,
  ...transactionPaths,
  ...rentalSigningPaths,
  ...cooperationPaths,
  ...communityPaths,
  ...operationsPaths,
  ...newHomeMoneyPaths,
  ...boardsPaths,
  ...shortVideoPaths,
  ...addressBookPaths,
  ...postersPaths,
  ...earningsPaths,
  ...anchorPaths,
  ...directoryPaths,
  ...colleaguesPaths,
  ...webShopPaths,
  ...callCenterPaths,
  ...collegePaths,
  ...headlinesPaths,
};
