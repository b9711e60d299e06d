/** Seconds as a player shows them: 00:12, 59:59, 01:00:00; 00:00 while nobody knows them. */
export function returnTime(seconds?: number) {
  const whole = Math.floor(seconds || 0);
  const parts = [Math.floor(whole / 60) % 60, whole % 60];
  if (whole >= 3600) parts.unshift(Math.floor(whole / 3600));
  return parts.map((part) => String(part).padStart(2, '0')).join(':');
}
