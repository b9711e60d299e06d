/*
 * Turns the code of a role into an object of flags. Small lists are built up into larger ones,
 * `byRole` assigns them, and `permissionsOf` adds what everybody gets. The lists are put together
 * once, when the module loads, so each must stand above those that use it. A flag that is not
 * granted is absent rather than false.
 */
import { Authenticate, type Permission } from '@/core/api/Authenticate';

/** Who has shown new homes himself asks for what it earns him. */
const AGENTS_BONUS: Permission = 'homeModulesfunctionButtonTakeLookBonus';

/**
 * Added to each role that has an entry in `byRole`, however short that entry is; a role without
 * one does not get even these.
 */
const everybody: Permission[] = [
  'RoleLoginDisabled',
  'tabberhome',
  'tabbermine',
  'messageIM',
  'commonFuncationScan',
  'homeModulesbanner',
  'homeModulesnotice',
  'personAuthentication',
  'isShowForceRealNameModal',
  'isOpeningRealNameAuthority',
  'accountSettings',
  'bindingReceivingAccount',
  'PQCollegeAuthentication',
];

/**
 * Shared by store roles, through `houseWork`, and by some office roles that take it directly, so
 * an addition here reaches both.
 */
const houseLists: Permission[] = [
  'houseModulespreownedHouse',
  'houseModulesrentHouse',
  'houseModulesnewHouse',
  'homeModulesfunctionButtonListhouseMap',
  'homeModulesfunctionButtonListFindAgent',
  'homeModulesfunctionButtonListQuotations',
  'houseModuleSalesControlChart',
  'mineModulesfunctionButtonListCounter',
];

/** Customers, houses, keys and places are those of people in a store; the office has none of its own. */
const ownedInStores: Permission[] = [
  'tabbercustomer',
  'customerAdd',
  'houseModulespreownedHouseAdd',
  'houseModulesrentHouseAdd',
  'prerecordAddHouse',
  'homeModulesfunctionButtonListhouseCheck',
  'homeModulesfunctionButtonListinformationDisk',
  'homeModulesfunctionButtonListkeyManagement',
  'homeModulesfunctionButtonListExpertVillage',
  'storeQrCode',
];

/**
 * Takes the store's own flags out of a wider list and returns a new one, leaving the original
 * intact. From `storeLead` it drops `tabbercustomer`, for instance, but keeps `tabbercreateVideo`.
 */
const inOffice = (rights: readonly Permission[]) => rights.filter((right) => !ownedInStores.includes(right));

/**
 * Whatever joins `ownedInStores` reaches the store roles through here, and `inOffice` takes it
 * away again from `CAD` and `SA`.
 */
const houseWork: Permission[] = [
  ...houseLists,
  ...ownedInStores,
  'houseModulesPosterPushRoom',
  'houseModulesfunctionButtonListMaintenanceDisk',
  'homeModulesfunctionButtonListsurvey',
  'homeModulesfunctionButtonListpreownedContract',
  'homeModulesfunctionButtonListrentContract',
  'homeModulesfunctionButtonListnewhouseReport',
  'Thisgroup',
  'isPreOwnedHouseVipDelegation',
  'uploadHousePopularizeVideo',
];

/**
 * The base of `A`, `M` and `S`, and of `CAD` after `inOffice`; a flag added here goes to all four
 * unless it is in `ownedInStores` too.
 */
const storeWork: Permission[] = [
  ...houseWork,
  'tabbercreateVideo',
  'reportModulesFunctionReportFollowUpTabPage',
  'contractModulescontractAction',
  'contractModulescontractCharge',
  'contractModulescontractSeeRecord',
  'htContract',
  'rentOnlineSign',
  'preOwnedOnlineSign',
  'honorModulesStoreRankingList',
  'honorModulesAgentRankingList',
  'luckyCharmActivity',
  'qualification',
  'qualificationModal',
  'qualificationModalNotShowSelect',
  'onlineShop',
  'mineModulesAgentwallet',
  'mineModulesCardButtonListSharePqzfC',
  'touristSource',
  'houseNumber',
  'turnover',
  'actualExplorationQuantity',
  'newHouseReport',
  'takeLookNewHouse',
  'newHouseSubscription',
];

