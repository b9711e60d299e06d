/*
 * Lets a person bind accounts at video platforms, upload films, keep drafts, publish them, and
 * look up the figures afterwards. A film is first uploaded with a signature, then named by
 * outVideoId in a draft or a publication; both pass through enter, which checks the entries and
 * replaces a continued draft. Lists and figures are derived from the same stored videos, whether
 * they are shown for the author or for one platform. Records are reached through own, which
 * refuses what belongs to somebody else.
 */
import { DEFAULT_API } from '@/core/api';
import {
  type AccountBinding,
  type AccountVideosQuery,
  type DraftSaveRequest,
  type PublishingAccount,
  type PublishRequest,
  type UserVideo,
  type UserVideosQuery,
  VIDEO_STATUS,
} from '@/services/shortVideoRecords';
import { type Area, type Call, fail, type Paged, pageOf } from '../area';
import { idsEntered, textEntered, textRequired } from '../entered';
import { fileAt } from '../fileAddress';
import { need } from '../rights';
import { cloudFilms } from '../world/cloudFilms';
import { seeded } from '../world/random';
import { figuresUpTo } from '../world/shortVideoSeed';
import {
  CONSUMERS,
  coverAt,
  figuresOf,
  isBeingPublished,
  platformsOf,
  type ShortVideo,
  shortVideos,
  topics,
  totalsOf,
} from '../world/shortVideos';
import { DOUYIN, KUAISHOU, type VideoAccount, videoAccounts } from '../world/videoAccounts';

const RIGHT = 'tabbercreateVideo';
const LONGEST_TITLE = 120;

const bindingOf = ({ origin }: Call, { id, name, photoId }: VideoAccount): AccountBinding => ({
  id,
  name,
  image: fileAt({ origin }, photoId),
});

/**
 * Takes the origin first, so that the result can be given to pageOf as the function for each row.
 */
const userVideoOf =
  (origin: string) =>
  (video: ShortVideo): UserVideo => {
    // Figures are kept by platform, so one that the video was not published on leaves its field
    // undefined.
    const figures = figuresOf(video);
    return {
      id: video.id,
      title: video.title,
      thumb: coverAt(origin, video.film),
      videoUrl: isBeingPublished(video) ? '' : fileAt({ origin }, video.film?.fileId),
      duration: video.film?.duration ?? 0,
      thirdPlatformList: platformsOf(video),
      ...totalsOf(video),
      douYinData: figures[DOUYIN],
      ksData: figures[KUAISHOU],
      pqzfC: figures[CONSUMERS],
    };
  };

