/*
 * Follows films through upload, approval, feeds and the libraries of Douyin accounts. One world
 * serves the whole run, so what a test saves, binds or sets by hand stays for the tests after it.
 * Time is faked, since the status of a saved film changes after some seconds, and advancing the
 * clock takes the place of waiting.
 */
import { C_BFF_API, DEFAULT_API } from '@/core/api';
import type { ConsumerVideo, FoundVideo, KeywordItem } from '@/services/consumerVideoService';
import type { HouseCertificateData } from '@/services/entrustRecords';
import type { DyLibraryVideo } from '@/services/personalCenterService';
import { answersOf } from '../answersOf';
import { waitingStep } from '../world/approvals';
import { houseVideos } from '../world/houseFilms';
import { HOUSE_STATUS, type House } from '../world/houses';
import type { Account } from '../world/people';
import { videoAccounts } from '../world/videoAccounts';
import { World } from '../world/world';
import { housePapersArea } from './housePapers';
import { shortVideoArea } from './shortVideo';
import { watchedVideosArea } from './watchedVideos';

const world = new World();
const answer = answersOf(world, watchedVideosArea, shortVideoArea, housePapersArea);
const person = (loginName: string) => world.account(loginName) as Account;
const [user, colleague] = [person('luyuan'), person('qiansiyu')];

/**
 * The signature is asked for by the same person who uploads, so the film that comes back is his
 * own; save needs that.
 */
const bringFilm = (owner = user) =>
  answer<{ videoId: string }>(DEFAULT_API.CLOUD_VIDEO_UPLOAD, {
    user: owner,
    body: { signature: answer(DEFAULT_API.GET_TENCENT_SIGN, { user: owner }), duration: '12' },
    files: [{ name: 'a.mp4', type: '', bytes: Buffer.from('\0\0\0\x18ftypmp42') }],
  }).videoId;

const feed = (page: number) => answer<ConsumerVideo[]>(C_BFF_API.GET_C_SHORT_VIDEO_LIST, { user, body: { page } });
const houseFeed = (page: number) =>
  answer<{ data: ConsumerVideo[]; totalPages: number }>(C_BFF_API.GET_HOUSE_SHORT_VIDEO_LIST, {
    user,
    body: { page, size: 10 },
  });

// The clock starts at the real time of the moment, then moves only when a test advances it.
beforeEach(() => jest.useFakeTimers({ now: Date.now() }));
afterEach(() => jest.useRealTimers());

test('the feed of the city begins again after its last video, and a search finds what it has', () => {
  const pages = [1, 2, 3, 4, 5, 6, 7].map(feed);
  expect(pages.every(({ length }) => length === 10)).toBe(true);
  const ids = pages.flat().map(({ id }) => id);
  const count = new Set(ids).size;
  expect(count).toBeGreaterThan(40);
  // After count different videos the feed starts over: with 45 of them, places 45 to 69 of the
  // seven pages repeat places 0 to 24.
  expect(ids.slice(count)).toEqual(ids.slice(0, ids.length - count));

  const hot = answer<KeywordItem[]>(C_BFF_API.GET_C_SHORT_VIDEO_HOT_KEY_WORDS, { user });
  expect(hot.length).toBeGreaterThan(3);
  const found = (text: string) =>
    answer<{ data: FoundVideo[] }>(C_BFF_API.POST_C_SEARCH_SHORT_VIDEO, { user, body: { text, page: 1, size: 50 } })
      .data;
  for (const { content = '' } of hot) expect(found(content).length).toBeGreaterThan(0);
  expect(found('没有这样的视频')).toEqual([]);

  const [{ publishName = '' }] = feed(1);
  // The first two characters are enough for the full name to be suggested.
  const body = { text: publishName.slice(0, 2) };
  const suggested = answer<KeywordItem[]>(C_BFF_API.POST_C_SEARCH_SHORT_VIDEO_TAGS, { user, body });
  expect(suggested).toContainEqual({ content: publishName });
});

