/*
 * Merges the route maps of the page areas with three screens of the app layer into one table from
 * route name to a function that imports the screen's code. `screenLoader` looks names up here and
 * calls the function when a screen is first needed. Since the maps are spread in order, a name
 * that occurs twice keeps the later entry, without an error. A new area shows up only once its map
 * is both imported and spread here.
 */
import type { Routes } from '@/core/routes';
import { addressBookRoutes } from '@/pages/addressBook/routes';
import { anchorRoutes } from '@/pages/anchor/routes';
import { approvalRoutes } from '@/pages/approval/routes';
import { boardsRoutes } from '@/pages/boards/routes';
import { callCenterRoutes } from '@/pages/callCenter/routes';
import { chatRoutes } from '@/pages/chat/routes';
import { colleaguesRoutes } from '@/pages/colleagues/routes';
import { collegeRoutes } from '@/pages/college/routes';
import { commonRoutes } from '@/pages/common/routes';
import { communityRoutes } from '@/pages/community/routes';
import { contractRoutes } from '@/pages/contract/routes';
import { cooperationRoutes } from '@/pages/cooperation/routes';
import { customerRoutes } from '@/pages/customer/routes';
import { customerFormsRoutes } from '@/pages/customerForms/routes';
import { demoRoutes } from '@/pages/demo/routes';
import { directoryRoutes } from '@/pages/directory/routes';
import { earningsRoutes } from '@/pages/earnings/routes';
import { expansionRoutes } from '@/pages/expansion/routes';
import { headlinesRoutes } from '@/pages/headlines/routes';
import { homeRoutes } from '@/pages/home/routes';
import { houseRoutes } from '@/pages/house/routes';
import { houseAuditRoutes } from '@/pages/houseAudit/routes';
import { houseCareRoutes } from '@/pages/houseCare/routes';
import { houseDetailRoutes } from '@/pages/houseDetail/routes';
import { houseEntryRoutes } from '@/pages/houseEntry/routes';
import { housePapersRoutes } from '@/pages/housePapers/routes';
import { houseVerificationRoutes } from '@/pages/houseVerification/routes';
import { keysRoutes } from '@/pages/keys/routes';
import { mapRoutes } from '@/pages/map/routes';
import { messageRoutes } from '@/pages/message/routes';
import { newHomeRoutes } from '@/pages/newHome/routes';
import { newHomeMoneyRoutes } from '@/pages/newHomeMoney/routes';
import { newHomeReportRoutes } from '@/pages/newHomeReport/routes';
import { operationsRoutes } from '@/pages/operations/routes';
import { paperAuditRoutes } from '@/pages/paperAudit/routes';
import { performanceRoutes } from '@/pages/performance/routes';
import { performanceReviewRoutes } from '@/pages/performanceReview/routes';
import { personalCenterRoutes } from '@/pages/personalCenter/routes';
import { postersRoutes } from '@/pages/posters/routes';
import { registerRoutes } from '@/pages/register/routes';
import { rentalSigningRoutes } from '@/pages/rentalSigning/routes';
import { searchRoutes } from '@/pages/search/routes';
import { sessionRoutes } from '@/pages/session/routes';
import { shortVideoRoutes } from '@/pages/shortVideo/routes';
import { surveyRoutes } from '@/pages/survey/routes';
import { transactionRoutes } from '@/pages/transaction/routes';
import { webShopRoutes } from '@/pages/webShop/routes';

/** Every screen of the app by route name. Names also arrive as data, so a name may be missing here. */
export const routeTable = {
  ...sessionRoutes,
  ...houseRoutes,
  ...searchRoutes,
  ...registerRoutes,
  ...homeRoutes,
  ...mapRoutes,
  ...chatRoutes,
  ...messageRoutes,
  ...commonRoutes,
  ...demoRoutes,
  ...houseDetailRoutes,
  ...customerRoutes,
  ...approvalRoutes,
  ...newHomeRoutes,
  ...keysRoutes,
  ...surveyRoutes,
  ...customerFormsRoutes,
  ...housePapersRoutes,
  ...contractRoutes,
  ...newHomeReportRoutes,
  ...houseCareRoutes,
  ...houseEntryRoutes,
  ...performanceReviewRoutes,
  ...houseAuditRoutes,
  ...houseVerificationRoutes,
  ...paperAuditRoutes,
  ...transactionRoutes,
  ...rentalSigningRoutes,
  ...cooperationRoutes,
  ...communityRoutes,
  ...operationsRoutes,
  ...newHomeMoneyRoutes,
  ...performanceRoutes,
  ...boardsRoutes,
  ...personalCenterRoutes,
  ...expansionRoutes,
  ...shortVideoRoutes,
  ...addressBookRoutes,
  ...postersRoutes,
  ...earningsRoutes,
  ...anchorRoutes,
  ...directoryRoutes,
  ...colleaguesRoutes,
  ...webShopRoutes,
  ...callCenterRoutes,
  ...collegeRoutes,
  ...headlinesRoutes,
  // These three come last and so win over an equal name in the maps above. `loadCode` keeps a
  // loaded screen under the function itself, not under its name, so an entry must remain one and
  // the same function; a new arrow for each lookup would never find what has been loaded.
  LaunchPage: () => import('./LaunchPage/LaunchPage'),
  RootPage: () => import('./RootPage/RootPage'),
  // Leads to the app layer because this screen joins lists from the chat and approval areas.
  MessageCategory: () => import('./messageTab'),
} satisfies Routes;

/**
 * Ask this before `screenOf` when a name comes from data: an unknown name yields undefined there,
 * and loading it fails. `Object.hasOwn` looks at the table's own keys only, so `toString`, which a
 * plain lookup would find on the prototype, gives false. A true result also narrows the string to
 * the table's names, which `satisfies` has kept as literal keys.
 */
export const hasRoute = (name: string): name is keyof typeof routeTable => Object.hasOwn(routeTable, name);
