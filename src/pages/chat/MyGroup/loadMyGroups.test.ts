/*
 * Runs loadMyGroups inside usePagedList against a mocked service that answers from a table of page
 * sizes, and checks where the list ends.
 */
import { act, renderHook } from '@testing-library/react-native';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { RefreshState } from '@/core/paging/RefreshState';
import { imService } from '@/services/imService';
import { loadMyGroups } from './loadMyGroups';

/**
 * Ids start at 0 again on each page, so these rows are fit for counting only.
 */
const groups = (count: number) => Array.from({ length: count }, (_, id) => ({ conversationId: String(id) }));

// Ten groups fill page one, so totalPages becomes 2 and an empty second page has to end the list.
test.each([
  ['none', [0], RefreshState.EmptyData, 0],
  ['nine', [9], RefreshState.NoMoreData, 9],
  ['ten', [10, 0], RefreshState.NoMoreData, 10],
  ['eleven', [10, 1], RefreshState.NoMoreData, 11],
])('with %s groups, the page that is not full ends the list', async (_, pages, refreshState, count) => {
  const ask = jest.spyOn(imService, 'getMyGroupList');
  ask.mockImplementation(async ({ page }) => groups(pages[page - 1]) as never);
  const { result } = renderHook(() => usePagedList(loadMyGroups, []));
  await act(async () => {});
  // Before each further page the list must still be open, hence Idle.
  for (const _next of pages.slice(1)) {
    expect(result.current.refreshState).toBe(RefreshState.Idle);
    await act(async () => void result.current.loadNext());
  }
  expect(result.current).toMatchObject({ refreshState, rows: { length: count } });
});
