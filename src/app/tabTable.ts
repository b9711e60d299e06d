/*
 * Decides which bottom tabs a user gets and which opens first. `getTabPage` filters the fixed
 * table by the user's rights, and `firstTab` takes its result. The message tab has no `rights`, so
 * the filtered list is never empty and `firstTab` finds a tab even for a user without any.
 * `tabScreens` is imported as a type only, so reading the table loads no screen.
 */
import Building from 'lucide-react-native/icons/building-2';
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import Camera from 'lucide-react-native/icons/camera';
import ChartColumn from 'lucide-react-native/icons/chart-column';
import CircleUser from 'lucide-react-native/icons/circle-user-round';
import Clapperboard from 'lucide-react-native/icons/clapperboard';
import ClipboardList from 'lucide-react-native/icons/clipboard-list';
import FileText from 'lucide-react-native/icons/file-text';
import House from 'lucide-react-native/icons/house';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Radio from 'lucide-react-native/icons/radio';
import Stamp from 'lucide-react-native/icons/stamp';
import UserRoundCheck from 'lucide-react-native/icons/user-round-check';
import Users from 'lucide-react-native/icons/users-round';
import type { PictureSource } from '@/component/PQComponent/Picture';
import type { Authenticate, Permission } from '@/core/api/Authenticate';
import { BURIED_API } from '@/core/BURIED_API';
import type { tabScreens } from './tabScreens';

/**
 * One row of the table. A `name` without an entry in `tabScreens` does not compile.
 */
export interface Tab {
  /** What screens and links know the tab by. */
  name: keyof typeof tabScreens;
  label: string;
  icon: PictureSource;
  /** Any of them adds the tab; without this list everybody has it. */
  rights?: Permission[];
  /** Reported on every press. */
  action?: string;
}

/** Every bottom tab, from left to right; their screens stand in `tabScreens`. */
const tabTable: Tab[] = [
  {
    name: 'HomePage',
    label: '首页',
    icon: House,
    rights: ['tabberhome'],
    action: BURIED_API.HOME_BOTTOM_SY,
  },
  { name: 'KwbHomePage', label: '直播', icon: Radio, rights: ['tabberKwbHome'] },
  { name: 'ReportPage', label: '报备', icon: ClipboardList, rights: ['tabberreport'] },
  {
    name: 'HousePage',
    label: '房源',
    icon: Building,
    rights: ['houseModulespreownedHouse', 'houseModulesrentHouse', 'houseModulesnewHouse'],
    action: BURIED_API.HOME_BOTTOM_HOUSE,
  },
  { name: 'CreateVideoPage', label: '创作', icon: Clapperboard, rights: ['tabbercreateVideo'] },
  {
    name: 'CustomerPage',
    label: '客源',
    icon: Users,
    rights: ['tabbercustomer'],
    action: BURIED_API.HOME_BOTTOM_CUSTOMER,
  },
  { name: 'SurveyPage', label: '实勘', icon: Camera, rights: ['tabbersurvey'] },
  { name: 'SingleQuantity', label: '单量', icon: ChartColumn, rights: ['tabbersurvey'] },
  { name: 'Contract', label: '合同', icon: FileText, rights: ['tabbercontract'] },
  { name: 'WarrantedPage', label: '权证', icon: Stamp, rights: ['tabbertransaction'] },
  {
    name: 'CustomerSourceFollowUpPage',
    label: '跟进',
    icon: UserRoundCheck,
    rights: ['tabberCustomerSourceFollowUp'],
  },
  { name: 'AnchorSchedulingPage', label: '排班', icon: CalendarDays, rights: ['tabberAnchorScheduling'] },
  { name: 'MessagePage', label: '消息', icon: MessageCircle, action: BURIED_API.HOME_BOTTOM_MESSAGE },
  {
    name: 'MinePage',
    label: '我的',
    icon: CircleUser,
    rights: ['tabbermine'],
    action: BURIED_API.HOME_BOTTOM_MINE,
  },
];

/**
 * One right out of the list is enough, and a flag that is absent counts as off. With
 * `houseModulesrentHouse` and `tabbermine` on, the result is `HousePage`, `MessagePage`,
 * `MinePage`, in the order of the table and not of the flags. An empty `rights` list would hide a
 * tab from everybody, since `some` finds nothing in it; leave the field out for a tab that all
 * should have.
 */
export const getTabPage = (authenticate: Authenticate) =>
  tabTable.filter(({ rights }) => !rights || rights.some((right) => authenticate[right]));

/** The messages, which everybody has, open first only where there is nothing else. */
export const firstTab = (tabs: Tab[]) => tabs.find(({ rights }) => rights) ?? tabs[0];
