import { DEFAULT_API } from '@/core/api';
import type { PersonRecord, UserCardInfo } from '@/services/personalCenterService';
import { type Area, type Call, fail } from '../area';

export const personalCenterArea: Area = ({ get }) => {
  get(DEFAULT_API.GET_PERSON_DETAIL, ({ id, user }): PersonRecord => {
    if (id !== user.id) fail('暂无权限');
    return { id: `person-${user.userCode}`, status: user.realNameStatus, userName: user.name };
  });
  const cardOf = ({ id, world }: Pick<Call, 'id' | 'world'>): UserCardInfo => {
    const person = world.accountById(id) ?? fail('该人员不存在');
    return { userName: person.name, phone: person.phone };
  };
  get(DEFAULT_API.GET_USER_DETAIL_CARD_INFO, cardOf);
  get(DEFAULT_API.GET_USER_DETAIL_CARD, cardOf);
};
