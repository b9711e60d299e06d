/*
 * Registers the calls by which consumers watch and search short videos and agents hang a film on a
 * house or a house type. The consumer calls start from the videos of the caller's region and
 * differ in how they narrow and page them. An upload first finds its film, among the caller's own
 * cloud films or in the library of his Douyin number, and then goes through attach, which checks
 * and stores it. Without a bound Douyin number the library is empty, so nothing can be attached
 * from it.
 */
import { C_BFF_API, DEFAULT_API } from '@/core/api';
import type { ConsumerVideo, KeywordItem } from '@/services/consumerVideoService';
import type { HouseVideo } from '@/services/entrustService';
import type { DyLibraryQuery, DyLibraryVideo } from '@/services/personalCenterService';
import { type Area, type Call, fail, type Paged, pageOf } from '../area';
import { textEntered } from '../entered';
import { fileAt } from '../fileAddress';
import { need } from '../rights';
import { askedBy } from '../world/approvals';
import { cloudFilms, type Film } from '../world/cloudFilms';
import { douyinNumbers } from '../world/douyinNumbers';
import { checkRoomForFilm, filmsOnMarket, handInFilm } from '../world/houseFilms';
import { newModelVideo } from '../world/projectDetails';
import { hotKeywords, isAbout, suggestionsFor } from '../world/shortVideoSearch';
import { shortVideos } from '../world/shortVideos';
import { consumerVideoOf, foundVideoOf, houseVideoOf } from './consumerVideoRows';
import { houseNamed } from './houseRecord';

const PER_PAGE = 10;
const NEW_HOME = 2;

/** Short videos to watch: of the city, of houses, and those that an agent has at Douyin. */
export const watchedVideosArea: Area = ({ get, post, world }) => {
  const ofCity = (region: string) => shortVideos(world).ofCity(region);

  /** After the last video it begins again. */
  post<{ page?: number }>(C_BFF_API.GET_C_SHORT_VIDEO_LIST, ({ body, region, origin }): ConsumerVideo[] => {
    const videos = ofCity(region);
    // A page that is missing, zero, negative or not a number counts as page 1; page 3 starts at
    // place 20.
    const first = (Math.max(Number(body.page) || 1, 1) - 1) * PER_PAGE;
    // The remainder wraps round the end: with 12 videos, page 2 takes places 10 and 11 and then 0
    // to 7. Without videos the length is 0, so no place is computed and the answer is empty.
    const places = Array.from({ length: videos.length && PER_PAGE }, (_, index) => (first + index) % videos.length);
    return places.map((place) => consumerVideoOf({ origin })(videos[place]));
  });

  get(C_BFF_API.GET_C_SHORT_VIDEO_HOT_KEY_WORDS, ({ region }): KeywordItem[] =>
    hotKeywords(ofCity(region)).map((content) => ({ content })),
  );
  post<{ text: string }>(C_BFF_API.POST_C_SEARCH_SHORT_VIDEO_TAGS, ({ body, region }): KeywordItem[] =>
    suggestionsFor(world, ofCity(region), textEntered(body.text)).map((content) => ({ content })),
  );
  post<Paged & { text: string }>(C_BFF_API.POST_C_SEARCH_SHORT_VIDEO, ({ body, region, origin }) =>
    pageOf(ofCity(region).filter(isAbout(textEntered(body.text))), body, foundVideoOf({ origin })),
  );

  post<Paged>(C_BFF_API.GET_HOUSE_SHORT_VIDEO_LIST, (call) => {
    // Sorting comes before paging, so the films with the largest film.at lead across pages and not
    // just within one.
    const films = filmsOnMarket(world, call.region).sort((one, other) => other.film.at - one.film.at);
    return pageOf(films, call.body, houseVideoOf(call));
  });

  post<{ douyinUserId: string }>(DEFAULT_API.BIND_DY_ACCOUNT, ({ user, body }) => {
    douyinNumbers(world).bind(user, body.douyinUserId);
  });

  /** Whatever number is asked for, nobody gets the library of another. */
  const libraryOf = (user: Call['user']) => {
    const account = douyinNumbers(world).of(user);
    return { number: account?.number, videos: account ? shortVideos(world).on(account) : [] };
  };
  post<DyLibraryQuery>(DEFAULT_API.MY_DY_VIDEO_LIST, ({ user, body, origin }) => {
    // A number other than the caller's own gives an empty page, not an error.
    const { number, videos } = libraryOf(user);
    return pageOf(
      body.douyinUserId === number ? videos : [],
      body,
      ({ id, film }): DyLibraryVideo => ({
        id,
        thumb: fileAt({ origin }, film?.coverId),
        duration: film?.duration,
        videoUrl: fileAt({ origin }, film?.fileId),
      }),
    );
  });

  /** Of a house it waits for approval; a house type shows it at once. */
  function attach({ user, body }: Call<HouseVideo>, film: Film) {
    const { houseId, houseType, houseModelId } = body;
    if (houseType !== NEW_HOME) {
      // Here 0 picks a sale, and what is neither 0 nor 2 is looked up as a rental.
      const house = houseNamed({ world, ids: [houseType === 0 ? 'trade' : 'rent', houseId] });
      // The result of this check is not used, so it can stop the film only by throwing, and it has
      // to run before the film is handed in.
      checkRoomForFilm(world, house, user);
      return void handInFilm(world, house, film, askedBy(user));
    }
    need(user, 'newHouseUploadVideo');
    const project = world.projects.get(String(houseId)) ?? fail('楼盘不存在');
    const model = project.models.find(({ id }) => id === houseModelId) ?? fail('户型不存在');
    const { modelVideos } = world.projectDetails(project);
    // A house type holds one video: a second is refused and does not replace the first.
    if (modelVideos.has(model.id)) fail('该户型已有视频');
    modelVideos.set(model.id, newModelVideo(film, user));
  }
  post<HouseVideo>(DEFAULT_API.UPLOAD_HOUSE_VIDEO, (call) =>
    attach(call, cloudFilms(world).own(call.user, call.body.videoId)),
  );
  post<HouseVideo>(DEFAULT_API.UPLOAD_DY_HOUSE_VIDEO, (call) => {
    // An id outside the caller's library and an entry without a film end in the same message.
    const { film } = libraryOf(call.user).videos.find(({ id }) => id === call.body.videoId) ?? fail('视频不存在');
    attach(call, film ?? fail('视频不存在'));
  });
};
