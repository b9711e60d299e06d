/*
 * Builds the shortcut buttons of the second-hand, rental and new home tabs from the user's rights.
 * Each button starts as a row of right, label, icon key and press handler; `permitted` drops the
 * rows whose right is not set and gives the others their looks. Handlers only navigate when
 * pressed, so building the buttons has no effect of its own. Rows that tabs share are constants or
 * small functions, and the order of the rows is the order of the buttons.
 */
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import Calculator from 'lucide-react-native/icons/calculator';
import Camera from 'lucide-react-native/icons/camera';
import ChartLine from 'lucide-react-native/icons/chart-line';
import ClipboardList from 'lucide-react-native/icons/clipboard-list';
import Database from 'lucide-react-native/icons/database';
import FileText from 'lucide-react-native/icons/file-text';
import Gift from 'lucide-react-native/icons/gift';
import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import Image from 'lucide-react-native/icons/image';
import Key from 'lucide-react-native/icons/key';
import MapIcon from 'lucide-react-native/icons/map';
import Plus from 'lucide-react-native/icons/plus';
import Store from 'lucide-react-native/icons/store';
import UserSearch from 'lucide-react-native/icons/user-search';
import { AppStorage } from '@/core/AppStorage';
import type { Authenticate } from '@/core/api/Authenticate';
import { BURIED_API } from '@/core/BURIED_API';
import { config } from '@/core/config';
import { NavigationService } from '@/core/NavigationService';

type Look = { Icon: typeof Plus; color: string; background: string };

/**
 * Each pair is a strong icon colour on a pale background of the same hue, spread into the looks
 * below so that buttons can share it.
 */
const blue = { color: '#337DE0', background: '#EAF2FD' };
const green = { color: '#1F9A80', background: '#E6F5F0' };
const yellow = { color: '#E59A1C', background: '#FFF6E3' };
const violet = { color: '#7B66D9', background: '#F0EEFC' };
const sky = { color: '#3E97D1', background: '#E8F4FB' };
const orange = { color: '#E0782F', background: '#FDF1E8' };
const rose = { color: '#D9607C', background: '#FCEDF1' };

/**
 * `satisfies` checks every entry against `Look` but keeps the exact keys, so that a row naming an
 * icon that is not here fails to compile.
 */
const LOOKS = {
  house_add: { Icon: Plus, ...blue },
  house_verify: { Icon: BadgeCheck, ...green },
  house_map: { Icon: MapIcon, ...yellow },
  survey_order: { Icon: Camera, ...violet },
  house_data_disk: { Icon: Database, ...sky },
  house_key: { Icon: Key, ...orange },
  village_icon: { Icon: GraduationCap, ...blue },
  poster_push_room: { Icon: Image, ...rose },
  house_contract: { Icon: FileText, ...green },
  house_maintenanceDisk: { Icon: Store, ...violet },
  house_market_quotations: { Icon: ChartLine, ...sky },
  house_find_agent: { Icon: UserSearch, ...orange },
  new_house_report: { Icon: ClipboardList, ...blue },
  new_house_counter: { Icon: Calculator, ...green },
  new_house_quotations: { Icon: ChartLine, ...sky },
  new_house_take_look_bonus: { Icon: Gift, ...rose },
} satisfies Record<string, Look>;

interface GridButton {
  name: string;
  icon: Look;
  onPress: () => void;
}

/**
 * A tuple keeps the tables below short. `right` must be a key of `Authenticate`, so a misspelt
 * right does not compile.
 */
type Row = [right: keyof Authenticate, name: string, icon: keyof typeof LOOKS, onPress: () => void];

/**
 * The right serves only for filtering and is left out of the button. Filtering keeps the order, so
 * a missing right closes the gap instead of leaving an empty place.
 */
const permitted = (rights: Authenticate, rows: Row[]): GridButton[] =>
  rows.filter(([right]) => rights[right]).map(([, name, icon, onPress]) => ({ name, icon: LOOKS[icon], onPress }));

/**
 * Returns the handler instead of navigating, which lets the tables call it while they are built.
 * `goPage` takes the parameters before the route, the other way round from here.
 */
const open =
  (route: string, params = {}, point?: string) =>
  () =>
    NavigationService.goPage(params, route, point);

function openQuotations(BuriedPoints?: string) {
  // Read on each press, so a region changed in storage counts at once. The fixed code steps in
  // only for null or undefined.
  const cityCode = AppStorage.get('regionCode') ?? 320500;
  NavigationService.openUniApp('quotation-mini', {
    params: { path: 'pages/map/index?refid=100000013' },
    extraPros: { cityCode, cityData: { cityCode } },
    BuriedPoints,
  });
}
/**
 * Takes no argument, so whatever a press hands to its handler cannot end up as the tracking point.
 */
