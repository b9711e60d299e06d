import { LEVEL } from './scope';

const names: Record<number, string | undefined> = {
  [LEVEL.agent]: '经纪人',
  [LEVEL.group]: '店组',
  [LEVEL.named]: '名称',
};

/** Above the first column of a table. */
export const levelName = (level: number) => names[level] ?? '门店';
