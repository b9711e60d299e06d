import type { Account } from './people';

const levels = [
  { queryType: 2, tabName: '经纪人' },
  { queryType: 3, tabName: '店组' },
  { queryType: 4, tabName: '门店' },
];
const shownTo: Record<string, number | undefined> = { A: 1, M: 2, S: 2 };

/** By what somebody may see figures: agents their own alone, who leads a store its groups, the office every store. */
export const reportLevelsOf = ({ role }: Account) => levels.slice(0, shownTo[role]);
