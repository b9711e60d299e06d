/** How a paged list stands; the store's lists and those of single screens share these values. */
export const RefreshState = {
  Idle: 0,
  HeaderRefreshing: 1,
  FooterRefreshing: 2,
  NoMoreData: 3,
  Failure: 4,
  EmptyData: 5,
} as const;

export type RefreshState = (typeof RefreshState)[keyof typeof RefreshState];

export const isLoading = (state: RefreshState) =>
  state === RefreshState.HeaderRefreshing || state === RefreshState.FooterRefreshing;
