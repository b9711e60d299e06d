import { DEFAULT_API } from '@/core/api';
import type { PersonRecord } from '@/services/personalCenterService';
import { type Area, fail } from '../area';

export const personalCenterArea: Area = ({ get }) => {
  get(DEFAULT_API.GET_PERSON_DETAIL, ({ id, user }): PersonRecord => {
    if (id !== user.id) fail('暂无权限');
    return { id: `person-${user.userCode}`, status: user.realNameStatus, userName: user.name };
  });
};
