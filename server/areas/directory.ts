/*
 * Finds agents and talents for the directory and shows the details of one talent. The list handler
 * picks the people of the city, filters them by name or phone, and passes pageOf a function that
 * makes the rows. Rows join the person's own data with counts from deals, looks, live streams and
 * the customers brought in. Agents are described by their deals and stores, talents by the figures
 * of the current month and the place their customers favour. The talent page uses the same helpers
 * and adds a comparison with set standards.
 */
import dayjs from 'dayjs';
import { DEFAULT_API } from '@/core/api';
import type { PagedListReply } from '@/core/paging/pageLoader';
import type {
  DirectoryMember,
  DirectoryRequest,
  TalentFigures,
  TalentInfo,
  TalentResult,
} from '@/services/directoryService';
import { type Area, type Call, fail, pageOf } from '../area';
import { textEntered } from '../entered';
import { fileAt } from '../fileAddress';
import { need } from '../rights';
import { spanOf } from '../world/figurePeriods';
import { dealsIn, liveFiguresBy, type SignedDeal } from '../world/figures';
import { DAY } from '../world/houses';
import { anchorOf, anchorsIn } from '../world/liveStreams';
import { groupNameIn, roleIn, storeIn } from '../world/organization';
import type { Account } from '../world/people';
import { placeOf } from '../world/regions';
import type { World } from '../world/world';
import { anchorFigures, liveTargets } from './anchorFigures';

const AGENTS = 1101;
const RECENT = 30 * DAY;

const strengths = { trade: '擅长买卖', rent: '擅长租赁', newHome: '擅长新房' };
type Deals = Partial<Record<SignedDeal['kind'], number>>;

/**
 * Counts over all time, by agent and kind. The key is the account object itself, so look it up
 * with the same object and not with a copy or an id.
 */
function dealsByAgent(world: World) {
  const deals = new Map<Account, Deals>();
  for (const { agent, kind } of dealsIn(world, { from: 0, to: Number.POSITIVE_INFINITY })) {
    const own = deals.get(agent) ?? {};
    own[kind] = (own[kind] ?? 0) + 1;
    deals.set(agent, own);
  }
  return deals;
}

/** What the records tell of an agent. */
function tagsOf({ communityExperts }: World, agent: Account, deals: Deals) {
  const years = dayjs().diff(agent.joinedOn, 'year');
  // Sorts the kinds by count, the highest first: { rent: 2, trade: 5 } gives trade. On a tie the
  // kind counted first stays in front, and without deals there is no such tag.
  const [most] = Object.entries(deals).sort(([, one], [, other]) => other - one);
  const [community] = communityExperts.communitiesOf(agent);
  // A tag without a ground is left out, so the list may be empty. Less than one full year since
  // joining gives 0 and therefore no tag.
  return [
    ...(most ? [strengths[most[0] as SignedDeal['kind']]] : []),
    ...(community ? [`${community.name}专家`] : []),
    ...(years ? [`从业${years}年`] : []),
    ...(agent.practiceNumber ? ['持证'] : []),
  ];
}

/**
 * The photo names shift here: onePhotoId carries the account's photoId, while photoId carries the
 * upright one.
 */
const personOf = (person: Account): DirectoryMember => ({
  id: person.id,
  publicId: person.publicId,
  name: person.name,
  cellPhone: person.phone,
  userCode: person.userCode,
  onePhotoId: person.photoId,
  photoId: person.uprightPhotoId,
});

/** Where his store lies. */
function placeOfStore(person: Account, region: string) {
  // Both names are undefined when no place is found.
  const place = placeOf(storeIn(person, region)?.tradeAreaId ?? '');
  return { areaName: place?.area.name, tradeName: place?.tradeArea.name };
}

/** Where most of the customers look for a home in the city whom he has brought. */
function placeOfTalent({ pushedCustomers }: World, talent: Account, region: string) {
  // Counts demands by trade area, so a customer with two demands for the same area counts twice
  // there. Areas of other cities are passed over.
  const counts = new Map<string, number>();
  for (const { customer, stream } of pushedCustomers) {
    if (anchorOf(stream) !== talent) continue;
    for (const demand of Object.values(customer.demands)) {
      for (const id of demand.tradeAreaIds) {
        if (placeOf(id)?.area.region === region) counts.set(id, (counts.get(id) ?? 0) + 1);
      }
    }
  }
  const [most] = [...counts].sort(([, one], [, other]) => other - one);
  // A talent whose customers name no trade area in this city is shown where his own store lies.
  const place = most && placeOf(most[0]);
  return place ? { areaName: place.area.name, tradeName: place.tradeArea.name } : placeOfStore(talent, region);
}

/** Streams come out at Douyin, some at Kuaishou as well; who works in a store meets people there. */
const channelsOf = (person: Account, region: string) =>
  storeIn(person, region) ? ['抖音', '线下'] : ['抖音', ...(Number(person.userCode) % 3 ? [] : ['快手'])];

/**
 * Required makes the compiler insist on all four figures, which are optional in the service's
 * type.
 */
