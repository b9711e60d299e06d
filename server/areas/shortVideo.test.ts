/*
 * Takes short videos from upload to publication, growing figures and deletion, and video accounts
 * from binding to release, through the routes of three areas over one world. The tests share that
 * world and its seeded records, so they compare with counts taken beforehand instead of fixed
 * totals. The clock is faked, and moving it forward is what finishes a publication, raises the
 * figures and lets signatures run out.
 */
import { C_BFF_API, DEFAULT_API } from '@/core/api';
import type { HomeVideo } from '@/services/homeService';
import type { DouyinOverview, DouyinVideo, PublishingAccount, UserVideo } from '@/services/shortVideoRecords';
import { answersOf } from '../answersOf';
import type { UploadedFile } from '../area';
import type { Account } from '../world/people';
import { World } from '../world/world';
import { homeArea } from './home';
import { shortVideoArea } from './shortVideo';
import { videoAccountDataArea } from './videoAccountData';

const world = new World();
const answer = answersOf(world, shortVideoArea, videoAccountDataArea, homeArea);
const person = (loginName: string) => world.account(loginName) as Account;
const [user, colleague] = [person('luyuan'), person('qiansiyu')];

/**
 * The bytes open like an MP4 file, with an ftyp box, which is enough for the upload to take them.
 */
const film: UploadedFile = { name: 'a.mp4', type: '', bytes: Buffer.from('\0\0\0\x18ftypmp42') };
const upload = (signature: string, file = film) =>
  answer<{ videoId: string }>(DEFAULT_API.CLOUD_VIDEO_UPLOAD, {
    user,
    body: { signature, duration: '12' },
    files: [file],
  }).videoId;
const sign = (owner = user) => answer<string>(DEFAULT_API.GET_TENCENT_SIGN, { user: owner });

/**
 * The title carries a hashtag and a trailing space. Consumers see it without both, while the
 * author and Douyin get it as it was typed.
 */
const content = { title: '湖边的家 #实地看房 ', tagList: [{ content: '实地看房' }], location: '金鸡湖' };
/**
 * Status 1 asks for drafts and 2 for published works.
 */
const listOf = (status: number, owner = user) =>
  answer<{ data: UserVideo[] }>(DEFAULT_API.GET_MY_SHORT_VIDEO_LIST, { user: owner, body: { status, size: 50 } }).data;
const remove = (id: string, owner = user) => answer(DEFAULT_API.DELETE_MY_SHORT_VIDEO_LIST, { user: owner, ids: [id] });

// Starts at the real time but stands still until a test advances it, so Date.now() moves only by
// the amounts given below.
beforeEach(() => jest.useFakeTimers({ now: Date.now() }));
afterEach(() => jest.useRealTimers());

test('a work is found in the city and at Douyin as soon as it has come out, and nowhere once it is deleted', () => {
  const accounts = answer<PublishingAccount[]>(DEFAULT_API.POST_USER_THIRD_ACCOUNT_LIST, { user, body: {} });
  expect(accounts.map(({ platform }) => platform)).toEqual([1, 2]);
  const { douyinOauthList } = answer<{ douyinOauthList: { id: string }[] }>(DEFAULT_API.BIND_USER_LIST, { user });
  const inCity = (region = 'sz') =>
    answer<{ data: HomeVideo[] }>(C_BFF_API.POST_SHORT_VIDEO_CATEGORIZE, { region, body: { type: '实地看房' } }).data;
  // Asks for a single video, so finding the new work here also shows that the newest comes first.
  const atDouyin = () =>
    answer<{ list: DouyinVideo[] }>(DEFAULT_API.GET_DOUYIN_VIDEO_LIST, {
      user,
      body: { id: douyinOauthList[0].id, cursor: 0, count: 1 },
    }).list;

  const countAtDouyin = () =>
    answer<DouyinOverview>(DEFAULT_API.DOUYIN_USER_DATA_OVERVIEW, { user, query: douyinOauthList[0] }).videoNum;
  const before = countAtDouyin();

  answer(DEFAULT_API.POST_USER_VIDEO_PUBLISH, {
    user,
    body: { ...content, outVideoId: upload(sign()), thirdAccountList: ['dy'], sendC: true },
  });
  // The overview counts the work at once, although it is still being published.
  expect(countAtDouyin()).toBe(before + 1);
  const [work] = listOf(2);
  // An empty videoUrl marks a work on its way. The key 'dy' brings platform 1 and sendC brings 3.
  expect(work).toMatchObject({ title: content.title, videoUrl: '', duration: 12, thirdPlatformList: [1, 3] });
  expect(inCity()[0].title).not.toBe('湖边的家');

  // Ten seconds are enough for the publication to finish; only then do the city's list and an
  // address for the film follow.
  jest.advanceTimersByTime(10_000);
  expect(listOf(2)[0].videoUrl).toMatch(/^http/);
  expect(inCity()[0]).toMatchObject({ title: '湖边的家', publishName: user.name });
  expect(inCity('wx')).not.toContainEqual(expect.objectContaining({ id: work.id }));
  expect(atDouyin()).toEqual([expect.objectContaining({ title: content.title })]);

  // Checks that the figures agree wherever they are shown: the total is the sum of Douyin and
  // consumers, the two places this work went to, and Douyin's own list reports the same plays.
  const playsNow = () => {
    const [{ playNum, douYinData, pqzfC }] = listOf(2);
    expect(playNum).toBe((douYinData?.playNum ?? 0) + (pqzfC?.playNum ?? 0));
    expect(atDouyin()[0].statistics?.playCount).toBe(douYinData?.playNum);
    return playNum ?? 0;
  };
  jest.advanceTimersByTime(3_600_000);
  const early = playsNow();
  expect(early).toBeGreaterThan(0);
  jest.advanceTimersByTime(86_400_000);
  expect(playsNow()).toBeGreaterThan(early);

  // A colleague is told that the video does not exist, and the owner can still remove it
  // afterwards.
  expect(() => remove(work.id, colleague)).toThrow('视频不存在');
  remove(work.id);
  expect([...listOf(2), ...inCity()].map(({ id }) => id)).not.toContain(work.id);
  expect(atDouyin()).not.toContainEqual(expect.objectContaining({ title: content.title }));
});

