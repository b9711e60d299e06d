import dayjs from 'dayjs';

export interface Announcement {
  id: string;
  category: number;
  title: string;
  createTime: string;
  /** Ids of those who have opened it. */
  readBy: Set<string>;
}

const titles: [category: number, title: string][] = [
  [1, '关于国庆期间值班安排的通知'],
  [1, '本月安全用电检查结果公示'],
  [2, '二手房佣金结算规则更新说明'],
  [2, '新房报备有效期调整为 30 天'],
  [3, '金牌经纪人训练营第十二期开始报名'],
];

export const createAnnouncements = (today: number): Announcement[] =>
  titles.map(([category, title], index) => ({
    id: `announcement-${index + 1}`,
    category,
    title,
    createTime: dayjs(today)
      .subtract(index * 3, 'day')
      .hour(10)
      .format('YYYY-MM-DD HH:mm:ss'),
    readBy: new Set(),
  }));
