/** Only iOS lets the app write on its icon. */
export function setAppBadge(_count: number) {}
