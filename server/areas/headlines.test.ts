/*
 * Runs the news, help and knowledge routes against one shared World and checks that what they
 * answer holds together. Addresses found in the answers are opened through serveWebPage, so a link
 * passes only if the page behind it has the expected content. The tests share that world, so a
 * mark set in one stays for the next unless it is taken back.
 */
import { BFF_API, DEFAULT_API } from '@/core/api';
import type { PagedListReply } from '@/core/paging/pageLoader';
import type { HeadlineArticle, HeadlineRecord } from '@/services/headlineService';
import type { HelpTopic, IntroContent, KnowledgeEntry, KnowledgeRow } from '@/services/helpService';
import { answersOf } from '../answersOf';
import { serveWebPage } from '../webPages';
import { World } from '../world/world';
import { headlinesArea } from './headlines';

const world = new World();
const [agent, colleague] = ['luyuan', 'jiangxin'].map((name) => world.account(name)!);
const answer = answersOf(world, headlinesArea);
const everything = { page: 1, size: 100 };

/**
 * Opens a page without a network. The text is read as soon as serveWebPage returns, so a page
 * finished later would come back without its body.
 */
function pageAt(address = '') {
  const sent: string[] = [];
  const response = { writeHead: () => response, end: (body: string) => void sent.push(body) };
  serveWebPage(world, new URL(address), response as unknown as Parameters<typeof serveWebPage>[2]);
  return sent.join('');
}

test('every headline of a city can be read or watched, and those of another city are not among them', () => {
  // The region goes in beside the body, as part of the call, and one page of a hundred is asked
  // for so that the checks see more than a first short page.
  const newsOf = (region: string) =>
    answer<PagedListReply<HeadlineRecord>>(BFF_API.GET_PQ_HEADLINES_LIST, { region, body: everything }).data ?? [];
  const titlesOf = (region: string) => newsOf(region).map(({ articleInfoVO }) => articleInfoVO?.articleTitle);
  expect(titlesOf('sz')).not.toContain('无锡滨湖改善型客户在看什么');
  expect(titlesOf('wx')).toContain('无锡滨湖改善型客户在看什么');

  for (const { articleInfoVO: article, videoInfoVO: video } of newsOf('sz')) {
    if (video) expect(video.videoLink).toMatch(/^http.*video-\d$/);
    // A row carries an article or a film, so film rows end here and only articles have their page
    // and detail compared.
    if (!article) continue;
    expect(pageAt(article.articleLink)).toContain(article.articleTitle);
    const query = { articleId: article.id };
    const { articleContent } = answer<HeadlineArticle>(BFF_API.GET_PQ_HEADLINES_ARTICLE_DETAIL, { query });
    expect(articleContent).toContain('<p>');
  }
});

test('every topic of the help leads to a page or a film', () => {
  const topics = (type: number) =>
    answer<PagedListReply<HelpTopic>>(DEFAULT_API.POST_HELPCENTER_LIST, { body: { ...everything, type } }).data ?? [];
  const contentOf = (id: string) =>
    answer<{ ossText: string }>(DEFAULT_API.GET_HELPCENTER_CONTENT_DETAIL, { ids: [id] }).ossText;
  for (const { contentId } of topics(0)) expect(pageAt(contentOf(contentId))).toMatch(/<(p|li)>/);
  expect(topics(1).filter(({ videoUrl, videoCover }) => videoUrl && videoCover)).toHaveLength(4);

  for (const { id } of topics(2)) {
    // The same topic is asked for twice: type 0 gives its texts, which must exist, and type 1 its
    // films, which may be none.
    const about = (type: number) =>
      answer<PagedListReply<IntroContent>>(DEFAULT_API.POST_HELPCENTER_UPDATE_LIST, {
        body: { ...everything, id, type },
      }).data ?? [];
    expect(about(0).length).toBeGreaterThan(0);
    for (const text of about(0)) expect(pageAt(contentOf(text.id))).toMatch(/<(p|li)>/);
    for (const film of about(1)) expect(film.videoUrl).toBeTruthy();
  }
});

test('a search finds what is asked about before what is only mentioned', () => {
  const body = { ...everything, searchText: '贷款' };
  const found = answer<PagedListReply<KnowledgeRow>>(DEFAULT_API.GET_KNOWLEDGE_BASE_LIST, { body }).data ?? [];
  const isAsked = found.map(({ question }) => question?.includes('贷款'));
  expect(isAsked).toContain(true);
  // The first row that only mentions the word must directly follow the last that asks about it.
  // With true, true, false this is 2 and 1 + 1. At least one mention-only row has to be found,
  // since indexOf would otherwise give -1.
  expect(isAsked.indexOf(false)).toBe(isAsked.lastIndexOf(true) + 1);
});

test('everybody has one mark for an answer, and takes it back with the same one', () => {
  const entry = (user = agent) =>
    answer<KnowledgeEntry>(DEFAULT_API.GET_KNOWLEDGE_BASE_DETAILS, { user, query: { id: '101' } });
  const mark = (type: number) =>
    answer(DEFAULT_API.POST_KNOWLEDGE_BASE_PRAISE, { user: agent, body: { id: '101', type } });
  const marks = () => {
    const { myComment, favourableCommentStr, negativeCommentStr } = entry();
    return [myComment ?? 0, Number(favourableCommentStr), Number(negativeCommentStr)];
  };
  // Giving the same mark again takes it back, so this clears whatever mark the agent starts with
  // and the counts below begin from zero for him.
  if (entry().myComment) mark(Number(entry().myComment));
  const [, up, down] = marks();
  const ofColleague = entry(colleague).myComment;

  // Starting from 5 up and 2 down, mark 1 gives 6 and 2, mark 2 moves the vote to 5 and 3, and a
  // second 2 restores 5 and 2.
  mark(1);
  expect(marks()).toEqual([1, up + 1, down]);
  mark(2);
  expect(marks()).toEqual([2, up, down + 1]);
  mark(2);
  expect(marks()).toEqual([0, up, down]);
  expect(() => mark(3)).toThrow('请选择是否有帮助');
  expect(entry(colleague).myComment).toBe(ofColleague);
});

test('the bill of the year tells its reader about himself, whomever the address names', () => {
  // Both calls name the colleague in the query, so the first passes only if the signed-in user
  // decides and the query is ignored.
  const titleFor = (user: typeof agent) =>
    answer<{ title: string }>('/bill/own', { user, query: { userId: colleague.id } }).title;
  expect(titleFor(agent)).toContain(agent.name);
  expect(titleFor(colleague)).toContain(colleague.name);
});
