/*
 * Builds the video records that the app shows, from short videos and from the films of houses.
 * consumerVideoOf makes the common part, which the feed and the search results extend with their
 * own fields. The builders take the asker first and return a function for one video, so the result
 * can be handed straight to map.
 */
import type { ConsumerVideo, FoundVideo } from '@/services/consumerVideoService';
import type { HomeVideo } from '@/services/homeService';
import type { Call } from '../area';
import { dateTime } from '../dateTime';
import { fileAt } from '../fileAddress';
import type { HouseFilm } from '../world/houseFilms';
import type { House } from '../world/houses';
import type { Account } from '../world/people';
import { CONSUMERS, figuresOf, type ShortVideo, withoutTopics } from '../world/shortVideos';

type Asker = Pick<Call, 'origin'>;

/**
 * Without a person all three fields are undefined; the && keeps an address from being built for
 * nobody. The ending of the address asks the file store for a picture style.
 */
const creatorOf = ({ origin }: Asker, person?: Account) => ({
  publishId: person?.publicId,
  publishName: person?.name,
  avatar: person && `${fileAt({ origin }, person.photoId)}?x-oss-process=style/axsmall`,
});

/** A short video as customers and the app's own feed see it. */
export const consumerVideoOf =
  (asker: Asker) =>
  ({ id, title, film, author, tags }: ShortVideo): ConsumerVideo => ({
    id,
    url: fileAt(asker, film?.fileId),
    thumb: fileAt(asker, film?.coverId),
    title: withoutTopics(title),
    videoTagsList: tags,
    ...creatorOf(asker, author),
  });

/**
 * Counts only the plays by CONSUMERS and shows 0 if the video has no figures for them.
 */
export const homeVideoOf =
  (asker: Asker) =>
  (video: ShortVideo): HomeVideo => ({
    ...consumerVideoOf(asker)(video),
    playNumber: figuresOf(video)[CONSUMERS]?.playNum ?? 0,
  });

/**
 * A video without a film has no duration, while its publishing time is always there.
 */
export const foundVideoOf =
  (asker: Asker) =>
  (video: ShortVideo): FoundVideo => ({
    ...consumerVideoOf(asker)(video),
    publishTime: dateTime(video.at),
    duration: video.film?.duration,
  });

/**
 * A house with 3 rooms, 2 parlors and an area of 89 reads 3室2厅 89㎡ after the community's name.
 */
export const houseFilmTitle = ({ community, rooms, parlors, area }: House) =>
  `${community.name} ${rooms}室${parlors}厅 ${area}㎡`;

/** The film of a house beside them; its creator is who has brought it. */
export const houseVideoOf =
  (call: Pick<Call, 'origin' | 'world'>) =>
  ({ house, film: { id, film, uploaderId } }: { house: House; film: HouseFilm }): ConsumerVideo => ({
    id,
    url: fileAt(call, film.fileId),
    thumb: fileAt(call, film.coverId),
    title: houseFilmTitle(house),
    ...creatorOf(call, call.world.accountById(uploaderId)),
  });
