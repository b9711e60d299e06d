/*
 * Runs the paging hooks and the list against requests that the tests answer by hand. `load` puts
 * each request into `asked`, and a test then settles them by position, which lets it look at the
 * screen while a request is pending, let an answer come late or make one fail. Most expectations
 * are about which pages were asked for, and in what order, so a request too many fails a test just
 * as a missing one does.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';
import { FlatList, Text } from 'react-native';
import { events } from '@/core/events';
import { ShownContext } from '@/core/hooks/useIsShown';
import { writeCount } from '@/core/http/writeCount';
import type { PagedListReply } from '@/core/paging/pageLoader';
import { isSameId } from '@/core/utils/isSameId';
import { useNewLook } from '../page/useNewLook';
import { PagedList } from './PagedList';
import { usePagedFace } from './usePagedFace';
import { usePagedList } from './usePagedList';

interface Estate {
  id: string;
}

/**
 * In the order they were made; `what` is keyword and page, so 'k2' is the second page for 'k'.
 */
const asked: { what: string; answer: (ids: string[]) => Promise<void>; fail: () => Promise<void> }[] = [];
const askedFor = () => asked.map(({ what }) => what);

/**
 * The length of the keyword sets the number of pages: '' has one, 'k' two and 'xy' three. A test
 * picks its keyword by how many pages it needs.
 */
const load = (keyword: string, page: number) =>
  new Promise<PagedListReply<Estate>>((resolve, reject) =>
    asked.push({
      what: `${keyword}${page}`,
      // Wrapped in an async act, so that the state changes following the answer are on the screen
      // when the await returns.
      answer: (ids) =>
        act(async () =>
          resolve({ data: ids.map((id) => ({ id })), totalRecords: ids.length, totalPages: keyword.length + 1, page }),
        ),
      fail: () => act(async () => reject(new Error('no network'))),
    }),
  );

/**
 * Gains an id at each drawing of a row, not just the first, so it also shows rows drawn again
 * without need.
 */
let drawn: string[] = [];
function EstateRow({ estate }: { estate: Estate }) {
  drawn.push(estate.id);
  return <Text>{estate.id}</Text>;
}

/**
 * Both are set anew whenever `EstateList` is drawn, so they act on the list drawn last and can be
 * called only after a render.
 */
let takeOut: (id: string) => void;
let renew: () => Promise<void>;

function EstateList({ keyword, keepsRows }: { keyword: string; keepsRows?: boolean }) {
  const list = usePagedList((page) => load(keyword, page), [keyword], { keepsRows });
  takeOut = (sold) => act(() => list.changeRows((rows) => rows.filter(({ id }) => !isSameId(id, sold))));
  // `void` keeps act from waiting for what `renew` returns: the test answers its requests only
  // afterwards.
  renew = () => act(async () => void list.renew());
  return <PagedList list={list} skeleton="companyList" renderItem={(estate) => <EstateRow estate={estate} />} />;
}

/**
 * Calls the handler directly, since nothing is laid out or scrolled here. It gets through in any
 * state of the list, so what holds back a needless request has to be the list's own code.
 */
const reachEnd = () => act(() => screen.UNSAFE_getByType(FlatList).props.onEndReached());
const isLoading = () => screen.queryByTestId('skeleton') !== null;

beforeEach(() => {
  asked.length = 0;
  drawn = [];
});

test('a slow list shows its placeholder, a failed one loads again on a tap', async () => {
  render(<EstateList keyword="k" />);
  expect(isLoading()).toBe(true);
  // The first page is still pending, so reaching the end must add no request.
  reachEnd();
  await asked[0].fail();
  expect(isLoading()).toBe(false);
  fireEvent.press(screen.getByText('加载失败，点击重新加载'));
  expect(isLoading()).toBe(true);
  await asked[1].answer(['a']);

  reachEnd();
  screen.getByText('数据加载中…');
  await asked[2].fail();
  // After a failure only the tap asks again: were this to ask too, 'k2' would stand three times in
  // the list below.
  reachEnd();
  fireEvent.press(screen.getByText('加载失败，点击重新加载'));
  await asked[3].answer(['b']);
  screen.getByText('a');
  screen.getByText('b');
  screen.getByText('已加载全部数据');
  expect(askedFor()).toEqual(['k1', 'k1', 'k2', 'k2']);
  // 'a' is there once: the arrival of the second page does not draw the rows of the first again.
  expect(drawn).toEqual(['a', 'b']);
});

