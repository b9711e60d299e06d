/*
 * Answers the requests for city news, help topics, the knowledge base and the yearly bill from the
 * data of the world. Each handler picks its records, refuses through fail when a single one is not
 * found, and shapes rows that pageOf cuts to the page asked for. Addresses of files and pages are
 * built from the origin of the request, so they are made anew for each answer. Nothing is changed
 * here except the marks on knowledge answers, which the details route then counts.
 */
import { BFF_API, DEFAULT_API } from '@/core/api';
import type { HeadlineArticle, HeadlineRecord, HeadlineVideo } from '@/services/headlineService';
import type { HelpTopic, IntroContent, KnowledgeEntry } from '@/services/helpService';
import { type Area, type Call, fail, type Paged, pageOf } from '../area';
import { contentOf } from '../contentOf';
import { fileAt } from '../fileAddress';
import { type Article, type Film, headlines, isReadIn } from '../world/headlines';
import { tagColors } from '../world/headlineTexts';
import { helpFilms, helpTextOf, knowledge, markAnswer } from '../world/help';
import { handbook, updates } from '../world/helpTexts';
import { regions } from '../world/regions';
import { billOf, networkBill } from '../world/yearBill';

type Place = Pick<Call, 'origin'>;

/**
 * A headline without a picture gets no address at all; otherwise the style is appended to the file
 * address, small for articles and common for films.
 */
const pictureOf = ({ picture }: Article | Film, place: Place, style: string) =>
  picture && `${fileAt(place, picture)}?x-oss-process=style/${style}`;

/**
 * The part that articles and films have in common. The colour is looked up by tag, so an untagged
 * headline has none.
 */
const toldOf = ({ id, author, createTime, tag }: Article | Film) => ({
  id,
  author,
  createTime,
  tagF: tag,
  tagColor: tag && tagColors[tag],
});

/** Each article also stands on a page of its own, which anybody can open. */
const articleOf = (article: Article, place: Place): HeadlineArticle => ({
  ...toldOf(article),
  articleTitle: article.title,
  titleImg: pictureOf(article, place, 'small'),
  articleSourceType: article.source,
  articleLink: `${place.origin}/h5/article/${article.id}`,
});

const filmOf = (film: Film, place: Place): HeadlineVideo => ({
  ...toldOf(film),
  videoTitle: film.title,
  videoTitleImg: pictureOf(film, place, 'common'),
  videoLink: fileAt(place, `video-${film.clip}`),
  videoPage: `${place.origin}/h5/share?headlineId=${film.id}`,
});

/**
 * Takes the place first and the headline second, so that the result can be handed to pageOf as its
 * row function. Only films have a clip, and that field decides between informationType 2 and 1.
 */
const rowOf =
  (place: Place) =>
  (headline: Article | Film): HeadlineRecord =>
    'clip' in headline
      ? { informationType: 2, videoInfoVO: filmOf(headline, place) }
      : { informationType: 1, articleInfoVO: articleOf(headline, place) };

