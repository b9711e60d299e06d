import dayjs from 'dayjs';
import plugin from 'dayjs/plugin/weekOfYear';

dayjs.extend(plugin);

/** Weeks begin on Sunday; the first one holds 1 January. */
export const weekOfYear = (date: dayjs.ConfigType = undefined) => dayjs(date).week();
