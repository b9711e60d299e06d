/*
 * Turns one table of applications into the icons that a given user gets on his home page, each
 * with a link that the app can follow. `applicationsOf` drops the rows that `isAllowed` refuses,
 * has `linkOf` write the target of the others, and sorts them by `rankOf`. Nothing is kept between
 * calls, so a changed role or right shows in the next list. The order of the groups in the table
 * is data too: the place of a group gives its number.
 */
import type { routeTable } from '@/app/routeTable';
import type { tabScreens } from '@/app/tabScreens';
import type { LinkItem } from '@/core/AppLinkRouter';
import type { Permission } from '@/core/api/Authenticate';
import { BURIED_API } from '@/core/BURIED_API';
import { leadsNetwork, reportLevelsOf } from './figureRights';
import type { miniPrograms } from './miniPrograms';
import type { User } from './people';
import { regionOfStore } from './unitLeaders';
import type { World } from './world';

/**
 * Told apart by which key is present. Screens, tabs and mini programs are checked against the
 * tables of the app when compiling, so a mistyped name does not build; a web path is any string.
 * Parameters of a screen may be a function where they depend on the user, as the `roleLevel` of
 * 我的行程 does.
 */
type Opens =
  | { screen: keyof typeof routeTable; params?: object | ((user: User, world: World) => object) }
  | { tab: keyof typeof tabScreens; tabIndex?: number }
  | { web: string }
  | { mini: keyof typeof miniPrograms; params?: object };

export type Need = Permission | ((user: User) => boolean);
/**
 * Read by position, so a row with a point but no need has to write `undefined` in the fourth
 * place, as 房贷计算 and 通讯录 do. A row that ends after `opens`, such as 历史榜单, is shown to everybody.
 */
type Application = [name: string, icon: string, opens: Opens, need?: Need, point?: keyof typeof BURIED_API];

/**
 * One of the rights is enough: 数据看板 appears for a user who has `dataBoardHouse` and neither of the
 * other two.
 */
const anyOf =
  (...rights: Permission[]): Need =>
  ({ authenticate }) =>
    rights.some((right) => authenticate[right]);
/**
 * Compares whole names in a list, not parts of a string: `roles('S')` does not let 'SA' in. No
 * role includes another, so each one that may see a row has to be named.
 */
const roles =
  (...names: string[]): Need =>
  ({ role }) =>
    names.includes(role);
/**
 * Shared by four rows of 审核, so a role added here gets all of them at once.
 */
const storeLeaders = roles('M', 'S');
/** The regional manager decides what concerns a house of another store. */
const houseJudges = roles('M', 'S', 'CAD');

/**
 * Everything that may have an icon on the home page, one line each, in the groups of the page with all applications.
 * `icon` is one that the app draws. What a user's rights do not allow is left out.
 */