test('a film is brought with a signature that counts once and not for long, and serves its owner alone', () => {
  const signature = sign();
  const outVideoId = upload(signature);
  // The first upload has spent the signature, though no time has passed.
  expect(() => upload(signature)).toThrow('上传签名已失效');
  const late = sign();
  jest.advanceTimersByTime(3_600_000);
  expect(() => upload(late)).toThrow('上传签名已失效');
  // The name still ends in .mp4, so it is the content that gets the file refused.
  expect(() => upload(sign(), { ...film, bytes: Buffer.from('<html></html>') })).toThrow('MP4');

  const save = (owner: Account, body: object) =>
    answer(DEFAULT_API.POST_USER_VIDEO_DRAFT_SAVE, { user: owner, body: { ...content, ...body } });
  expect(() => save(colleague, { outVideoId })).toThrow('视频不存在');
  save(user, { outVideoId });
  const [draft] = listOf(1);
  // A draft is guarded like its film: knowing its id does not let a colleague continue it.
  expect(() => save(colleague, { id: draft.id })).toThrow('视频不存在');
  // The draft outlives a refused change.
  expect(() => save(user, { id: draft.id, location: '苏'.repeat(5001) })).toThrow('最多填写5000个字');

  const publish = { ...content, id: draft.id, outVideoId, thirdAccountList: [], sendC: true };
  answer(DEFAULT_API.POST_USER_VIDEO_PUBLISH, { user, body: publish });
  // Reading the first entry needs another draft of the user in the seeded world, as an empty list
  // would throw here.
  expect(listOf(1)[0].id).not.toBe(draft.id);
  // The publication keeps the id of the draft that it continues.
  expect(listOf(2)[0].id).toBe(draft.id);
});

test('an account is bound by a code that counts once, and belongs to one person', () => {
  const bindings = (owner: Account) =>
    answer<{ kuaishouOauthList: { id: string }[] }>(DEFAULT_API.BIND_USER_LIST, { user: owner }).kuaishouOauthList;
  const before = bindings(user).length;
  const code = answer<string>(DEFAULT_API.KUAISHOU_CODE, { user });
  // A code given for Kuaishou is no good at Douyin, so a fresh one is fetched for the real
  // binding.
  expect(() => answer(DEFAULT_API.DOUYIN_AUTH, { user, query: { code } })).toThrow('授权已失效');
  const next = answer<string>(DEFAULT_API.KUAISHOU_CODE, { user });
  answer(DEFAULT_API.KUAISHOU_AUTH, { user, query: { code: next } });
  expect(() => answer(DEFAULT_API.KUAISHOU_AUTH, { user: colleague, query: { code: next } })).toThrow('授权已失效');
  expect(bindings(user)).toHaveLength(before + 1);

  // New bindings stand at the end, so the former length is the index of the new one: after two, it
  // is at 2.
  const { id } = bindings(user)[before];
  const ask = (owner: Account) => answer(DEFAULT_API.KUSISHOU_USER_DATA_OVERVIEW, { user: owner, body: { id } });
  expect(() => ask(colleague)).toThrow('账号未绑定');
  answer(DEFAULT_API.UN_BIND_USER_AUTH, { user, query: { id } });
  expect(() => ask(user)).toThrow('账号未绑定');

  const authorise = (owner: Account) => {
    const query = { code: answer<string>(DEFAULT_API.KUAISHOU_CODE, { user: owner }) };
    answer(DEFAULT_API.KUAISHOU_AUTH, { user: owner, query });
    return bindings(owner).at(-1)?.id;
  };
  // The released account is not passed on to the colleague, while its former holder gets the same
  // one back, with its id.
  expect(authorise(colleague)).not.toBe(id);
  expect(authorise(user)).toBe(id);
});
