import type { TakeLookResult } from '@/services/customerRecords';
import { namedBy } from './utils/labels';

/** What a customer said about a house; the codes are the positions. */
export const takeLookFeedback = {
  feedback: ['有意向', '再考虑', '不满意'],
  houseModel: ['实地带看', 'VR带看'],
  isMaintenanceJoin: ['未参与', '已参与'],
  isShowMaintenance: ['不展示', '展示'],
} satisfies Partial<Record<keyof TakeLookResult, string[]>>;

/** Every other code is a refusal too. */
export const feedbackName = namedBy(takeLookFeedback.feedback, '不满意');

const ofEveryHouse = {
  discontentFloor: ['楼层偏高', '楼层偏低', '没有电梯', '不要顶楼'],
  discontentEnvironment: ['噪音大', '配套不足', '交通不便', '小区老旧'],
} satisfies Partial<Record<keyof TakeLookResult, string[]>>;

/** What he did not like; whoever rents thinks of other things than a buyer. */
export const takeLookDislikes = {
  sale: {
    ...ofEveryHouse,
    discontentPrice: ['总价偏高', '单价偏高', '首付压力大', '税费偏高'],
    discontentHousing: ['户型不合理', '面积不合适', '采光不好', '装修老旧'],
    discontentOther: ['学区不符', '停车不便', '产权顾虑', '其他原因'],
  },
  rental: {
    ...ofEveryHouse,
    discontentPrice: ['租金偏高', '押金偏高', '付款周期太长', '中介费偏高'],
    discontentHousing: ['户型不合理', '面积不合适', '采光不好', '家具家电不全'],
    discontentOther: ['入住时间不符', '停车不便', '租期不合适', '其他原因'],
  },
} satisfies Record<string, Partial<Record<keyof TakeLookResult, string[]>>>;

/** Of a house that was just put on a take-look. */
export const newTakeLookResult = (houseId: string): TakeLookResult => ({
  houseId,
  isMaintenanceJoin: 0,
  isShowMaintenance: 0,
  houseModel: 0,
  feedback: 0,
  discontentType: 0,
  discontentPrice: [],
  discontentFloor: [],
  discontentHousing: [],
  discontentEnvironment: [],
  discontentOther: [],
});