const applications: Record<string, Application[]> = {
  房源: [
    ['二手房', 'house', { tab: 'HousePage', tabIndex: 0 }, 'houseModulespreownedHouse', 'HOME_JINGANG_PRE'],
    ['租房', 'rent', { tab: 'HousePage', tabIndex: 1 }, 'houseModulesrentHouse', 'HOME_JINGANG_RENT'],
    ['新房', 'newHouse', { tab: 'HousePage', tabIndex: 2 }, 'houseModulesnewHouse', 'HOME_JINGANG_NEW'],
    ['地图找房', 'map', { screen: 'FindHouseOnMap' }, 'homeModulesfunctionButtonListhouseMap', 'HOME_JINGANG_DTZF'],
    ['新增房源', 'add', { screen: 'AddNewHouse', params: { tabIndex: 0 } }, 'houseModulespreownedHouseAdd'],
    ['预录房源', 'record', { screen: 'PrerecordHouseList' }, 'prerecordAddHouse'],
    [
      '房源验真',
      'verify',
      { screen: 'HouseverificationList' },
      'homeModulesfunctionButtonListhouseCheck',
      'HOME_JINGANG_FYYZ',
    ],
    ['实勘订单', 'survey', { screen: 'SurveyTab' }, 'homeModulesfunctionButtonListsurvey', 'HOME_JINGANG_SURVEY'],
    ['实勘订单', 'survey', { screen: 'SurveyOrderList' }, roles('SK', 'SKM'), 'HOME_JINGANG_SURVEY'],
    ['资料盘', 'data', { screen: 'DiskDataList' }, 'homeModulesfunctionButtonListinformationDisk'],
    [
      '维护盘',
      'store',
      { screen: 'MaintenanceDiskOnMap', params: { houseType: 'pre' } },
      'houseModulesfunctionButtonListMaintenanceDisk',
    ],
    ['钥匙管理', 'key', { screen: 'KeyManagement' }, 'homeModulesfunctionButtonListkeyManagement', 'HOME_JINGANG_YSGL'],
    [
      '小区专家',
      'expert',
      { screen: 'ExpertVillageList' },
      'homeModulesfunctionButtonListExpertVillage',
      'HOME_JINGANG_XQZJ',
    ],
    ['海报推房', 'poster', { screen: 'AddPosterPushHouse' }, 'houseModulesPosterPushRoom'],
    ['海报素材', 'material', { screen: 'MaterialHome' }, 'onlineShop'],
    ['维护盘记录', 'history', { screen: 'MaintainRecordList' }, roles('A')],
    ['转盘记录', 'history', { screen: 'TurntableRecordList' }, roles('A')],
  ],
  客源与新房: [
    ['客源', 'customer', { tab: 'CustomerPage' }, 'tabbercustomer', 'HOME_JINGANG_CUSTOMER'],
    [
      '新房报备',
      'report',
      { screen: 'ReportTab' },
      'homeModulesfunctionButtonListnewhouseReport',
      'HOME_JINGANG_REPORT',
    ],
    ['呼叫中心', 'call', { screen: 'CallCenterHome' }, roles('A', 'M', 'S')],
    ['语音记录', 'recording', { screen: 'OwnerCallRecords' }, roles('M', 'S', 'PG'), 'HOME_JINGANG_YYJL'],
    ['找经纪人', 'agent', { screen: 'FindAgent', params: { tabIndex: 1 } }, 'homeModulesfunctionButtonListFindAgent'],
    ['带看奖申请', 'bonus', { screen: 'ProjectList' }, 'homeModulesfunctionButtonTakeLookBonus'],
    ['门店结佣', 'bonus', { screen: 'ShopReconciliationList' }, roles('S', 'SA')],
    ['天猫带看', 'customer', { screen: 'TmallOrderPage' }, 'tabbercustomer'],
    ['全员联动', 'partners', { screen: 'ContractAgentList' }, 'mineModulesAgentwallet', 'HOME_JINGANG_QYLD'],
    ['全员分账', 'earnings', { screen: 'SplitAccount' }, 'mineModulesAgentwallet'],
  ],
  合同: [
    [
      '二手合同',
      'contract',
      { screen: 'LContractList' },
      'homeModulesfunctionButtonListpreownedContract',
      'HOME_JINGANG_PRE_CONTRACT',
    ],
    [
      '租赁合同',
      'rentContract',
      { screen: 'RentContractList' },
      'homeModulesfunctionButtonListrentContract',
      'HOME_JINGANG_RENT_CONTRACT',
    ],
    [
      '定金合同',
      'contract',
      { screen: 'DepositContractList' },
      'homeModulesfunctionButtonListpreownedContract',
      'HOME_JINGANG_HTDJ',
    ],
    [
      '交易管理',
      'report',
      { screen: 'WarrantOrderList', params: { entryType: 1 } },
      roles('A', 'M', 'S'),
      'HOME_JINGANG_TRADING',
    ],
  ],
  审核: [
    ['业绩审核', 'board', { screen: 'AchievementExamineList' }, roles('CAD'), 'HOME_JINGANG_YJSH'],
    ['证件审核', 'contract', { screen: 'LCertificateList' }, storeLeaders, 'HOME_JINGANG_ZJSH'],
    ['证件举报审批', 'notice', { screen: 'HouseCertificateAccusationAudit' }, houseJudges],
    ['验真审核', 'verify', { screen: 'HouseVoiceExamineList' }, storeLeaders, 'HOME_JINGANG_YZSH'],
    ['房源举报审核', 'notice', { screen: 'HouseTipOffExamineList' }, houseJudges],
    ['维护盘审核', 'store', { screen: 'MaintainAuditList' }, roles('M', 'S', 'CAD', 'SA')],
    ['转盘审核', 'agent', { screen: 'TurntableAuditList' }, storeLeaders],
    ['实勘图审核', 'survey', { screen: 'SurveyExamineList' }, storeLeaders],
  ],
  数据与榜单: [
    [
      'Pelqo行情',
      'market',
      { mini: 'quotation-mini', params: { path: 'pages/map/index?refid=100000013' } },
      'homeModulesfunctionButtonListQuotations',
      'HOME_QUOTATION',
    ],
    ['业绩行程', 'board', { screen: 'AchievementReportForm' }, 'homeModulesstatement', 'HOME_JINGANG_YJKB'],
    [
      '我的行程',
      'board',
      { screen: 'MyTripData', params: (user) => ({ roleLevel: reportLevelsOf(user) }) },
      roles('A'),
    ],
    [
      '数据看板',
      'board',
      { screen: 'DataBoard' },
      anyOf('dataBoardDone', 'dataBoardHouse', 'dataBoardSurvey'),
      'HOME_JINGANG_SJKB',
    ],
    [
      '收益看板',
      'market',
      { screen: 'ProfitBoard' },
      'homeModulesfunctionButtonListBIDashBoardProfitBoard',
      'HOME_JINGANG_SYKB',
    ],
    ['目标管理', 'approval', { screen: 'TargetManage' }, 'homeModulesstatement', 'HOME_JINGANG_MBGL'],
    ['业绩看板', 'board', { screen: 'PerformanceBoard' }, leadsNetwork],
    ['品牌财务', 'market', { screen: 'BrandFinanceData' }, roles('SJL', 'D', 'SA')],
    ['数据大屏', 'market', { screen: 'DataScreen' }, leadsNetwork],
    ['拓展管理', 'store', { screen: 'CompanyManage' }, roles('TZZY', 'TZZJ'), 'HOME_JINGANG_KYQD'],
    ['新房运营', 'newHouse', { screen: 'OperationReportPage' }, 'homeModulesstatement'],
    [
      '荣誉榜',
      'honour',
      { screen: 'AgentRank' },
      anyOf('honorModulesStoreRankingList', 'honorModulesAgentRankingList'),
    ],
    ['历史榜单', 'history', { screen: 'HistoryRanking' }],
    ['年度账单', 'bill', { web: 'yearbill' }, roles('A')],
  ],
  办公与学习: [
    ['流程审批', 'approval', { mini: 'oa-mini' }],
    ['房贷计算', 'calculator', { web: 'calculator' }, undefined, 'HOME_JINGANG_FDJS'],
    ['调查问卷', 'questionnaire', { mini: 'tools-mini' }],
    ['学院', 'college', { screen: 'CollegeTabs' }],
    ['通知公告', 'notice', { screen: 'AnnouncementList' }, 'homeModulesnotice', 'HOME_NOTICE'],
    ['私信', 'letter', { screen: 'MessagePrivateLetterList' }],
    ['视频', 'video', { screen: 'ShortVideo' }],
  ],
  同事与门店: [
    ['通讯录', 'contacts', { screen: 'Contact' }, undefined, 'HOME_JINGANG_ADDRESS'],
    [
      '大区门店',
      'store',
      { screen: 'Region', params: (user, world) => ({ item: regionOfStore(world, user) }) },
      ({ storeId }) => Boolean(storeId),
    ],
    ['公司信息', 'company', { screen: 'AuditCompanyList' }, roles('S'), 'HOME_JINGANG_GSXX'],
    ['花名册', 'agent', { screen: 'RosterList' }, roles('M', 'S', 'SA')],
    ['账号解封', 'unseal', { screen: 'AccountUnsealing' }, roles('M', 'S', 'SA'), 'HOME_JINGANG_ZHJF'],
  ],
};

