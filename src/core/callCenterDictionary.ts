import { Validators } from './Validators';

/** The code of a state is its place, counted from 1. */
export const contactStates = ['未拨打', '已接通', '未接通', '无效号码'];
export const clueStates = ['未转正', '已转房源', '已转客源', '已转房源+客源'];

const optionsOf = (title: string, names: string[]) => ({
  title,
  data: names.map((name, index) => ({ name, value: index + 1 })),
});

interface LogType {
  name: string;
  /** Its entries may hold the address of a recording. */
  isVoice?: boolean;
}

const operateLogType: Record<'house' | 'customer', Record<string, LogType | undefined>> = {
  house: {
    1: { name: '导入房源' },
    2: { name: '编辑基础信息' },
    3: { name: '编辑业主信息' },
    4: { name: '查看号码' },
    5: { name: '写跟进' },
    6: { name: '拨打电话', isVoice: true },
  },
  customer: {
    1: { name: '导入客源' },
    2: { name: '编辑客源信息' },
    3: { name: '查看号码' },
    4: { name: '写跟进' },
    5: { name: '拨打电话', isVoice: true },
    6: { name: '转房源/转客源' },
    7: { name: '编辑基础信息' },
    8: { name: '修改接听号' },
  },
};

export const callCenterDictionary = {
  tipsList: [
    { value: '文明用语，不能吵架，不能介绍和房产无关事项，如被发现关停账号！' },
    { value: '业主被拨打次数：3次/日，5次/30日！超过拨打次数后，业主将不能再被拨打，仅能次日/次月再拨打！' },
  ],
  houseContactState: optionsOf('房源联系状态', contactStates),
  houseMyContactState: optionsOf('我的联系状态', contactStates),
  houseClueState: optionsOf('房源状态', clueStates),
  customerContactState: optionsOf('客源联系状态', contactStates),
  customerMyContactState: optionsOf('我的联系状态', contactStates),
  customerClueState: optionsOf('客源状态', clueStates),
  operateLogType,
};

const MOBILE = 11;
/** As "0512-65881234". */
const LANDLINE = 13;

/** As much of a typed text as such a number has. A landline must not be cut to a mobile's length: somebody else has that. */
export const answerNumberIn = (text: string) => text.slice(0, text.startsWith('0') ? LANDLINE : MOBILE);

/** Whether somebody can be called back there: on a mobile or a landline. */
export const isAnswerNumber = (number = '') =>
  Validators.checkout_ZUOJI(number.trim()) || /0?(13|14|15|16|17|18|19)[0-9]{9}/.test(number);