/**
 * The two ranking lists are in `storeWork` as well. Such repeats do no harm, since flags end up as
 * keys of one object.
 */
const boards: Permission[] = [
  'homeModulesstatement',
  'honorModulesStoreRankingList',
  'honorModulesAgentRankingList',
  'dataBoardDone',
  'dataBoardHouse',
  'dataBoardSurvey',
  'homeModulesfunctionButtonListBIDashBoardProfitBoard',
];

/**
 * What `M` has as it stands; `S` adds to it, and `CAD` gets it without the store's own flags.
 */
const storeLead: Permission[] = [...storeWork, ...boards, 'keyManagementExamine', 'checkMyAgentVideoData'];

const newHouseWork: Permission[] = [
  'tabberreport',
  'houseModulesnewHouse',
  'homeModulesfunctionButtonListnewhouseReport',
  'reportModulesFunctionReportFollowUpTabPage',
  'newHouseReport',
  'takeLookNewHouse',
  'newHouseSubscription',
];

/** Those who check the quality of contracts get them to review, and nobody else. */
const reviewLists: Permission[] = [
  'contractModulesauditContract',
  'contractModulescontractAudit',
  'contractModulescontractAuditPreowned',
];

/**
 * Includes `reviewLists`, which `SA` is denied by name, so a new flag for reviewers only belongs
 * in that list rather than directly in this one.
 */
const contractReview: Permission[] = [
  'tabbercontract',
  ...reviewLists,
  'contractModulesauditContractpreownedContract',
  'contractModulescontractAction',
  'contractModulescontractReject',
  'contractModulescontractSeeRecord',
  'htContract',
];

/**
 * `SA` is the one role defined by removal: it starts from the whole of `Authenticate.Detail`, so a
 * new flag there is granted to it unless a filter catches it. Its filter drops all tabs, yet
 * `tabberhome` and `tabbermine` come back through `everybody`. Only `A` receives `AGENTS_BONUS`,
 * which is why it is not part of `storeWork`.
 */
const byRole: Record<string, Permission[] | undefined> = {
  A: [...storeWork, 'tabberCustomerSourceFollowUp', AGENTS_BONUS],
  M: storeLead,
  S: [...storeLead, 'companyAuthentication'],
  CAD: [...inOffice(storeLead), 'houseModuleSalesControlChartSelectBrand'],
  BD: newHouseWork,
  R: newHouseWork,
  XF: [...newHouseWork, ...boards, 'newHouseUploadVideo', 'newHouseDeleteVideo'],
  QD: newHouseWork,
  SA: inOffice(Authenticate.Detail).filter(
    (flag) => !flag.startsWith('tabber') && flag !== AGENTS_BONUS && !reviewLists.includes(flag),
  ),
  SJL: [...houseLists, ...boards, 'tabberreport', 'houseModuleSalesControlChartSelectBrand'],
  D: [...houseLists, ...boards, 'tabberreport', 'houseModuleSalesControlChartSelectBrand'],
  TZZY: ['homeModulesfunctionButtonListFindAgent'],
  TZZJ: ['homeModulesfunctionButtonListFindAgent', ...boards],
  SK: ['tabbersurvey', 'actualExplorationQuantity'],
  SKM: ['tabbersurvey', 'actualExplorationQuantity', 'dataBoardSurvey'],
  QZ: ['tabbertransaction', 'evaluationofproperty', 'assign', 'htContract'],
  PG: [
    ...houseLists,
    ...contractReview,
    'homeModulesfunctionButtonListrentContract',
    'houseModuleSalesControlChartSelectBrand',
  ],
  ZB: ['tabberKwbHome', 'tabbercreateVideo', 'tabberCustomerSourceFollowUp', 'tabberAnchorScheduling'],
};

/** What a role may do. A role that works at a computer gets nothing, and with it no way into the app. */
export function permissionsOf(role: string): Authenticate {
  // `TZZY` has one flag of its own and so ends up with 13 + 1 = 14. A role that is not listed
  // gives an empty object instead of an error.
  const granted = byRole[role];
  return granted ? Object.fromEntries([...everybody, ...granted].map((flag) => [flag, true])) : {};
}