/** These come first; the home page has room for all of them, and for what waits for the user's decision after them. */
const first = ['二手房', '租房', '新房', '客源', '新房报备', '通讯录', '二手合同'];

/**
 * Numbers start at 1 in the order of the table, which makes 房源 1 and 审核 4. `applicationsOf` counts
 * the groups in the same way, and the two must agree, since `rankOf` compares a number from here
 * with one from there. A group put in before the others moves all the numbers after it.
 */
export const applicationTypes = Object.keys(applications).map((name, index) => ({ type: index + 1, name }));

/**
 * No need means allowed. A function is given the whole user, while a name is looked up among his
 * rights, where a missing one counts as refused.
 */
export const isAllowed = (user: User, need?: Need) =>
  !need || (typeof need === 'function' ? need(user) : Boolean(user.authenticate[need]));

/**
 * Screens and tabs share link type 1, a web page is 2 and a mini program 3. `params` leaves as a
 * JSON string, or is absent for a web page.
 */
function linkOf(opens: Opens, user: User, world: World): Pick<LinkItem, 'linkType' | 'path' | 'params'> {
  if ('screen' in opens) {
    const { screen, params = {} } = opens;
    // A function among the parameters is called only here, after the row has passed its need. 大区门店
    // relies on that: its region is looked up only for a user who has a store.
    return {
      linkType: 1,
      path: screen,
      params: JSON.stringify(typeof params === 'function' ? params(user, world) : params),
    };
  }
  if ('tab' in opens) {
    const { tab, tabIndex } = opens;
    // `JSON.stringify` drops an undefined `tabIndex` but keeps 0: 客源 gives {"isNavigation":true},
    // and 二手房 gives {"isNavigation":true,"tabIndex":0}.
    return { linkType: 1, path: tab, params: JSON.stringify({ isNavigation: true, tabIndex }) };
  }
  // Only a mini program is left in the second branch. One without parameters, such as 流程审批, gets
  // the string {}.
  return 'web' in opens
    ? { linkType: 2, path: opens.web }
    : { linkType: 3, path: opens.mini, params: JSON.stringify(opens.params ?? {}) };
}