/** News, help and the knowledge base. */
export const headlinesArea: Area = ({ get, post, world }) => {
  // A function rather than a value: the headlines are asked for at each request, not once when the
  // area is set up.
  const news = () => headlines(world);

  post<Paged>(BFF_API.GET_PQ_HEADLINES_LIST, ({ body, region, origin }) =>
    pageOf(news().all.filter(isReadIn(region)), body, rowOf({ origin })),
  );

  get(BFF_API.GET_PQ_HEADLINES_VIDEO_DETAIL, ({ query: { videoId }, origin }) => {
    const film = news().films.find(({ id }) => id === videoId) ?? fail('视频不存在或已下架');
    return filmOf(film, { origin });
  });

  get(BFF_API.GET_PQ_HEADLINES_ARTICLE_DETAIL, ({ query: { articleId }, origin }): HeadlineArticle => {
    const article = news().articles.find(({ id }) => id === articleId) ?? fail('文章不存在或已下架');
    // Only the detail carries the content; the list and the recommendations send the same article
    // fields without it.
    return { ...articleOf(article, { origin }), articleContent: contentOf(article.lines, origin) };
  });

  post<Paged & { cityCode?: string }>(BFF_API.GET_PQ_HEADLINES_RECOMMEND_ARTICLE_LIST, ({ body, region, origin }) => {
    // A known city code in the body wins over the region of the call. A missing or unknown code
    // falls back to that region instead of failing.
    const city = regions.find(({ cityCode }) => cityCode === body.cityCode)?.region ?? region;
    const found = news().articles.filter(isReadIn(city));
    return pageOf(found, body, (article) => articleOf(article, { origin }));
  });

  // Shared by the topic list and the films of an update, so that both give the same film under the
  // same id.
  const films = (origin: string) =>
    helpFilms(world).map(({ id, title, fileId, coverId }) => ({
      id,
      title,
      videoUrl: fileAt({ origin }, fileId),
      videoCover: fileAt({ origin }, coverId),
    }));
  const pageAt = (origin: string, id: string) => `${origin}/h5/help/${id}`;

  post<Paged & { type?: number }>(DEFAULT_API.POST_HELPCENTER_LIST, ({ body, origin }) => {
    // The position in this array is the type asked for: 0 handbook, 1 films, 2 updates. Handbook
    // and update ids are positions counted from 1, whereas contentId is the real id for the
    // content route. An update needs at least one text, because its first one becomes the
    // contentId.
    const topics: HelpTopic[][] = [
      handbook.map(({ id, title }, index) => ({ id: `${index + 1}`, topicName: title, contentId: id })),
      films(origin).map(({ title, ...film }) => ({ ...film, topicName: title, contentId: film.id })),
      updates.map(({ title, texts }, index) => ({ id: `${index + 1}`, topicName: title, contentId: texts[0].id })),
    ];
    // A type that is missing or out of range gives an empty page, not an error.
    return pageOf(topics[Number(body.type)] ?? [], body);
  });

  post<Paged & { type?: number; id?: string }>(DEFAULT_API.POST_HELPCENTER_UPDATE_LIST, ({ body, origin }) => {
    // Undoes the counting from 1 of the topic list: id "2" reads updates[1]. Reordering updates
    // therefore changes what an id means.
    const update = updates[Number(body.id) - 1] ?? fail('该介绍不存在');
    const texts: IntroContent[] = update.texts.map(({ id, title }) => ({ id, title, ossText: pageAt(origin, id) }));
    const shown: IntroContent[] = films(origin).filter(({ id }) => update.films.includes(id));
    return pageOf(Number(body.type) === 1 ? shown : texts, body);
  });

  get(DEFAULT_API.GET_HELPCENTER_CONTENT_DETAIL, ({ id, origin }) => {
    // Film topics pass a film id as their contentId, so films must be recognised here as well, or
    // opening one would be refused as unknown content.
    const isFilm = helpFilms(world).some((film) => film.id === id);
    return isFilm || helpTextOf(id) ? { ossText: isFilm ? '' : pageAt(origin, id) } : fail('内容不存在或已更新');
  });

  // The Set drops repeated tags and keeps the order of first appearance. A tag's name is also its
  // id, which is why the list below can compare tag with tagId directly.
  get(DEFAULT_API.GET_KNOWLEDGE_BASE_TAG_LIST, () =>
    [...new Set(knowledge(world).map(({ tag }) => tag))].map((name) => ({ id: name, name })),
  );

  post<Paged & { tagId?: string; searchText?: string }>(DEFAULT_API.GET_KNOWLEDGE_BASE_LIST, ({ body }) => {
    const words = String(body.searchText ?? '').trim();
    const found = knowledge(world).filter(
      ({ tag, question, answer }) => (!body.tagId || tag === body.tagId) && (question + answer).includes(words),
    );
    // What is asked about comes before what is mentioned.
    const placeOf = ({ question }: { question: string }) => (question.includes(words) ? 0 : 1);
    // filter has made a new array, so sorting in place leaves the knowledge base as it was. The
    // sort is stable: entries of equal place keep their order.
    found.sort((one, other) => placeOf(one) - placeOf(other));
    return pageOf(found, body, ({ id, question, answer }) => ({ id, question, answer }));
  });

  const answerOf = (wanted: unknown) =>
    knowledge(world).find(({ id }) => id === wanted) ?? fail('该问题不存在或已删除');

  get(DEFAULT_API.GET_KNOWLEDGE_BASE_DETAILS, ({ query, user, origin }): KnowledgeEntry => {
    const { id, question, answer, picture, marks } = answerOf(query.id);
    // marks holds one mark for each user id, so counting values counts people. Marks 1, 1 and 2
    // give "2" for and "1" against, as text.
    const countOf = (wanted: number) => `${[...marks.values()].filter((mark) => mark === wanted).length}`;
    return {
      id,
      question,
      answer,
      img: picture && `${fileAt({ origin }, picture)}?x-oss-process=style/common`,
      myComment: marks.get(user.id) ?? 0,
      favourableCommentStr: countOf(1),
      negativeCommentStr: countOf(2),
    };
  });

  post<{ id?: string; type?: number }>(DEFAULT_API.POST_KNOWLEDGE_BASE_PRAISE, ({ body: { id, type }, user }) => {
    // Checked before the entry is looked up or marked, so a refused type changes nothing. The
    // comparison is strict: the text "1" is refused too.
    if (type !== 1 && type !== 2) return fail('请选择是否有帮助');
    markAnswer(answerOf(id), user.id, type);
  });

  // For the page of the year's bill, which is handed the token of its reader or none.
  get('/bill/own', ({ user }) => billOf(world, user));
  // Needs no user, unlike the bill above, and is the only route of this area registered as open.
  get('/bill/network', () => networkBill(world), { open: true });
};
