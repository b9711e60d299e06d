import dayjs from 'dayjs';

/** A moment as the services write it; nothing for one that has not come. */
export const dateTime = (moment?: number) => (moment === undefined ? '' : dayjs(moment).format('YYYY-MM-DD HH:mm:ss'));
