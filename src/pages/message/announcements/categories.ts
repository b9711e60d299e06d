import { isSameId } from '@/core/utils/isSameId';

/** Stands for the announcements that the user keeps; the platform knows no such category. */
export const COLLECTED = 11;

/** The tabs in their order; `key` is the category's code. */
export const categoryEnum = [
  { key: 1, string: '产品更新' },
  { key: 2, string: '活动宣传' },
  { key: 3, string: '人事任命' },
  { key: 4, string: '品质规则' },
  { key: 10, string: '违规通告' },
  { key: 6, string: '规则学习' },
  { key: 5, string: '文化宣传' },
  { key: 7, string: '制度通告' },
  { key: 8, string: '培训课程' },
  { key: 9, string: '其他' },
  { key: COLLECTED, string: '我的收藏' },
];

export const categoryNameOf = (type: number | string) =>
  categoryEnum.find(({ key }) => isSameId(key, type))?.string ?? '通知公告';
