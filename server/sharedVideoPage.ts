/*
 * Builds the plain HTML page behind the card of a shared video. The query string names a headline
 * or a video; lookups in the world turn either into the same small record of title, creator and
 * film, which one template renders. A name that leads nowhere gets a fixed page with status 404.
 */
import type { ServerResponse } from 'node:http';
import { houseFilmTitle } from './areas/consumerVideoRows';
import { escaped } from './linkPage';
import type { Film } from './world/cloudFilms';
import { headlines } from './world/headlines';
import { filmsOnMarket } from './world/houseFilms';
import { isBeingPublished, shortVideos, withoutTopics } from './world/shortVideos';
import type { World } from './world/world';

interface SharedVideo {
  title: string;
  creator?: string;
  film?: Pick<Film, 'fileId' | 'coverId'>;
}

/** What customers may see: a short video made for them, or a film of a house that is on the market. */
function videoNamed(world: World, wanted: string | null): SharedVideo | undefined {
  // Short videos are searched first. One that is still being published is not shown; the search
  // goes on among the house films, and an id found in neither gives undefined.
  const video = shortVideos(world).forConsumers.find(({ id }) => id === wanted);
  if (video && !isBeingPublished(video)) {
    return { title: withoutTopics(video.title), creator: video.author?.name, film: video.film };
  }
  const found = filmsOnMarket(world).find(({ film }) => film.id === wanted);
  if (!found) return;
  const { house, film } = found;
  return { title: houseFilmTitle(house), creator: world.accountById(film.uploaderId)?.name, film: film.film };
}

function headlineNamed(world: World, wanted: string | null): SharedVideo | undefined {
  const film = headlines(world).films.find(({ id }) => id === wanted);
  if (!film) return;
  const { title, author, clip, picture = '' } = film;
  return { title, creator: author, film: { fileId: `video-${clip}`, coverId: picture } };
}

/**
 * Only the title is escaped here. The content goes in as markup, so whoever builds it has to
 * escape the texts inside.
 */
const pageOf = (title: string, content: string) => `<!doctype html>
<html lang="zh-CN">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escaped(title)}</title>
<style>
  body { position: relative; height: 100vh; max-width: 430px; margin: 0 auto; background: #111; color: #fff; font: 15px/1.6 system-ui, sans-serif; }
  video { display: block; width: 100%; height: 100%; object-fit: contain; }
  header { position: absolute; inset: 0 0 auto; padding: 16px; background: linear-gradient(rgba(0,0,0,.55), transparent); pointer-events: none; }
  main { display: flex; flex-direction: column; align-items: center; justify-content: center; height: 100%; padding: 0 24px; text-align: center; }
  h1 { margin: 0; font-size: 17px; font-weight: 600; }
  p { margin: 2px 0 0; font-size: 13px; opacity: .85; }
</style>
${content}
</html>`;

/**
 * Browsers commonly let a video start by itself only when it is muted, so autoplay depends on that
 * attribute. The dash stands in for a creator that is undefined, not for an empty name.
 */
const filmPage = ({ title, creator = '-', film }: SharedVideo) =>
  pageOf(
    title,
    `<video src="/img/${film?.fileId}" poster="/img/${film?.coverId}" controls autoplay muted loop playsinline></video>
<header><h1>${escaped(title)}</h1><p>创作者：${escaped(creator)}</p></header>`,
  );

const gonePage = pageOf('视频不存在', '<main><h1>视频不存在</h1><p>该视频可能已被删除或下架</p></main>');

/**
 * What a friend sees who opens the card of a video, /h5/share?customerId=CREATOR&videoId=ID, or of a film among the
 * headlines, /h5/share?headlineId=ID.
 */
export function serveSharedVideo(world: World, url: URL, response: ServerResponse) {
  const { searchParams } = url;
  // A missing parameter is null, which equals no id, so ?videoId=7 passes the headlines by and is
  // looked up among the videos. With both given, a headline that exists wins.
  const video = headlineNamed(world, searchParams.get('headlineId')) ?? videoNamed(world, searchParams.get('videoId'));
  response.writeHead(video ? 200 : 404, { 'Content-Type': 'text/html; charset=utf-8' });
  response.end(video ? filmPage(video) : gonePage);
}