test('rows of the choice before stay until the new ones are there, and go if those do not come', async () => {
  render(<EstateList keyword="k" keepsRows />);
  await asked[0].answer(['a']);
  screen.rerender(<EstateList keyword="l" keepsRows />);
  screen.getByText('a');
  await asked[1].answer(['b']);
  expect(screen.queryByText('a')).toBeNull();
  screen.rerender(<EstateList keyword="m" keepsRows />);
  screen.getByText('b');
  await asked[2].fail();
  expect(screen.queryByText('b')).toBeNull();
});

/** As a list does that looks for its end as soon as other rows are asked for. */
function useListAtItsEnd(keyword: string) {
  // `keepsRows` matters here: the rows of 'k' are still held when the effect below runs for 'l',
  // and 'k' has a second page left to ask for.
  const list = usePagedList((page) => load(keyword, page), [keyword], { keepsRows: true });
  const { onEndReached } = usePagedFace(list, {});
  // biome-ignore lint/correctness/useExhaustiveDependencies: not at each drawing
  useLayoutEffect(onEndReached, [keyword]);
}

test('the end of the rows before asks for no page of the next choice', async () => {
  const { rerender } = renderHook(useListAtItsEnd, { initialProps: 'k' });
  await asked[0].answer(['a']);
  rerender('l');
  expect(askedFor()).toEqual(['k1', 'l1']);
});

test('rows that a failed refresh has left say so above them', async () => {
  render(<EstateList keyword="k" />);
  await asked[0].answer(['a']);
  // Pulls to refresh through the prop, as the gesture itself cannot be made here.
  act(() => void screen.UNSAFE_getByType(FlatList).props.refreshControl.props.onRefresh());
  await asked[1].fail();
  screen.getByText('a');
  // The first match is the one above the rows; the text may stand at their end as well.
  const [above] = screen.getAllByText('加载失败，点击重新加载');
  fireEvent.press(above);
  await asked[2].answer(['b']);
  screen.getByText('b');
  expect(screen.queryByText('加载失败，点击重新加载')).toBeNull();
});

test('an answer that comes after the keyword has changed is not shown, and the new list begins at its top', async () => {
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToOffset');
  render(<EstateList keyword="x" />);
  await asked[0].answer(['of x']);
  // Leaves the second page of 'x' pending as `asked[1]`, so the first page of 'y' becomes
  // `asked[2]`.
  reachEnd();
  expect(scroll).not.toHaveBeenCalled();
  screen.rerender(<EstateList keyword="y" />);
  expect(scroll).toHaveBeenCalledWith({ offset: 0, animated: false });
  expect(screen.queryByText('of x')).toBeNull();
  await asked[1].answer(['late of x']);
  // The late answer must not end the loading of 'y' either.
  expect(isLoading()).toBe(true);
  await asked[2].answer(['of y']);
  screen.getByText('of y');
  expect(screen.queryByText('late of x')).toBeNull();
});

test('a list without rows says so', async () => {
  render(<EstateList keyword="" />);
  await asked[0].answer([]);
  screen.getByText('空空如也，暂无数据');
});

test('a row taken out leaves no hole where the next page begins', async () => {
  render(<EstateList keyword="xy" />);
  await asked[0].answer(['a', 'b']);
  reachEnd();
  await asked[1].answer(['c', 'd']);
  takeOut('a');
  expect(screen.queryByText('a')).toBeNull();
  // With 'a' gone the pages move up by one: b c, then d e. Page 3 would skip 'e', so page 2 is
  // asked for again, and the 'd' that comes twice is shown once.
  reachEnd();
  await asked[2].answer(['d', 'e']);
  expect(askedFor()).toEqual(['xy1', 'xy2', 'xy2']);
  expect(screen.getAllByText(/^[a-e]$/).map((row) => row.props.children)).toEqual(['b', 'c', 'd', 'e']);
});