/** Short videos, and the accounts at other platforms that they are published on. */
export const shortVideoArea: Area = ({ get, post, world }) => {
  // Looked up at each request, so setting up the area does not touch the accounts or videos of the
  // world.
  const accounts = () => videoAccounts(world);
  const videos = () => shortVideos(world);

  get(DEFAULT_API.DOUYIN_CODE, ({ user }) => accounts().giveCode(user, DOUYIN));
  get(DEFAULT_API.KUAISHOU_CODE, ({ user }) => accounts().giveCode(user, KUAISHOU));
  // The route fixes the platform, and a code given for another one is refused.
  const bind =
    (platform: VideoAccount['platform']) =>
    ({ user, query }: Call) => {
      need(user, RIGHT);
      accounts().bind(user, platform, query.code);
    };
  get(DEFAULT_API.DOUYIN_AUTH, bind(DOUYIN));
  get(DEFAULT_API.KUAISHOU_AUTH, bind(KUAISHOU));
  get(DEFAULT_API.UN_BIND_USER_AUTH, ({ user, query }) => {
    // Only the holder is cleared; the account itself stays, so the same person gets it back with
    // its old id when he binds it again.
    accounts().own(user, query.id).holder = undefined;
  });

  get(DEFAULT_API.BIND_USER_LIST, (call) => {
    const listOf = (platform: number) =>
      accounts()
        .of(call.user)
        .filter((account) => account.platform === platform)
        .map((account) => bindingOf(call, account));
    return { douyinOauthList: listOf(DOUYIN), kuaishouOauthList: listOf(KUAISHOU) };
  });
  get(DEFAULT_API.BIND_USER_BASE_INFOS, (call) => bindingOf(call, accounts().own(call.user, call.query.id)));

  /** So many from a place on. */
  const pieceOf = (account: VideoAccount, { cursor, count }: AccountVideosQuery) => {
    // The cursor is a plain offset: 20 with a count of 5 gives the videos at 20 to 24. A missing,
    // unreadable or negative cursor starts at 0, and a missing or zero count means 10.
    const from = Math.max(Number(cursor) || 0, 0);
    return videos()
      .on(account)
      .slice(from, from + (Number(count) || 10));
  };
  post<AccountVideosQuery>(DEFAULT_API.GET_DOUYIN_VIDEO_LIST, ({ user, body, origin }) => ({
    list: pieceOf(accounts().own(user, body.id, DOUYIN), body).map((video) => {
      const figures = figuresOf(video)[DOUYIN];
      return {
        itemId: video.id,
        title: video.title,
        cover: coverAt(origin, video.film),
        duration: video.film?.duration,
        statistics: {
          commentCount: figures?.commentNum ?? 0,
          playCount: figures?.playNum ?? 0,
          shareCount: figures?.shareNum ?? 0,
          diggCount: figures?.zanNum ?? 0,
        },
      };
    }),
  }));
  // Ids that are not on this account are passed over without a refusal.
  post<{ id: string; itemIds: string[] }>(DEFAULT_API.GET_DOUYIN_VIDEO_DETAILS, ({ user, body, origin }) =>
    videos()
      .on(accounts().own(user, body.id, DOUYIN))
      .filter(({ id }) => body.itemIds.includes(id))
      .map(({ title, film }) => ({ title, shareUrl: `${origin}/h5/film?id=${film?.fileId}&cover=${film?.coverId}` })),
  );
  post<AccountVideosQuery>(DEFAULT_API.GET_KS_VIDEO_LIST, ({ user, body, origin }) =>
    pieceOf(accounts().own(user, body.id, KUAISHOU), body).map((video) => {
      const figures = figuresOf(video)[KUAISHOU];
      return {
        caption: video.title,
        cover: coverAt(origin, video.film),
        playUrl: fileAt({ origin }, video.film?.fileId),
        duration: video.film?.duration,
        commentCount: figures?.commentNum ?? 0,
        viewCount: figures?.playNum ?? 0,
        likeCount: figures?.zanNum ?? 0,
      };
    }),
  );

  // Any status other than draft lists the published works. What remains of the body is the page
  // asked for.
  post<UserVideosQuery>(DEFAULT_API.GET_MY_SHORT_VIDEO_LIST, ({ user, body: { status, ...page }, origin }) =>
    pageOf(videos().by(user, status === VIDEO_STATUS.draft), page, userVideoOf(origin)),
  );
  // The ownership check runs first, as the argument of remove, so a foreign id fails before
  // anything is deleted.
  get(DEFAULT_API.DELETE_MY_SHORT_VIDEO_LIST, ({ user, id }) => videos().remove(videos().own(user, id)));
  // Without a text every topic matches, since each string includes the empty one.
  post<Paged & { text?: string }>(DEFAULT_API.GET_SHORT_VIDEO_TAG_LIST, ({ body: { text = '', ...page } }) =>
    pageOf(
      topics.filter((topic) => topic.includes(text)),
      page,
      (content) => ({ content }),
    ),
  );

  get(DEFAULT_API.GET_TENCENT_SIGN, ({ user }) => cloudFilms(world).sign(user));
  post(DEFAULT_API.CLOUD_VIDEO_UPLOAD, ({ body, files: [film, cover], origin }) => {
    // The user is not passed on: whose film it is follows from the signature. A duration that is
    // no number is kept as 0.
    const { id, fileId } = cloudFilms(world).keep(body.signature, film, cover, Number(body.duration) || 0);
    return { videoId: id, videoURL: fileAt({ origin }, fileId) };
  });

  post(DEFAULT_API.POST_USER_THIRD_ACCOUNT_LIST, ({ user, origin }): PublishingAccount[] =>
    accounts()
      .of(user)
      .map(({ platform, openId, name, photoId }) => ({ platform, openId, name, avatar: fileAt({ origin }, photoId) })),
  );
  get(DEFAULT_API.GET_USER_VIDEO_DY_SHARE_ID, ({ user }) => `share-${user.id.slice(-4)}-${Date.now()}`);

  /** What draft and publication have in common; it takes the place of the draft that it continues. */
  function enter({ user, region, body }: Call<DraftSaveRequest>): ShortVideo {
    need(user, RIGHT);
    const film = body.outVideoId ? cloudFilms(world).own(user, body.outVideoId) : undefined;
    const title = textEntered(body.title);
    if (title.length > LONGEST_TITLE) fail(`标题最多${LONGEST_TITLE}个字`);
    // The title names them all.
    const tags = (body.tagList ?? []).map(({ content }) => textEntered(content));
    // Measured together against the limit of the title, without the # signs: 30 tags of five
    // characters make 150 and are refused.
    if (tags.join('').length > LONGEST_TITLE) fail('话题过多');
    // A foreign draft fails in own, and a published video cannot be turned back into a draft.
    const continued = body.id ? videos().own(user, body.id) : undefined;
    if (continued && !continued.isDraft) fail('视频已发布');
    // Empty, zero and unreadable values all become undefined, while '120.6' becomes 120.6.
    const placeAt = (value?: number | string) => (value ? Number(value) || undefined : undefined);
    const place = {
      name: textEntered(body.location),
      latitude: placeAt(body.latitude),
      longitude: placeAt(body.longitude),
    };
    // Last, for a refusal would lose it.
    if (continued) videos().remove(continued);
    // A continued draft keeps its id, and its film too unless a new one came along. The values for
    // isDraft, accounts, isForConsumers and finalFigures are those of a draft; publishing replaces
    // them.
    return {
      id: continued?.id ?? `video-${user.id.slice(-4)}-${Date.now()}`,
      region,
      author: user,
      isDraft: true,
      at: Date.now(),
      title,
      tags,
      place,
      film: film ?? continued?.film,
      accounts: [],
      isForConsumers: false,
      finalFigures: {},
    };
  }

  // Title, place and film may be missing in a draft; only publishing insists on them. As enter has
  // already removed the old draft, add must follow.
  post<DraftSaveRequest>(DEFAULT_API.POST_USER_VIDEO_DRAFT_SAVE, (call) => videos().add(enter(call)));

  post<PublishRequest>(DEFAULT_API.POST_USER_VIDEO_PUBLISH, (call) => {
    const { user, body } = call;
    const bound = accounts().of(user);
    // The key 'dy' stands for the first Douyin account bound, any other key for an openId. One
    // unknown key refuses the whole publication.
    const chosen = idsEntered(body.thirdAccountList).map(
      (key) =>
        bound.find(({ platform, openId }) => (key === 'dy' ? platform === DOUYIN : openId === key)) ??
        fail('账号未绑定，请重新选择发布平台'),
    );
    // These checks must stay ahead of enter, which takes the continued draft away: a refusal after
    // that would lose it.
    textRequired(body.title, '请填写视频标题');
    if (!body.location) fail('请选择位置');
    if (!chosen.length && !body.sendC) fail('请选择发布平台');
    if (!body.outVideoId) fail('请先上传视频');
    const video: ShortVideo = { ...enter(call), isDraft: false, accounts: chosen, isForConsumers: Boolean(body.sendC) };
    // Set once the video is complete, since platformsOf reads its accounts and isForConsumers. The
    // seed joins time and platform, so each platform gets its own figures and the same video would
    // get the same ones again.
    video.finalFigures = Object.fromEntries(
      platformsOf(video).map((platform) => [platform, figuresUpTo(seeded(video.at + platform), 9000, 3000)]),
    );
    videos().add(video);
  });
};
