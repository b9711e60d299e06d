/*
 * Drives a paged list through a redux store while the test plays the server: a request is only
 * noted down, and its promise stays open until the test answers or fails it by its index. The
 * loader's START, SUCCESS and FAIL actions change the slice, and `read` hands that slice back to
 * the loader, which judges by it whether an answer is still wanted. `shown` gives the joined rows,
 * the state and the page for comparison. Each test makes its own list, so indexes begin at 0
 * again.
 */
import axios from 'axios';
import { type Action, applyMiddleware, createStore } from 'redux';
import { type ThunkDispatch, thunk } from 'redux-thunk';
import { request } from '../http/request';
import { sliceReducer } from '../sliceReducer';
import type { PagedListReply } from './pageLoader';
import { RefreshState } from './RefreshState';
import { slicePaging } from './slicePaging';

const { Idle, HeaderRefreshing, FooterRefreshing, NoMoreData, Failure, EmptyData } = RefreshState;

interface Slice {
  keyword: string;
  page: number;
  rows: string[];
  listLoading: RefreshState;
}

type ListAction =
  | { type: 'CHANGE'; keyword: string }
  | { type: 'RESET' }
  | { type: 'START'; page: number; listLoading: RefreshState }
  | { type: 'SUCCESS'; listData: string[]; listLoading: RefreshState }
  | { type: 'FAIL'; listLoading: RefreshState };

const initial: Slice = { keyword: '', page: 1, rows: [], listLoading: Idle };

/**
 * `setImmediate` fires after the pending promise callbacks have run, so the loader has gone
 * through its whole chain of awaits, and sent any follow-up request, before the test looks.
 */
const settle = () => new Promise((resolve) => setImmediate(resolve));

/** A list in a store of its own, whose answers the test gives one by one. */
function listInStore() {
  // Nothing is ever taken out, so an index is the place in the order of asking, and a repeated
  // request gets a new one.
  const asked: {
    what: string;
    answer: (reply: PagedListReply<string> | null) => void;
    fail: (error?: unknown) => void;
  }[] = [];
  const { refresh, renew, loadNext } = slicePaging<Slice, void, string, { keyword: string }>({
    read: ({ page, rows, listLoading }) => ({ page, rows, refreshState: listLoading }),
    parameters: ({ keyword }) => ({ keyword }),
    request: ({ keyword }, page) =>
      new Promise((answer, fail) => asked.push({ what: `${keyword}${page}`, answer, fail })),
    startRefresh: (_, { page, listLoading }) => ({ type: 'START', page, listLoading }),
    startLoad: (_, { page, listLoading }) => ({ type: 'START', page, listLoading }),
    success: (_, { listData, listLoading }) => ({ type: 'SUCCESS', listData, listLoading }),
    fail: (_, listLoading) => ({ type: 'FAIL', listLoading }),
  });
  const reducer = sliceReducer<Slice, ListAction>(initial, {
    CHANGE: (_, { keyword }) => ({ keyword }),
    // Sets the state back to Idle, by which a load under way sees that it is no longer wanted.
    RESET: () => initial,
    START: (_, { page, listLoading }) => ({ page, listLoading }),
    // The rows replace the old ones: the loader has already joined a next page to those before it.
    SUCCESS: (_, { listData, listLoading }) => ({ rows: listData, listLoading }),
    FAIL: (_, { listLoading }) => ({ listLoading }),
  });
  const store = createStore(reducer, applyMiddleware<ThunkDispatch<Slice, undefined, Action<string>>>(thunk));
  const send = (action: ListAction) => store.dispatch(action);

  return {
    send,
    refresh: () => store.dispatch(refresh()),
    renew: () => store.dispatch(renew()),
    loadNext: () => store.dispatch(loadNext()),
    asked: () => asked.map(({ what }) => what),
    async answer(index: number, data: string[], { totalPages = 3, totalRecords = 9 } = {}) {
      // Takes the last character of `what`, so 'k2' gives 2. This holds for pages 1 to 9 only.
      const page = Number(asked[index].what.slice(-1));
      asked[index].answer({ data, totalRecords, totalPages, page });
      await settle();
    },
    async reply(index: number, reply: PagedListReply<string> | null) {
      asked[index].answer(reply);
      await settle();
    },
    async fail(index: number, error?: unknown) {
      asked[index].fail(error);
      await settle();
    },
    shown: () => {
      const { page, rows, listLoading } = store.getState();
      return [rows.join(''), listLoading, page];
    },
  };
}