/**
 * Found by the name of the group. If the group were renamed in the table alone, this would be
 * undefined, and the reviews would lose their place ahead of the rest without any error.
 */
const reviews = applicationTypes.find(({ name }) => name === '审核')?.type;

/**
 * The seven names in `first` get 0 to 6, other reviews 7 and whatever remains 8: 二手房 is 0, 二手合同 6,
 * 证件审核 7 and 钥匙管理 8. The match is by the name shown, so renaming an application means changing it
 * in `first` as well.
 */
function rankOf({ appName, appType }: LinkItem) {
  if (first.includes(appName)) return first.indexOf(appName);
  return first.length + Number(appType !== reviews);
}

export function applicationsOf(world: World, user: User): LinkItem[] {
  // `sort` is stable, so applications of equal rank stay in the order of the table; moving a row
  // there moves its icon. Sorting in place does no harm, as `flatMap` has just made the array.
  return Object.values(applications)
    .flatMap((group, index) =>
      group
        .filter(([, , , need]) => isAllowed(user, need))
        .map(([appName, icon, opens, , point]) => ({
          appName,
          ...linkOf(opens, user, world),
          buriedPoint: point && BURIED_API[point],
          oneLevelIcon: icon,
          twoLevelIcon: icon,
          appType: index + 1,
        })),
    )
    .sort((one, other) => rankOf(one) - rankOf(other));
}