test('a house takes three films of those who may bring them, and its feed shows what has passed', () => {
  // The house must start without films, as the limit of three is counted below.
  const free = (house: House) => !house.films.length && house.status === HOUSE_STATUS.onMarket && house.union;
  const house = world.housesOf('trade', 'sz').find(free) as House;
  const save = (videoId: string, owner = user) =>
    answer(DEFAULT_API.UPLOAD_HOUSE_VIDEO, { user: owner, body: { houseId: house.id, houseType: 0, videoId } });
  const listed = () =>
    answer<HouseCertificateData>(DEFAULT_API.HOUSE_PAPERS, { user, ids: ['trade', house.id] }).houseDetailVideoInfoVO;
  // Finishes the waiting step of the applicant's film, and does nothing if no task waits.
  const end = (applicant: Account, passed: boolean) => {
    const task = world.approvals.ofKind(houseVideos).find((one) => one.applicant === applicant && waitingStep(one));
    if (task) world.approvals.finishStep(task, { passed });
  };
  const inFeed = () => houseFeed(1).data.some(({ title }) => title?.startsWith(house.community.name));

  expect(() => save(bringFilm(colleague))).toThrow('视频不存在');
  const photographer = world.staff.find(({ posts: [{ role }] }) => role === 'SK') as Account;
  // Here the film is his own, so it is the right to add one that is lacking.
  expect(() => save(bringFilm(photographer), photographer)).toThrow('暂无权限');
  save(bringFilm());
  expect(listed()).toMatchObject([{ status: 0, userName: user.name }]);
  // Each film gets at least ten seconds. Afterwards both stand at 1, wait for approval, and are
  // not yet in the feed.
  jest.advanceTimersByTime(10_000);
  save(bringFilm(colleague), colleague);
  jest.advanceTimersByTime(10_000);
  expect(listed().map(({ status }) => status)).toEqual([1, 1]);
  expect(inFeed()).toBe(false);

  // The second has passed, but the first may still do so.
  end(colleague, true);
  expect(house.roles.video).toBeUndefined();
  expect(inFeed()).toBe(true);
  end(user, false);
  // Once the first film is turned down, the role goes to the colleague whose film passed.
  expect(house.roles.video).toBe(colleague.id);

  // The film turned down does not count, so two more fit beside the one that passed and the next
  // is refused.
  save(bringFilm());
  save(bringFilm());
  expect(() => save(bringFilm())).toThrow('视频数量已达到上限');
  expect(listed()).toHaveLength(3);

  // Unlike the feed of the city, this one ends: the page after the last is empty.
  const { totalPages } = houseFeed(1);
  expect(houseFeed(totalPages + 1).data).toEqual([]);
});

test('a Douyin number belongs to one person, who alone gets and uses its library', () => {
  const { all } = videoAccounts(world);
  const own = all.find(({ platform, holder }) => platform === 1 && holder === user)?.number;
  const unbound = all.find(({ platform, holder }) => platform === 1 && !holder)?.number;
  const bind = (owner: Account, douyinUserId?: string) =>
    answer(DEFAULT_API.BIND_DY_ACCOUNT, { user: owner, body: { douyinUserId } });
  const library = (owner: Account, douyinUserId = own) =>
    answer<{ data: DyLibraryVideo[] }>(DEFAULT_API.MY_DY_VIDEO_LIST, { user: owner, body: { douyinUserId } }).data;

  const [video] = library(user);
  expect(video.videoUrl).toMatch(/^http/);
  expect(library(colleague)).toEqual([]);
  expect(() => bind(colleague, own)).toThrow('已被他人绑定');
  expect(() => bind(colleague, 'dy1')).toThrow('抖音号不存在');

  const project = [...world.projects.values()].find(({ models }) => models.length > 0)!;
  // Emptied so that the model is free for the first video, and the refusal of the second comes
  // from that one alone.
  world.projectDetails(project).modelVideos.clear();
  const body = { houseId: project.id, houseType: 2, houseModelId: project.models[0].id, videoId: video.id };
  const attach = (owner: Account) => answer(DEFAULT_API.UPLOAD_DY_HOUSE_VIDEO, { user: owner, body });
  // The colleague fails because the video is not in his library. The holder of the number gets
  // past that and fails on the right, until the line after grants it.
  expect(() => attach(colleague)).toThrow('视频不存在');
  expect(() => attach(user)).toThrow('暂无权限');
  user.posts[0].authenticate = { ...user.posts[0].authenticate, newHouseUploadVideo: true };
  attach(user);
  expect(() => attach(user)).toThrow('该户型已有视频');

  bind(user, unbound);
  // Binding a new number gives up the old one, whose library is now empty for him.
  expect([library(user), library(user, unbound).length > 0]).toEqual([[], true]);
  expect(() => bind(colleague, unbound)).toThrow('已被他人绑定');

  const removed = all.find(({ platform, owner }) => platform === 1 && !owner)!;
  // Setting the owner by hand is enough for the number to count as taken.
  removed.owner = user;
  expect(() => bind(colleague, removed.number)).toThrow('已被他人绑定');
});
