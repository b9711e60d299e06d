/*
 * Answers what the home screen asks for: application buttons, pinned icons, banners, market
 * figures, short videos and the two rankings. The handlers mostly pass user, region or origin on
 * to functions of the world and page the result where it is a list. The only state written is the
 * set of pinned applications, kept by user id.
 */
import { BFF_API, C_BFF_API, DEFAULT_API } from '@/core/api';
import { type Area, type Paged, pageOf } from '../area';
import { need } from '../rights';
import { applicationsOf, applicationTypes } from '../world/homeApplications';
import { bannersFor, quotationOf } from '../world/homeContents';
import { agentRanking, storeRanking } from '../world/homeRankings';
import { shortVideos } from '../world/shortVideos';
import { homeVideoOf } from './consumerVideoRows';

interface Period {
  num: number;
  startTime: string | null;
  endTime: string | null;
}

export const homeArea: Area = ({ get, post, world }) => {
  get(DEFAULT_API.HOME_APPLICATION_BUTTON_LIST, ({ user }) => ({
    appList: applicationsOf(world, user),
    appTypeList: applicationTypes,
  }));

  // A user who has pinned nothing yet gets an empty list.
  get(DEFAULT_API.HOME_ICON, ({ user }) => (world.pinnedApplications.get(user.id) ?? []).map((name) => ({ name })));

  // Replaces the whole list in the order sent, so an icon left out of the body is no longer
  // pinned.
  post<{ homeIconDTOList: { name: string }[] }>(DEFAULT_API.HOME_ICON, ({ user, body }) => {
    world.pinnedApplications.set(
      user.id,
      body.homeIconDTOList.map(({ name }) => name),
    );
  });

  post(BFF_API.GET_HOME_BANNER_LIST, ({ user, origin }) => ({ banner: bannersFor(user, origin) }));

  get(DEFAULT_API.HOME_QUOTATION_ANALYSIS_DATA, ({ region }) => quotationOf(world, region));

  get(DEFAULT_API.GET_PQ_VIDEO_LIST, ({ query, origin, region }) =>
    pageOf(shortVideos(world).ofCity(region), query, homeVideoOf({ origin })),
  );

  // The category is filtered before paging, so the totals count only videos with that tag.
  post<Paged & { type: string }>(C_BFF_API.POST_SHORT_VIDEO_CATEGORIZE, ({ body, origin, region }) =>
    pageOf(
      shortVideos(world)
        .ofCity(region)
        .filter(({ tags }) => tags.includes(body.type)),
      body,
      homeVideoOf({ origin }),
    ),
  );

  post<Period>(
    DEFAULT_API.GET_RANKING_STORE_LIST,
    ({ user, body, region }) => {
      // The right is checked before any ranking is worked out; each ranking has a right of its
      // own.
      need(user, 'honorModulesStoreRankingList');
      return storeRanking(world, region, body);
    },
    { host: 'configuration' },
  );

  post<Period>(
    DEFAULT_API.GET_RANKING_AGENT_LIST,
    ({ user, body, region }) => {
      need(user, 'honorModulesAgentRankingList');
      return agentRanking(world, region, body);
    },
    { host: 'configuration' },
  );
};