const talentFigures = (figures: ReturnType<typeof anchorFigures>): Required<TalentFigures> => ({
  customerCount: figures.customCount,
  liveTime: figures.liveTime,
  followCount: figures.customFollow,
  signingCount: figures.totalSign,
});

/**
 * Worked out on each call, because a span kept from the start of the server would go stale when
 * the month changes.
 */
const thisMonth = () => spanOf({ timeType: 'month' });

/** What is expected in a month, under the number of each result. */
const standards = [
  { reportType: 1, figure: 'customCount', standardValue: liveTargets.customers },
  { reportType: 2, figure: 'liveTime', standardValue: liveTargets.hours },
  { reportType: 3, figure: 'customFollow', standardValue: 60 },
  { reportType: 4, figure: 'tradeTakeLook', standardValue: 6 },
  { reportType: 5, figure: 'newHouseTakeLook', standardValue: 6 },
] as const;

/** Beside the standard, on axes that reach as far as the best talent. */
function resultsOf(world: World, talent: Account): TalentResult[] {
  // Takes the figures of everybody, not just of this talent, because the axes depend on the
  // highest of them.
  const sums = liveFiguresBy(world, thisMonth());
  const all = [...sums.values()].map(anchorFigures);
  // A talent without streams this month may have no sums; anchorFigures is handed undefined then.
  const own = anchorFigures(sums.get(talent.id));
  // The axis ends at the standard or the best result, whichever is higher, rounded up. With a
  // standard of 60, a best result of 75.5 gives 76 and a best of 12 gives 60.
  return standards.map(({ reportType, figure, standardValue }) => ({
    reportType,
    realValue: own[figure],
    standardValue,
    maxValue: Math.ceil(Math.max(standardValue, ...all.map((one) => one[figure]))),
  }));
}

const talentKind = (person: Account, region: string) => (storeIn(person, region) ? 3 : 1);

/** Where agents and talents are found. */
export const directoryArea: Area = ({ get, post, world }) => {
  const agentsIn = (region: string) => world.staff.filter((person) => roleIn(person, region)?.role === 'A');

  function agentRows(region: string) {
    // Deals and recent looks are gathered once per list, and the function returned below reuses
    // them for each agent instead of going through all records again.
    const deals = dealsByAgent(world);
    const since = Date.now() - RECENT;
    const looks = world.takeLooks.filter(({ isInvalid, from }) => !isInvalid && from >= since);
    return (agent: Account): DirectoryMember => {
      // An agent without deals gets an empty record, so his counts come out as 0.
      const own = deals.get(agent) ?? {};
      return {
        ...personOf(agent),
        ...placeOfStore(agent, region),
        superiorDepartment: [storeIn(agent, region)?.name, groupNameIn(agent, region)].filter(Boolean).join('·'),
        tags: tagsOf(world, agent, own),
        tradeDealCount: own.trade ?? 0,
        rentDealCount: own.rent ?? 0,
        recentTakeLookCount: looks.filter(({ agentId }) => agentId === agent.id).length,
      };
    };
  }

  function talentRows(region: string) {
    // The sums are taken once for the list, as in agentRows, and looked up by id in each row.
    const sums = liveFiguresBy(world, thisMonth());
    return (talent: Account): DirectoryMember => ({
      ...personOf(talent),
      ...placeOfTalent(world, talent, region),
      ...talentFigures(anchorFigures(sums.get(talent.id))),
      channelNames: channelsOf(talent, region),
    });
  }

  post<DirectoryRequest>(
    DEFAULT_API.GET_USER_LIST_BY_AGENT_OR_TALENT,
    ({ user, region, body }): PagedListReply<DirectoryMember> => {
      need(user, 'homeModulesfunctionButtonListFindAgent');
      const keyword = textEntered(body.keyword).trim();
      const isForAgents = Number(body.roleCode) === AGENTS;
      // An empty keyword matches everybody. A role code other than the one for agents leads to the
      // talents.
      const found = (isForAgents ? agentsIn(region) : anchorsIn(world, region)).filter(
        ({ name, phone }) => name.includes(keyword) || phone.includes(keyword),
      );
      return pageOf(found, body, isForAgents ? agentRows(region) : talentRows(region));
    },
  );

  get(DEFAULT_API.GET_USER_MEMBER_DAREN, (call: Call): TalentInfo => {
    need(call.user, 'homeModulesfunctionButtonListFindAgent');
    // Searches the talents of the caller's city, so an id from another city is answered as not
    // found.
    const talent = anchorsIn(world, call.region).find(({ id }) => id === call.id) ?? fail('该达人不存在');
    return {
      ...talentFigures(anchorFigures(liveFiguresBy(world, thisMonth()).get(talent.id))),
      ...placeOfTalent(world, talent, call.region),
      userId: talent.id,
      publicId: talent.publicId,
      masterName: talent.name,
      masterType: talentKind(talent, call.region),
      onePhotoId: talent.photoId,
      onePhotoUrl: fileAt(call, talent.photoId),
      fourPhotoUrl: fileAt(call, talent.uprightPhotoId),
      channelNames: channelsOf(talent, call.region),
      cellPhone: talent.phone,
      reportData: resultsOf(world, talent),
    };
  });
};