test('pages follow each other until the last, each with the parameters of the first', async () => {
  const list = listInStore();
  list.send({ type: 'CHANGE', keyword: 'k' });
  const refreshed = list.refresh();
  expect(list.shown()).toEqual(['', HeaderRefreshing, 1]);
  await list.answer(0, ['a']);
  await expect(refreshed).resolves.toBe(true);
  expect(list.shown()).toEqual(['a', Idle, 1]);

  // Must not show in the later requests: the next pages repeat the parameters kept at the refresh,
  // hence 'k2' and 'k3'.
  list.send({ type: 'CHANGE', keyword: 'typed later' });
  list.loadNext();
  // Finds the list in FooterRefreshing and returns at once, so page 2 is asked for once.
  list.loadNext();
  expect(list.shown()).toEqual(['a', FooterRefreshing, 2]);
  await list.answer(1, ['b']);
  list.loadNext();
  await list.answer(2, ['c']);
  expect(list.shown()).toEqual(['abc', NoMoreData, 3]);
  expect(list.asked()).toEqual(['k1', 'k2', 'k3']);
});

// Without `totalPages` the rows held are set against `totalRecords`: 1 of 2 leaves the list Idle,
// 2 of 2 ends it. With neither, 1 >= 0 ends it as well.
test.each<[string, PagedListReply<string>[], RefreshState]>([
  ['no records, whatever its pages say', [{ data: [], totalRecords: 0, totalPages: 5 }], EmptyData],
  ['no reply', [], EmptyData],
  ['more pages, of which none is named', [{ data: ['a'], totalPages: 2 }], Idle],
  [
    'as many pages as were asked for',
    [
      { data: ['a'], totalPages: 2 },
      { data: ['b'], totalPages: 2 },
    ],
    NoMoreData,
  ],
  ['fewer rows than records', [{ data: ['a'], totalRecords: 2 }], Idle],
  [
    'all records',
    [
      { data: ['a'], totalRecords: 2 },
      { data: ['b'], totalRecords: 2 },
    ],
    NoMoreData,
  ],
  ['a page without rows', [{ data: ['a'], totalPages: 9 }, { totalPages: 9 }], NoMoreData],
  ['no totals', [{ data: ['a'] }], NoMoreData],
])('a list ends: %s', async (_name, replies, state) => {
  const list = listInStore();
  // An empty list of replies still makes one round: `[null]` has the key 0, and `replies[0] ??
  // null` hands the loader a null.
  for (const index of (replies.length ? replies : [null]).keys()) {
    if (index) list.loadNext();
    else list.refresh();
    await list.reply(index, replies[index] ?? null);
  }
  expect(list.shown()[1]).toBe(state);
});

test('after a failure the page that failed is asked for again, and page 1 replaces the rows', async () => {
  const list = listInStore();
  list.refresh();
  await list.answer(0, ['a']);
  list.loadNext();
  await list.fail(1);
  expect(list.shown()).toEqual(['a', Failure, 2]);
  list.loadNext();
  await list.answer(2, ['b']);
  expect(list.shown()).toEqual(['ab', Idle, 2]);

  list.refresh();
  await list.fail(3);
  expect(list.shown()).toEqual(['ab', Failure, 1]);
  // The failed refresh left page 1 in the slice, so page 1 is asked for, not page 2, and its
  // answer replaces 'ab' instead of being added to it.
  list.loadNext();
  await list.answer(4, ['A']);
  expect(list.shown()).toEqual(['A', Idle, 1]);
  expect(list.asked()).toEqual(['1', '2', '2', '1', '1']);
});

test('a newer refresh makes older answers void, failures too', async () => {
  const list = listInStore();
  list.refresh();
  await list.answer(0, ['a']);
  const next = list.loadNext();
  // The keywords make the two refreshes differ. Equal ones would wait for each other, and there
  // would be no request 3 to answer yet.
  list.send({ type: 'CHANGE', keyword: 'x' });
  list.refresh();
  list.send({ type: 'CHANGE', keyword: 'y' });
  list.refresh();
  await list.answer(1, ['old page 2']);
  await list.fail(2);
  await expect(next).resolves.toBe(false);
  expect(list.shown()).toEqual(['a', HeaderRefreshing, 1]);
  await list.answer(3, ['new']);
  expect(list.shown()).toEqual(['new', Idle, 1]);
});

