/** What can be done to an announcement, as app and platform name it. */
export const ANNOUNCEMENT_ACTION = { like: 1, unlike: 2, collect: 3, uncollect: 4, comment: 7 } as const;
