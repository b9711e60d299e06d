/** By `dynamicType`, counted from 1. */
export const dynamicKinds = ['资料更新', '最新活动', '调价通知', '开盘加推'];