test('an answer that comes after a reset is void, and the next load reads the filters anew', async () => {
  const list = listInStore();
  list.send({ type: 'CHANGE', keyword: 'x' });
  list.refresh();
  list.send({ type: 'RESET' });
  await list.answer(0, ['a']);
  expect(list.shown()).toEqual(['', Idle, 1]);
  // With no rows held the parameters are read again, so the keyword 'x' is gone, yet the page is
  // still the one after the slice's page 1: '2'.
  list.loadNext();
  expect(list.asked()).toEqual(['x1', '2']);
});

test('a refresh equal to one under way is sent when that one has ended', async () => {
  const list = listInStore();
  list.refresh();
  list.refresh();
  list.refresh();
  expect(list.asked()).toEqual(['1']);
  // Ends the first request, whose rows are dropped because newer refreshes have begun. Of the two
  // that waited, only the last is still wanted, so one more request goes out.
  await list.answer(0, ['before the change']);
  expect(list.shown()).toEqual(['', HeaderRefreshing, 1]);
  expect(list.asked()).toEqual(['1', '1']);
  await list.answer(1, ['after it']);
  expect(list.shown()).toEqual(['after it', Idle, 1]);
});

test('rows that the user changes while they are refreshed are not taken back by the older answer', async () => {
  const list = listInStore();
  list.refresh();
  await list.answer(0, ['a', 'b']);
  list.refresh();
  // Stands for a change by the user. The state has to stay HeaderRefreshing, or the load would
  // take it for a reset; the new array tells the loader that its answer may be older than the
  // rows.
  list.send({ type: 'SUCCESS', listData: ['b', 'a'], listLoading: HeaderRefreshing });
  await list.answer(1, ['a', 'b']);
  expect(list.shown()).toEqual(['ba', HeaderRefreshing, 1]);
  await list.answer(2, ['b', 'a', 'c']);
  expect(list.shown()).toEqual(['bac', Idle, 1]);
});

test('rows renewed while the next page loads are asked for after it, all pages once', async () => {
  const list = listInStore();
  list.refresh();
  await list.answer(0, ['a']);
  list.loadNext();
  // Both renewals wait for page 2, and the second overtakes the first. So pages 1 and 2 are asked
  // for once more, as requests 2 and 3.
  list.renew();
  const renewed = list.renew();
  await list.answer(1, ['b']);
  expect(list.asked()).toEqual(['1', '2', '1', '2']);
  // One renewed page alone changes nothing: the rows are replaced when all the pages have come.
  await list.answer(2, ['A']);
  expect(list.shown()).toEqual(['ab', Idle, 2]);
  await list.answer(3, ['B']);
  await expect(renewed).resolves.toBe(true);
  expect(list.shown()).toEqual(['AB', Idle, 2]);
});

test('a next page that begins while rows are renewed has them renewed again, a refresh ends it', async () => {
  const list = listInStore();
  list.refresh();
  await list.answer(0, ['a']);
  list.renew();
  // Lets the renewal send its request for page 1 before the next page begins. Without this it
  // would still be waiting, and would simply start after page 2.
  await settle();
  list.loadNext();
  await list.answer(1, ['older']);
  await list.answer(2, ['b']);
  expect(list.asked()).toEqual(['1', '1', '2', '1', '2']);

  // Cancels the renewal, so both late answers are dropped. Its own request for page 1 had to wait
  // for the equal one of the renewal and is still open at the end, hence HeaderRefreshing.
  list.refresh();
  await list.answer(3, ['late']);
  await list.answer(4, ['late']);
  expect(list.shown()).toEqual(['ab', HeaderRefreshing, 1]);
});

test('a request refused as a duplicate is sent again when the first has ended', async () => {
  // Replaced as soon as the promise below is made, since its executor runs at once; calling `end`
  // later answers the first post.
  let end = (_reply: unknown) => {};
  const send = jest.spyOn(axios, 'request').mockReturnValue(
    new Promise((resolve) => {
      end = resolve;
    }),
  );
  const post = () => request({ url: '/houses', method: 'post' });
  const first = post();
  // The second post is refused while the first is open. The catch turns the error into a value,
  // which the list's own request then fails with.
  const refused = await post().catch((error) => error);

  const list = listInStore();
  list.refresh();
  await list.fail(0, refused);
  expect(list.shown()).toEqual(['', HeaderRefreshing, 1]);
  expect(list.asked()).toEqual(['1']);

  end({ data: { code: 0, data: null } });
  await first;
  // Gives the list time to send its request again, so that there is a request 1 to answer.
  await settle();
  await list.answer(1, ['a']);
  expect(list.shown()).toEqual(['a', Idle, 1]);
  send.mockRestore();
});