test('rows are renewed on all their pages at once, and stay as they are when that fails', async () => {
  render(<EstateList keyword="k" />);
  await asked[0].answer(['a']);
  reachEnd();
  await asked[1].answer(['b']);

  await renew();
  expect(isLoading()).toBe(false);
  await asked[2].answer(['new', 'a']);
  // The first page has been answered but the second has not, so the old rows stay until both are
  // there.
  screen.getByText('b');
  await asked[3].answer(['c']);
  expect(screen.queryByText('b')).toBeNull();
  for (const id of ['new', 'a', 'c']) screen.getByText(id);
  expect(askedFor()).toEqual(['k1', 'k2', 'k1', 'k2']);

  await renew();
  await asked[4].fail();
  screen.getByText('new');
  // The end line is still there too: a failed renewal leaves no failure text in its place.
  screen.getByText('已加载全部数据');
});

test('rows that stood beside the shown page are brought up to date when the user turns to them after a write', async () => {
  const page = (isShown: boolean) => (
    <ShownContext.Provider value={isShown}>
      <EstateList keyword="" />
    </ShownContext.Provider>
  );
  const { rerender } = render(page(false));
  await asked[0].answer(['a']);
  writeCount.add();
  rerender(page(true));
  // Lets effects and promises started by the turn settle before the screen is looked at.
  await act(async () => {});
  expect(isLoading()).toBe(false);
  await asked[1].answer(['b', 'a']);
  screen.getByText('b');
  // Turning away and back without another write asks for nothing.
  rerender(page(false));
  rerender(page(true));
  expect(askedFor()).toEqual(['1', '1']);
});

const shownPage = (isShown: boolean, keyword = 'k') => (
  <ShownContext.Provider value={isShown}>
    <EstateList keyword={keyword} />
  </ShownContext.Provider>
);

// The columns are the name, whether the list is shown, the next keyword and all requests expected
// by the end.
test.each([
  ['the same once more', true, 'k', ['k1', 'k1']],
  ['another one', true, 'l', ['k1', 'l1']],
  ['over a page beside the list', false, 'k', ['k1']],
])('a submitted search asks once: %s', async (_name, isShown, next, requests) => {
  const { rerender } = render(shownPage(true));
  await asked[0].answer(['a']);
  rerender(shownPage(isShown));
  // A submitted search can change the keyword and send the event as well; both in one act must
  // lead to one request, not two.
  act(() => {
    rerender(shownPage(isShown, next));
    events.emit('FilterSubmitted');
  });
  // Where nothing new was asked for, this is the first request again; resolving a settled promise
  // does nothing.
  await asked.at(-1)?.answer(['b']);
  expect(askedFor()).toEqual(requests);
  expect(isLoading()).toBe(false);
});

/**
 * Has a second reason to load on return, its own `renew`, which must not add a request to the one
 * an empty list makes anyway.
 */
function RenewedList() {
  const list = usePagedList((page) => load('', page), []);
  useNewLook(list.renew);
  return <PagedList list={list} renderItem={(estate) => <EstateRow estate={estate} />} />;
}

// The second column holds functions because `asked` is empty while the table is built; the request
// exists only after the render.
test.each([
  ['was empty', () => asked[0].answer([]), <EstateList key="list" keyword="" />, ['1', '1']],
  ['has failed', () => asked[0].fail(), <EstateList key="list" keyword="" />, ['1', '1']],
  ['has rows', () => asked[0].answer(['a']), <EstateList key="list" keyword="" />, ['1']],
  ['was empty, and renews itself', () => asked[0].answer([]), <RenewedList key="list" />, ['1', '1']],
])('who comes back to a list that %s', async (_name, end, list, requests) => {
  const page = (isShown: boolean) => <ShownContext.Provider value={isShown}>{list}</ShownContext.Provider>;
  const { rerender } = render(page(true));
  await end();
  rerender(page(false));
  // Turning away asks for nothing; only the return may.
  expect(askedFor()).toEqual(['1']);
  rerender(page(true));
  await asked.at(-1)?.answer(['b']);
  await act(async () => {});
  expect(askedFor()).toEqual(requests);
});

test('a list that waits for its turn is asked for once, also when its turn comes again', async () => {
  const { rerender } = renderHook((isWaiting: boolean) => usePagedList((page) => load('', page), [], { isWaiting }), {
    initialProps: true,
  });
  expect(askedFor()).toEqual([]);
  // Only the first round has a pending request to settle. The later rounds show that waiting again
  // and being released again does not ask a second time.
  for (const isWaiting of [false, true, false]) {
    rerender(isWaiting);
    await asked[0].answer([]);
  }
  expect(askedFor()).toEqual(['1']);
});
