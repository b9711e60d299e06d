/*
 * Checks the pure helpers behind the headlines: turning records into rows, moving a tapped one to
 * the front, cutting a text around a searched word, and building the share card. Nothing is
 * rendered and no server is asked.
 */
import { config } from '@/core/config';
import { headlineRows, pinnedFirst } from './headlineRows';
import { headlineShareCard } from './headlineShareCard';
import { partWith } from './partWith';

const article = (id: string) => ({ informationType: 1, articleInfoVO: { id, articleTitle: `文章${id}` } });
/**
 * Takes the same ids as article, so that a list can hold both an article 2 and a video 2.
 */
const video = (id: string) => ({
  informationType: 2,
  videoInfoVO: { id, videoTitle: `视频${id}`, videoTitleImg: 'cover', videoLink: 'film' },
});

test('a video is shown by the names of an article, and what the app does not know is left out', () => {
  // Type 3 is unknown and the last record lacks its article, so both are dropped.
  expect(headlineRows([video('1'), { informationType: 3 }, { informationType: 1 }])).toEqual([
    { informationType: 2, articleInfo: { id: '1', articleTitle: '视频1', titleImg: 'cover', videoLink: 'film' } },
  ]);
});

// Id 2 with type 2 moves the video alone; article 2 keeps its place. Id 9 matches nothing and
// changes nothing.
test.each([
  [undefined, ['文章1', '文章2', '视频2', '文章3']],
  [{ id: '3', informationType: 1 }, ['文章3', '文章1', '文章2', '视频2']],
  [{ id: '2', informationType: 2 }, ['视频2', '文章1', '文章2', '文章3']],
  [{ id: '9', informationType: 1 }, ['文章1', '文章2', '视频2', '文章3']],
])('after a tap on %j the headlines are %j', (tapped, titles) => {
  const rows = headlineRows([article('1'), article('2'), video('2'), article('3')]);
  expect(pinnedFirst(rows, tapped).map(({ articleInfo }) => articleInfo.articleTitle)).toEqual(titles);
});

// 双方 starts at 21 and ends at 23, beyond 20, so the cut falls at 21 - 6 = 15. 退还 ends at 8, and a
// word that is not found leaves the text whole.
test.each([
  ['', '租约到期之后退还押金，当天结清，'],
  ['退还', '租约到期之后退还押金，当天结清，'],
  ['双方', '…，并且抄表，双方签字'],
  ['没有', '租约到期之后退还押金，当天结清，'],
])('of an answer found by %p is in sight %p', (word, part) =>
  expect(partWith('租约到期之后退还押金，当天结清，并且抄表，双方签字', word).slice(0, 16)).toBe(part),
);

test('a headline is passed on as a card of the mini-program, on trial outside the released app', () => {
  expect(headlineShareCard({ id: '25', informationType: 2, title: '', picture: undefined })).toMatchObject({
    title: 'Pelqo找房',
    webpageUrl: config.downloadPage,
    path: '/pages/content/news_detail/index?newsId=25&informationType=2',
    thumbImageUrl: config.noticeThumbnail,
    miniProgramType: 2,
  });
  // Has to follow the first expectation, which relies on an environment other than prod.
  jest.replaceProperty(config, 'APP_ENV', 'prod');
  const shared = { id: '25', informationType: 1, title: '周报', picture: 'a.jpg', link: 'https://a.example/25' };
  expect(headlineShareCard(shared)).toMatchObject({
    webpageUrl: shared.link,
    title: '周报',
    path: '/pages/content/news_detail/index?newsId=25&informationType=1',
    thumbImageUrl: 'a.jpg',
    miniProgramType: 0,
  });
});
