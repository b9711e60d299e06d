import { Authenticate, type Permission } from '@/core/api/Authenticate';

/** Who has shown new homes himself asks for what it earns him. */
const AGENTS_BONUS: Permission = 'homeModulesfunctionButtonTakeLookBonus';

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

/** Houses, keys and places are taken by people of a store; the office has nothing to do there. */
const takenInStores: Permission[] = [
  'homeModulesfunctionButtonListinformationDisk',
  'homeModulesfunctionButtonListkeyManagement',
  'homeModulesfunctionButtonListExpertVillage',
];

const inOffice = (rights: readonly Permission[]) => rights.filter((right) => !takenInStores.includes(right));

const houseWork: Permission[] = [
  ...houseLists,
  'houseModulespreownedHouseAdd',
  'houseModulesrentHouseAdd',
  'houseModulesPosterPushRoom',
  'houseModulesfunctionButtonListMaintenanceDisk',
  'homeModulesfunctionButtonListhouseCheck',
  'homeModulesfunctionButtonListsurvey',
  ...takenInStores,
  'homeModulesfunctionButtonListpreownedContract',
  'homeModulesfunctionButtonListrentContract',
  'homeModulesfunctionButtonListnewhouseReport',
  'Thisgroup',
  'prerecordAddHouse',
  'isPreOwnedHouseVipDelegation',
  'uploadHousePopularizeVideo',
];

const storeWork: Permission[] = [
  ...houseWork,
  'tabbercustomer',
  'customerAdd',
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
  'storeQrCode',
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

const boards: Permission[] = [
  'homeModulesstatement',
  'honorModulesStoreRankingList',
  'honorModulesAgentRankingList',
  'dataBoardDone',
  'dataBoardHouse',
  'dataBoardSurvey',
  'homeModulesfunctionButtonListBIDashBoardProfitBoard',
];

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

const contractReview: Permission[] = [
  'tabbercontract',
  'contractModulesauditContract',
  'contractModulesauditContractpreownedContract',
  'contractModulescontractAction',
  'contractModulescontractAudit',
  'contractModulescontractAuditPreowned',
  'contractModulescontractReject',
  'contractModulescontractSeeRecord',
  'htContract',
];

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
    (flag) => (!flag.startsWith('tabber') || flag === 'tabbercustomer') && flag !== AGENTS_BONUS,
  ),
  SJL: [...houseLists, ...boards, 'tabberreport', 'houseModuleSalesControlChartSelectBrand'],
  D: [...houseLists, ...boards, 'tabberreport', 'tabbercustomer', 'houseModuleSalesControlChartSelectBrand'],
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
  const granted = byRole[role];
  return granted ? Object.fromEntries([...everybody, ...granted].map((flag) => [flag, true])) : {};
}