const openTrackedQuotations = () => openQuotations(BURIED_API.HOME_QUOTATION);

/** The six that second-hand and rental houses share. */
const houseWork: Row[] = [
  [
    'homeModulesfunctionButtonListhouseCheck',
    '房源验真',
    'house_verify',
    open('HouseverificationList', {}, BURIED_API.HOUSE_PREJINGANG_YZ),
  ],
  [
    'homeModulesfunctionButtonListhouseMap',
    '地图找房',
    'house_map',
    open('FindHouseOnMap', {}, BURIED_API.HOUSE_PREJINGANG_MAP),
  ],
  [
    'homeModulesfunctionButtonListsurvey',
    '实勘订单',
    'survey_order',
    open('SurveyTab', {}, BURIED_API.HOUSE_PREJINGANG_SK),
  ],
  ['homeModulesfunctionButtonListinformationDisk', '资料盘', 'house_data_disk', open('DiskDataList')],
  [
    'homeModulesfunctionButtonListkeyManagement',
    '钥匙管理',
    'house_key',
    open('KeyManagement', {}, BURIED_API.HOME_JINGANG_YSGL),
  ],
  [
    'homeModulesfunctionButtonListExpertVillage',
    '小区专家',
    'village_icon',
    open('ExpertVillageList', {}, BURIED_API.HOME_JINGANG_XQZJ),
  ],
];

/**
 * The house type tells the shared map page which tab it was opened from.
 */
const maintained = (houseType: 'pre' | 'rent'): Row => [
  'houseModulesfunctionButtonListMaintenanceDisk',
  '维护盘',
  'house_maintenanceDisk',
  open('MaintenanceDiskOnMap', { houseType }),
];

const quotations: Row = [
  'homeModulesfunctionButtonListQuotations',
  'Pelqo行情',
  'house_market_quotations',
  openTrackedQuotations,
];

/**
 * Each tab has its own right for adding a house, while label, page and tracking point are the
 * same; `tabIndex` goes to the page.
 */
const addHouse = (right: keyof Authenticate, tabIndex: number): Row => [
  right,
  '新增房源',
  'house_add',
  open('AddNewHouse', { tabIndex }, BURIED_API.PERLIST_ADDHOUSE),
];

/**
 * The shared rows stand between adding a house and the tab's own entries.
 */
export const preOwnedGridButtons = (rights: Authenticate) =>
  permitted(rights, [
    addHouse('houseModulespreownedHouseAdd', 0),
    ...houseWork,
    [
      'houseModulesPosterPushRoom',
      '海报推房',
      'poster_push_room',
      open('AddPosterPushHouse', {}, BURIED_API.HOUSE_PREJINGANG_HBTF),
    ],
    ['homeModulesfunctionButtonListpreownedContract', '二手合同', 'house_contract', open('LContractList')],
    maintained('pre'),
    quotations,
  ]);

/**
 * Differs from the second-hand set in its contract row and in finding an agent, and has no poster
 * row.
 */
export const rentGridButtons = (rights: Authenticate) =>
  permitted(rights, [
    addHouse('houseModulesrentHouseAdd', 1),
    ...houseWork,
    [
      'homeModulesfunctionButtonListrentContract',
      '租赁合同',
      'house_contract',
      open('RentContractList', {}, BURIED_API.HOME_JINGANG_RENT_CONTRACT),
    ],
    maintained('rent'),
    quotations,
    ['homeModulesfunctionButtonListFindAgent', '找经纪人', 'house_find_agent', open('FindAgent')],
  ]);

/**
 * Has its own short table. The map and the quotations are here as well, but open without a
 * tracking point.
 */
export const newHouseGridButtons = (rights: Authenticate) =>
  permitted(rights, [
    ['homeModulesfunctionButtonListnewhouseReport', '新房报备', 'new_house_report', open('ReportTab')],
    ['homeModulesfunctionButtonListhouseMap', '地图找房', 'house_map', open('FindHouseOnMap')],
    [
      'mineModulesfunctionButtonListCounter',
      '房贷计算',
      'new_house_counter',
      () => NavigationService.goPage({ title: '房贷计算器', url: config.getDomain()?.calculator }, 'WebViewH5'),
    ],
    ['homeModulesfunctionButtonListQuotations', 'Pelqo行情', 'new_house_quotations', () => openQuotations()],
    ['homeModulesfunctionButtonTakeLookBonus', '带看奖申请', 'new_house_take_look_bonus', open('ProjectList')],
  ]);
