/*
 * Gathers the lists of choices that the app looks up by name into one object: some come whole from
 * other modules, some are written out here, and two are derived from imported tables.
 */
import { orientations } from '@/core/utils/houseTables';
import type { SystemEnums } from '@/services/systemEnums';
import { houseListFilterEnum } from './houseFilters';
import { leaseTemplates } from './leaseTemplates';
import { messageTypes } from './messageTitles';
import { roles } from './roles';

/**
 * Keys follow the order of the arguments from 1, so 飘窗 gets 3, while `towards` counts from 0; a
 * name put in between shifts the keys after it.
 */
const numbered = (...names: string[]) => names.map((name, index) => ({ key: index + 1, name }));

/** The dictionaries that the app asks for by name. */
export const systemEnums: SystemEnums = {
  houseListFilterEnum,
  messageType: messageTypes,
  contractCollectionPaymentType: [
    { key: 1, name: '微信支付' },
    { key: 2, name: '支付宝' },
    { key: 3, name: '刷卡' },
    { key: 4, name: '银行转账' },
  ],
  contractTemplate: leaseTemplates,
  sharedRoom: {
    roomType: numbered('主卧', '次卧', '隔断间'),
    towards: orientations.map((name, key) => ({ key, name })),
    windowTypes: numbered('外窗', '阳台窗', '飘窗', '无窗'),
  },
  userRoleCodeToAbbr: Object.fromEntries(
    roles.filter(({ role }) => role !== 'N').map(({ roleNum, role }) => [roleNum, role]),
  ),
};
