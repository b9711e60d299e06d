const titles: Record<string, string | undefined> = { 房源: '房源消息', 客源: '客源消息', 签约: '签约消息' };

/** A category of system messages, as the user reads its name. */
export const categoryTitle = (type = '') => titles[type] ?? type;
