import dayjs from 'dayjs';

/** A moment as the services write it; nothing for one that has not come. */
export const dateTime = (moment?: number) => (moment === undefined ? '' : dayjs(moment).format('YYYY-MM-DD HH:mm:ss'));

export function durationText(seconds: number) {
  const minutes = Math.floor(seconds / 60);
  return minutes ? `${minutes}分${seconds % 60}秒` : `${seconds}秒`;
}
