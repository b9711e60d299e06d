import type { SystemEnums } from '@/services/systemEnums';
import { houseListFilterEnum } from './houseFilters';
import { roles } from './roles';
import { messageTypes } from './systemMessages';

/** The dictionaries that the app asks for by name. */
export const systemEnums: SystemEnums = {
  houseListFilterEnum,
  messageType: messageTypes,
  contractCollectionPaymentType: [
    { key: 1, name: '扫码支付' },
    { key: 2, name: '刷卡' },
    { key: 3, name: '银行转账' },
    { key: 4, name: '现金' },
  ],
  contractTemplate: {
    320500: [
      { id: 1, name: '整租合同' },
      { id: 2, name: '合租合同' },
    ],
  },
  userRoleCodeToAbbr: Object.fromEntries(
    roles.filter(({ role }) => role !== 'N').map(({ roleNum, role }) => [roleNum, role]),
  ),
};
